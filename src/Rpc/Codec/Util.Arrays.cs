using System.Diagnostics.CodeAnalysis;

namespace ZozivuVIR.StreamExtensions;

// Arrays are absent when null or empty. A reader leaves the array as it was when none is sent, and refills it when its
// length fits.
public static partial class Util
{
    /// <summary>Writes values that lie in memory as they cross the wire: bytes, numbers, enumerations, identifiers, vectors.</summary>
    public static void WriteArray<T>(this BinaryWriter writer, T[]? array) where T : unmanaged
    {
        if (writer.WriteHead(array)) writer.WriteBlock<T>(array);
    }

    public static void WriteArray(this BinaryWriter writer, DateTime[]? array)
    {
        if (!writer.WriteHead(array)) return;
        foreach (var value in array) writer.Write(value);
    }

    public static void WriteArray(this BinaryWriter writer, string[]? array)
    {
        if (!writer.WriteHead(array)) return;
        foreach (var value in array) value.EncryptToStream(writer);
    }

    public static void WriteValues<T>(this BinaryWriter writer, T[]? array) where T : struct, IWireValue
    {
        if (!writer.WriteHead(array)) return;
        foreach (ref var value in array.AsSpan()) value.Write(writer);
    }

    public static unsafe void ReadArray<T>(this ref BinaryReader reader, ref T[]? array) where T : unmanaged
    {
        if (reader.ReadHead(ref array, sizeof(T))) reader.ReadBlock<T>(array);
    }

    public static void ReadArray(this ref BinaryReader reader, ref bool[]? array)
    {
        if (!reader.ReadHead(ref array, sizeof(bool))) return;
        foreach (ref var value in array.AsSpan()) value = reader.ReadBoolean();
    }

    public static void ReadArray(this ref BinaryReader reader, ref DateTime[]? array)
    {
        if (!reader.ReadHead(ref array, sizeof(long))) return;
        foreach (ref var value in array.AsSpan()) value = reader.ReadDateTime();
    }

    public static void ReadArray(this ref BinaryReader reader, ref string[]? array)
    {
        if (!reader.ReadHead(ref array, sizeof(int))) return;
        foreach (ref var value in array.AsSpan()) value = reader.ReadDecryptString();
    }

    public static void ReadValues<T>(this ref BinaryReader reader, ref T[]? array) where T : struct, IWireValue
    {
        if (!reader.ReadHead(ref array, T.LeastSize)) return;
        foreach (ref var value in array.AsSpan())
        {
            value = new T();
            value.Read(ref reader);
        }
    }

    private static bool WriteHead<T>(this BinaryWriter writer, [NotNullWhen(true)] T[]? array)
    {
        var present = array is { Length: > 0 };
        writer.Write(present);
        if (present) writer.Write(array!.Length);
        return present;
    }

    private static bool ReadHead<T>(this ref BinaryReader reader, [NotNullWhen(true)] ref T[]? array, int leastSize)
    {
        if (!reader.ReadBoolean()) return false;
        var count = reader.ReadInt32();
        if (count < 0) throw new InvalidDataException("v_size__ < 0");
        if ((long)count * leastSize > reader.Remaining) throw new EndOfStreamException();
        if (array?.Length != count) array = new T[count];
        return true;
    }
}
