using System.Numerics;
using System.Runtime.CompilerServices;

namespace TBL;

/// <summary>Reads the columns of a table file; no count reserves more than the bytes that are left can fill.</summary>
public struct SheetReader(byte[] data) : IColumnSource
{
    private BinaryReader _reader = new(data);

    public int ReadRowCount(int minimumSize)
    {
        var count = _reader.ReadInt32();
        if (count < 0) throw new InvalidDataException($"A sheet cannot have {count} rows.");
        return Affordable(count, minimumSize);
    }

    public T ReadNumber<T>() where T : unmanaged, INumber<T> => ReadValue<T>();
    public T ReadEnum<T>() where T : unmanaged, Enum => ReadValue<T>();
    public bool ReadBoolean() => _reader.ReadBoolean();
    public string ReadString() => Encoder.ReadString(ref _reader);
    public TimeSpan ReadTimeSpan() => new(_reader.ReadInt64());
    public DateTime ReadDateTime() => DateTime.FromBinary(_reader.ReadInt64());

    public T[] ReadNumbers<T>() where T : unmanaged, INumber<T> => ReadValues<T>();
    public T[] ReadEnums<T>() where T : unmanaged, Enum => ReadValues<T>();
    public bool[] ReadBooleans() => Array.ConvertAll(ReadValues<byte>(), value => value != 0);
    public TimeSpan[] ReadTimeSpans() => ReadValues<TimeSpan>();
    public DateTime[] ReadDateTimes() => Array.ConvertAll(ReadValues<long>(), DateTime.FromBinary);

    public string[] ReadStrings()
    {
        var count = ReadCount(sizeof(int));
        if (count == 0) return [];
        var values = new string[count];
        for (var i = 0; i < count; i++) values[i] = ReadString();
        return values;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private T ReadValue<T>() where T : unmanaged
    {
        Unsafe.SkipInit(out T value);
        _reader.ReadBlock(new Span<T>(ref value));
        return value;
    }

    private T[] ReadValues<T>() where T : unmanaged
    {
        var count = ReadCount(Unsafe.SizeOf<T>());
        if (count == 0) return [];
        var values = new T[count];
        _reader.ReadBlock<T>(values);
        return values;
    }

    private int ReadCount(int elementSize) => Affordable(Math.Max(Encoder.Read7BitEncodedInt(ref _reader), 0), elementSize);

    private readonly int Affordable(int count, int size) => (long)count * size <= _reader.Remaining ? count : throw new EndOfStreamException();
}
