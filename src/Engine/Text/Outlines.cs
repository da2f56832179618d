using Microsoft.Win32.SafeHandles;

namespace Engine.Text;

/// <summary>
/// Where the outlines of a font lie. They are nearly all of its bytes, and each is needed once: those of a stored file stay there until a
/// glyph is drawn.
/// </summary>
/// <param name="data">The whole font, unless it is read from the file.</param>
internal sealed class Outlines(byte[] data, SafeFileHandle? file, long start)
{
    /// <summary>Room for an outline and those that it is put together from.</summary>
    private byte[][] _rooms = [];

    /// <summary>The bytes of an outline, until another one is asked for at the same depth; none where there are not as many.</summary>
    public ReadOnlySpan<byte> Read(int at, int length, int depth)
    {
        if (file == null) return length <= data.Length - at ? data.AsSpan(at, length) : default;
        if (_rooms.Length <= depth) Array.Resize(ref _rooms, depth + 1);
        if (_rooms[depth] is not { } room || room.Length < length) _rooms[depth] = room = new byte[Math.Max(length * 2, 1024)];
        return RandomAccess.Read(file, room.AsSpan(0, length), start + at) == length ? room.AsSpan(0, length) : default;
    }
}
