using System.Runtime.InteropServices;

namespace ZozivuVIR.StreamExtensions;

// Lists of values are absent only when null. A reader refills the list that it is given and never sets it to null.
public static partial class Util
{
    /// <summary>Writes values that lie in memory as they cross the wire: numbers, enumerations, identifiers, vectors, time spans.</summary>
    public static void WriteList<T>(this BinaryWriter writer, List<T>? list) where T : unmanaged
    {
        if (writer.WriteHead(list)) writer.WriteBlock<T>(CollectionsMarshal.AsSpan(list));
    }

    public static void WriteList(this BinaryWriter writer, List<DateTime>? list)
    {
        if (!writer.WriteHead(list)) return;
        foreach (var value in list!) writer.Write(value);
    }

    public static void WriteList(this BinaryWriter writer, List<string>? list)
    {
        if (!writer.WriteHead(list)) return;
        foreach (var value in list!) value.EncryptToStream(writer);
    }

    public static void WriteValues<T>(this BinaryWriter writer, List<T>? list) where T : struct, IWireValue
    {
        if (!writer.WriteHead(list)) return;
        foreach (ref var value in CollectionsMarshal.AsSpan(list)) value.Write(writer);
    }

    public static unsafe void ReadList<T>(this ref BinaryReader reader, ref List<T>? list) where T : unmanaged
    {
        if (reader.ReadHead(ref list, sizeof(T), out var count)) reader.ReadBlock(Resize(list, count));
    }

    public static void ReadList(this ref BinaryReader reader, ref List<bool>? list)
    {
        if (!reader.ReadHead(ref list, sizeof(bool), out var count)) return;
        foreach (ref var value in Resize(list, count)) value = reader.ReadBoolean();
    }

    public static void ReadList(this ref BinaryReader reader, ref List<DateTime>? list)
    {
        if (!reader.ReadHead(ref list, sizeof(long), out var count)) return;
        foreach (ref var value in Resize(list, count)) value = reader.ReadDateTime();
    }

    public static void ReadList(this ref BinaryReader reader, ref List<string>? list)
    {
        if (!reader.ReadHead(ref list, sizeof(int), out var count)) return;
        for (var i = 0; i < count; i++) list.Add(reader.ReadDecryptString());
    }

    public static void ReadValues<T>(this ref BinaryReader reader, ref List<T>? list) where T : struct, IWireValue
    {
        if (!reader.ReadHead(ref list, T.LeastSize, out var count)) return;
        for (var i = 0; i < count; i++)
        {
            var value = new T();
            value.Read(ref reader);
            list.Add(value);
        }
    }

    private static bool WriteHead<T>(this BinaryWriter writer, List<T>? list)
    {
        writer.Write(list != null);
        if (list == null) return false;
        writer.Write(list.Count);
        return true;
    }

    /// <summary>Reads presence and count and leaves the list empty, with room for the items when there are any.</summary>
    private static bool ReadHead<T>(this ref BinaryReader reader, [System.Diagnostics.CodeAnalysis.NotNullWhen(true)] ref List<T>? list,
        int leastSize, out int count)
    {
        count = reader.ReadBoolean() ? reader.ReadInt32() : 0;
        if (count < 0 && IsPlain(typeof(T))) throw new InvalidDataException("size__ < 0");
        if ((long)count * leastSize > reader.Remaining) throw new EndOfStreamException();
        list?.Clear();
        if (count <= 0) return false;
        list ??= new List<T>(count);
        list.EnsureCapacity(count);
        return true;
    }

    /// <summary>Only numbers, texts, dates and vectors refuse a negative count; for all others it means an empty list.</summary>
    private static bool IsPlain(Type type) => !type.IsEnum && type.Namespace is "System" or "System.Numerics" or "Maths";

    private static Span<T> Resize<T>(List<T> list, int count)
    {
        CollectionsMarshal.SetCount(list, count);
        return CollectionsMarshal.AsSpan(list);
    }
}
