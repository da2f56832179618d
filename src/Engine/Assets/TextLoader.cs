/*
 * Hands over a file's text unparsed, even for .json and .xml.
 */
namespace Engine;

[AssetLoader(".txt", ".json", ".csv", ".tsv", ".xml", ".bytes", Parallel = true)]
internal sealed class TextLoader : AssetLoader<string>
{
    protected override string Read(AssetFile file) => file.Text;
}
