/*
 * Turns a compiled data file into the DataAsset class that its root element names, and throws
 * InvalidDataException when that class does not fit the type asked for.
 */
namespace Engine;

[AssetLoader(TemplateNode.DataExtension)]
internal sealed class DataAssetLoader : AssetLoader
{
    protected internal override bool Makes(Type type) => type.IsAssignableTo(typeof(DataAsset));

    protected internal override object? Read(AssetFile file, Type type)
    {
        var asset = new TemplateBuilder(new StoredSource(file.Path)).BuildData(TemplateNode.FromBytes(file.Bytes));
        return type.IsInstanceOfType(asset) ? asset : throw new InvalidDataException($"it holds a {asset.GetType().Name}, no {type.Name}.");
    }
}
