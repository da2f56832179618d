namespace Engine;

/// <summary>
/// Makes an <see cref="AssetLoader"/> known for files with these endings (".png"), or with any when none is named. Loaders are
/// found in the engine and in the assembly of the type that is asked for.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class AssetLoaderAttribute(params string[] extensions) : Attribute
{
    internal bool Reads(string extension) =>
        extensions.Length == 0 || extensions.Contains(extension, StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Lets asynchronous loads read on another thread. Only for loaders that touch nothing but the file: no scene objects, no
    /// other assets.
    /// </summary>
    public bool Parallel { get; init; }
}
