namespace ZozivuVIR.StreamExtensions;

// An array of class objects may have empty slots, which a list may not: each slot says whether it holds one.
public static partial class Util
{
    public static void WriteObjects<T>(this BinaryWriter writer, T?[]? array) where T : Class
    {
        if (!writer.WriteHead(array)) return;
        foreach (var item in array) writer.WriteObject(item);
    }

    public static void ReadObjects<T>(this ref BinaryReader reader, ref T?[]? array) where T : Class
    {
        if (!reader.ReadHead(ref array, sizeof(bool))) return;
        foreach (ref var item in array.AsSpan())
        {
            item = null;
            reader.ReadObject(ref item);
        }
    }
}
