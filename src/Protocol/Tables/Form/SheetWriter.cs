/*
 * Writes unmanaged values as their raw bytes and arrays as a 7-bit encoded count followed by the
 * elements; the older form changes only how each string is encoded, not the counts.
 */
namespace TBL;

/// <summary>Writes the columns of a table file as <see cref="SheetReader"/> reads them.</summary>
public readonly struct SheetWriter(BinaryWriter writer, bool isOlder = false)
{
    public void Write<T>(T value) where T : unmanaged => writer.WriteBlock(new ReadOnlySpan<T>(ref value));
    public void Write(DateTime value) => writer.Write(value.ToBinary());

    public void Write(string value)
    {
        if (isOlder) Encoder.WriteOlder(writer, value);
        else Encoder.Write(writer, value);
    }

    public void Write<T>(T[] values) where T : unmanaged
    {
        Encoder.Write7BitEncodedInt(writer, values.Length);
        writer.WriteBlock<T>(values);
    }

    /// <summary>
    /// Goes through the unmanaged overload as longs, so it gets the same count prefix.
    /// </summary>
    public void Write(DateTime[] values) => Write(Array.ConvertAll(values, value => value.ToBinary()));

    public void Write(string[] values)
    {
        Encoder.Write7BitEncodedInt(writer, values.Length);
        foreach (var value in values) Write(value);
    }
}
