namespace Engine;

/// <summary>Reads compiled controllers and the clips that they play.</summary>
[AssetLoader(Extension)]
public sealed class ControllerLoader : AssetLoader<AnimationController>
{
    public const string Extension = ".controller";

    protected override AnimationController? Read(AssetFile file) =>
        new ControllerBuilder(new StoredSource(file.Path)).Build(TemplateNode.FromBytes(file.Bytes));
}
