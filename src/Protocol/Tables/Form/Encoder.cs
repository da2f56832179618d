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

    public static string ReadString(ref BinaryReader reader)
    {
        var count = reader.ReadInt32();
        if (count < 0) throw new InvalidDataException($"A text cannot have {count} bytes.");
        if (count > reader.Remaining) throw new EndOfStreamException();
        return Encoding.UTF8.GetString(reader.ReadBytes(count));
    }

    /// <summary>Writes the values of an array that lie in memory as in the file: numbers and enumerations.</summary>
    public static void Write<T>(BinaryWriter writer, T[] values) where T : unmanaged
    {
        writer.Write(values.Length);
        writer.WriteBlock<T>(values);
    }

    public static void Write(BinaryWriter writer, string[] values)
    {
        writer.Write(values.Length);
        foreach (var value in values) Write(writer, value);
    }

    public static void Write(BinaryWriter writer, DateTime[] values) => Write(writer, Array.ConvertAll(values, value => value.ToBinary()));
}
