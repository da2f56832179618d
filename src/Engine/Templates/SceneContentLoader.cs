/*
 * Builds the root element of a compiled scene as one sleeping holder, whose children SceneContent
 * later copies into scenes.
 */
namespace Engine;

[AssetLoader(TemplateNode.SceneExtension)]
internal sealed class SceneContentLoader : AssetLoader<SceneContent>
{
    protected override SceneContent Read(AssetFile file) =>
        new(new TemplateBuilder(new StoredSource(file.Path)).Build(TemplateNode.FromBytes(file.Bytes)));
}
