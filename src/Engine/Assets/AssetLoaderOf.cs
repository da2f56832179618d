/*
 * Seals the untyped loader contract around T, so that a subclass writes only the typed read.
 */
namespace Engine;

/// <summary>Turns files into assets of one type.</summary>
public abstract class AssetLoader<T> : AssetLoader where T : class
{
    protected abstract T? Read(AssetFile file);

    /// <summary>
    /// Base types and interfaces of T match, too.
    /// </summary>
    protected internal sealed override bool Makes(Type type) => type.IsAssignableFrom(typeof(T));

    protected internal sealed override object? Read(AssetFile file, Type type) => Read(file);
}
