using System.Text;

namespace TBL;

/// <summary>Counts and strings as table files hold them.</summary>
public static class Encoder
{
    /// <summary>Writes four bytes, whatever the name says: the files keep counts at a fixed width.</summary>
    public static void Write7BitEncodedInt(BinaryWriter writer, int value) => writer.Write(value);

    public static int Read7BitEncodedInt(ref BinaryReader reader) => reader.ReadInt32();

    public static void Write(BinaryWriter writer, string value)
    {
        var count = Encoding.UTF8.GetByteCount(value);
        writer.Write(count);
        Encoding.UTF8.GetBytes(value, writer.Reserve(count));
    }

    public static string ReadString(ref BinaryReader reader) => Encoding.UTF8.GetString(ReadText(ref reader));

    /// <summary>The bytes of a string, valid as long as the reader's buffer is.</summary>
    internal static ReadOnlySpan<byte> ReadText(ref BinaryReader reader) => ReadText(ref reader, reader.ReadInt32());

    /// <summary>Writes a string of the older files, whose length takes seven bits a byte.</summary>
    internal static void WriteOlder(BinaryWriter writer, string value)
    {
        var count = Encoding.UTF8.GetByteCount(value);
        for (var rest = (uint)count; ; rest >>= 7)
        {
            writer.Write((byte)(rest > 0x7F ? rest | 0x80 : rest));
            if (rest <= 0x7F) break;
        }
        Encoding.UTF8.GetBytes(value, writer.Reserve(count));
    }

    internal static ReadOnlySpan<byte> ReadOlderText(ref BinaryReader reader)
    {
        var count = 0;
        for (var shift = 0; ; shift += 7)
        {
            if (shift > 28) throw new InvalidDataException("The length of a text does not end.");
            var part = reader.ReadByte();
            count |= (part & 0x7F) << shift;
            if (part <= 0x7F) return ReadText(ref reader, count);
        }
    }

    private static ReadOnlySpan<byte> ReadText(ref BinaryReader reader, int count)
    {
        if (count < 0) throw new InvalidDataException($"A text cannot have {count} bytes.");
        if (count > reader.Remaining) throw new EndOfStreamException();
        return reader.ReadBytes(count);
    }
}
