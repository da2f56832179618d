using System.Text;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>A stored file as loaders see it. Its bytes are read when they are first asked for.</summary>
public sealed class AssetFile
{
    private readonly Func<byte[]> _read;
    private byte[]? _bytes;

    internal AssetFile(string name, Func<byte[]> read)
    {
        var dot = name.IndexOf('.', name.LastIndexOf('/') + 1);
        (Path, Extension) = dot < 0 ? (name, "") : (name[..dot], name[dot..]);
        _read = read;
    }

    /// <summary>As <see cref="Assets.Load{T}"/> takes it: "UI/Widgets/Label".</summary>
    public string Path { get; }

    /// <summary>With its dot: ".png".</summary>
    public string Extension { get; }

    public byte[] Bytes => _bytes ??= _read();

    public string Text => Encoding.UTF8.GetString(Bytes.AsSpan().StartsWith(Encoding.UTF8.Preamble) ? Bytes.AsSpan(3) : Bytes);

    internal AssetEntry Entry { get; set; } = null!;

    /// <summary>Where the file lies on disk as it is, if it does.</summary>
    internal string? Place { private get; init; }

    /// <summary>What else the same path holds, shared with all who load it.</summary>
    public T? As<T>() where T : class => (T?)Entry.Load(typeof(T));

    /// <summary>The file for who reads parts of it later on; null when it does not lie on disk as it is.</summary>
    internal SafeFileHandle? Open() => Place == null ? null : File.OpenHandle(Place, share: FileShare.ReadWrite | FileShare.Delete);

    /// <summary>The bytes for who has made the asset and let go of them; null if they can no longer be had.</summary>
    internal byte[]? ReadAgain()
    {
        try
        {
            return _read();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{Path}{Extension} cannot be read again: {error.Message}");
            return null;
        }
    }

    /// <summary>Lets go of the bytes once the asset is made.</summary>
    internal void Forget() => _bytes = null;
}
