using System.Drawing;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Parts of a picture that the drawing device has not taken over yet. They lie in memory that is free again at once, which the collector's
/// would not be, and nothing of the picture is kept beside the device's copy.
/// </summary>
internal sealed unsafe class PixelChanges
{
    private readonly List<(Rectangle Place, nint Pixels)> _parts = [];

    ~PixelChanges() => Clear();

    public ReadOnlySpan<(Rectangle Place, nint Pixels)> Parts => CollectionsMarshal.AsSpan(_parts);

    /// <summary>The pixels of a part, row by row, for who sets each of them.</summary>
    public Span<uint> Add(Rectangle place)
    {
        var pixels = NativeMemory.Alloc((nuint)(place.Width * place.Height), sizeof(uint));
        _parts.Add((place, (nint)pixels));
        return new Span<uint>(pixels, place.Width * place.Height);
    }

    public void Clear()
    {
        foreach (var (_, pixels) in _parts) NativeMemory.Free((void*)pixels);
        _parts.Clear();
    }
}
