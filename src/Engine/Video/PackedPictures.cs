using System.Buffers;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// The pictures of a film, each a picture file. They are nearly all of its bytes, and each is needed once: those of a stored film stay on
/// disk until they are shown.
/// </summary>
/// <param name="data">Holds the pictures, unless they are read from the file.</param>
internal sealed class PackedPictures(byte[] data, SafeFileHandle? file, (int Start, int Length)[] places)
{
    public PackedPictures(byte[][] pictures) : this([.. pictures.SelectMany(static picture => picture)], null, Place(pictures)) { }

    public int Count => places.Length;

    /// <exception cref="InvalidDataException">The file has changed.</exception>
    public byte[] Read(int picture)
    {
        var packed = new byte[places[picture].Length];
        Read(picture, packed);
        return packed;
    }

    /// <summary>Any thread may do so.</summary>
    /// <exception cref="InvalidOperationException">This is no picture.</exception>
    /// <exception cref="InvalidDataException">The file has changed.</exception>
    public DecodedPicture Unpack(int picture)
    {
        var (start, length) = places[picture];
        if (file == null) return new DecodedPicture(new ArraySegment<byte>(data, start, length), int.MaxValue);
        var room = ArrayPool<byte>.Shared.Rent(length);
        try
        {
            Read(picture, room.AsSpan(0, length));
            return new DecodedPicture(new ArraySegment<byte>(room, 0, length), int.MaxValue);
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(room);
        }
    }

    private void Read(int picture, Span<byte> target)
    {
        var (start, length) = places[picture];
        if (file == null) data.AsSpan(start, length).CopyTo(target);
        else if (RandomAccess.Read(file, target, start) != length) throw new InvalidDataException("The video's file has changed.");
    }

    private static (int, int)[] Place(byte[][] pictures)
    {
        var places = new (int, int)[pictures.Length];
        for (int i = 0, start = 0; i < places.Length; start += pictures[i++].Length) places[i] = (start, pictures[i].Length);
        return places;
    }
}
