namespace Engine;

/// <summary>
/// Turns files into assets of many types, such as data records. For one type derive from <see cref="AssetLoader{T}"/>.
/// Both are marked with <see cref="AssetLoaderAttribute"/>.
/// </summary>
public abstract class AssetLoader
{
    /// <summary>Whether an asset of this loader can be had as this type.</summary>
    protected internal abstract bool Makes(Type type);

    /// <summary>The asset; what is thrown is logged with the file's path and ends as a missing asset.</summary>
    protected internal abstract object? Read(AssetFile file, Type type);
}
