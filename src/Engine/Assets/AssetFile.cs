using System.Text;

namespace Engine;

/// <summary>A stored file as loaders see it: its path without ending, and its bytes, read when they are first asked for.</summary>
public sealed class AssetFile(string path, string extension, Func<byte[]> read)
{
    private byte[]? _bytes;

    /// <summary>As <see cref="Assets.Load{T}"/> takes it: "UI/Widgets/Label".</summary>
    public string Path { get; } = path;

    /// <summary>With its dot: ".png".</summary>
    public string Extension { get; } = extension;

    public byte[] Bytes => _bytes ??= read();

    public string Text => Encoding.UTF8.GetString(Bytes.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? Bytes.AsSpan(3) : Bytes);

    /// <summary>Lets go of the bytes once the asset is made.</summary>
    internal void Forget() => _bytes = null;
}
