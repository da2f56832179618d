/*
 * Decodes typed values from a byte array through one moving position, so they must be asked for in
 * the order and with the types in which they were written. Single values are read by their size,
 * and arrays by a count followed by their elements. The isOlder flag changes how the length of a
 * string is read and what a negative row count means.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace TBL;

/// <summary>Reads the columns of a table file; no count reserves more than the bytes that are left can fill.</summary>
public struct SheetReader(byte[] data, bool isOlder = false) : IColumnSource
{
    private readonly StringPool _strings = new();
    private BinaryReader _reader = new(data);

    public int ReadRowCount(int minimumSize)
    {
        var count = _reader.ReadInt32();
        // In the older form a negative count stands for an empty sheet; otherwise it is an error.
        if (count < 0 && isOlder) return 0;
        if (count < 0) throw new InvalidDataException($"A sheet cannot have {count} rows.");
        return Affordable(count, minimumSize);
    }

    public T ReadNumber<T>() where T : unmanaged, INumber<T> => ReadValue<T>();
    public T ReadEnum<T>() where T : unmanaged, Enum => ReadValue<T>();
    public bool ReadBoolean() => _reader.ReadBoolean();
    public string ReadString() => _strings.Get(isOlder ? Encoder.ReadOlderText(ref _reader) : Encoder.ReadText(ref _reader));
    public TimeSpan ReadTimeSpan() => new(_reader.ReadInt64());
    public DateTime ReadDateTime() => DateTime.FromBinary(_reader.ReadInt64());

    public T[] ReadNumbers<T>() where T : unmanaged, INumber<T> => ReadValues<T>();
    public T[] ReadEnums<T>() where T : unmanaged, Enum => ReadValues<T>();
    /// <summary>
    /// Read as bytes, so that any value but 0 becomes a proper true.
    /// </summary>
    public bool[] ReadBooleans() => Array.ConvertAll(ReadValues<byte>(), value => value != 0);
    public TimeSpan[] ReadTimeSpans() => ReadValues<TimeSpan>();
    /// <summary>
    /// The stored number holds the kind as well as the ticks, so each one has to go through
    /// FromBinary.
    /// </summary>
    public DateTime[] ReadDateTimes() => Array.ConvertAll(ReadValues<long>(), DateTime.FromBinary);

    public string[] ReadStrings()
    {
        var count = ReadCount(sizeof(int));
        if (count == 0) return [];
        var values = new string[count];
        for (var i = 0; i < count; i++) values[i] = ReadString();
        return values;
    }

    /// <summary>The size is known when the code is compiled: one branch is left of these.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private T ReadValue<T>() where T : unmanaged => Unsafe.SizeOf<T>() switch
    {
        // BitCast keeps the bits, so a float comes out of the four-byte case unchanged. T must
        // have 1, 2, 4 or 8 bytes, since BitCast throws when sizes differ.
        sizeof(byte) => Unsafe.BitCast<byte, T>(_reader.ReadByte()),
        sizeof(short) => Unsafe.BitCast<short, T>(_reader.ReadInt16()),
        sizeof(int) => Unsafe.BitCast<int, T>(_reader.ReadInt32()),
        _ => Unsafe.BitCast<long, T>(_reader.ReadInt64()),
    };

    private T[] ReadValues<T>() where T : unmanaged
    {
        var count = ReadCount(Unsafe.SizeOf<T>());
        if (count == 0) return [];
        var values = new T[count];
        _reader.ReadBlock<T>(values);
        return values;
    }

    /// <summary>
    /// Unlike a row count, a negative array count is taken as 0 and gives an empty array.
    /// </summary>
    private int ReadCount(int elementSize) => Affordable(Math.Max(Encoder.Read7BitEncodedInt(ref _reader), 0), elementSize);

    /// <summary>
    /// Multiplied as long, because 1,000,000,000 elements of 8 bytes would wrap to a negative int
    /// and pass the check.
    /// </summary>
    private readonly int Affordable(int count, int size) =>
        (long)count * size <= _reader.Remaining ? count : throw new EndOfStreamException();
}
