/*
 * Writes and reads fonts as a count followed by a regular and a bold face for each, every face
 * preceded by its length. Read returns the first font and makes the rest its fallbacks, in the
 * stored order, so Write must be given the main font first.
 */
using Microsoft.Win32.SafeHandles;

namespace Engine.Text;

/// <summary>The stored form of a <see cref="Font"/>: its own faces first, then those of its fallbacks.</summary>
public static class FontPack
{
    public const string Extension = ".font";

    public static byte[] Write(IReadOnlyCollection<(byte[] Regular, byte[]? Bold)> faces)
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write(faces.Count);
        foreach (var (regular, bold) in faces)
        {
            Write(writer, regular);
            Write(writer, bold ?? []);
        }
        return file.ToArray();
    }

    /// <param name="stored">The same bytes on disk, where the outlines then stay.</param>
    public static Font Read(byte[] file, SafeFileHandle? stored = null)
    {
        using var reader = new BinaryReader(new MemoryStream(file));
        var fonts = new Font[reader.ReadInt32()];
        for (var i = 0; i < fonts.Length; i++)
        {
            fonts[i] = new Font(ReadFace(reader, stored) ?? throw new InvalidDataException("The font has no regular face."), ReadFace(reader, stored));
            if (i > 0) fonts[0].Fallbacks.Add(fonts[i]);
        }
        return fonts[0];
    }

    /// <summary>
    /// Length 0 stands for a missing face. The start is noted after the length and before the bytes
    /// are read, so it is where the face itself begins in the stored file.
    /// </summary>
    private static FontFile? ReadFace(BinaryReader reader, SafeFileHandle? stored)
    {
        var length = reader.ReadInt32();
        var start = reader.BaseStream.Position;
        return length == 0 ? null : new FontFile(reader.ReadBytes(length), stored, start);
    }

    private static void Write(BinaryWriter writer, byte[] face)
    {
        writer.Write(face.Length);
        writer.Write(face);
    }
}
