using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace ZozivuVIR;

/// <summary>
/// Reads little-endian values from a part of a buffer; passed by reference, since it carries its own position.
/// Reading past the end throws <see cref="EndOfStreamException"/>.
/// </summary>
public struct BinaryReader(byte[] buffer, int start, int end)
{
    private readonly byte[] _buffer = buffer;
    private readonly int _end = end;
    private int _position = start;

    public BinaryReader(byte[] buffer) : this(buffer, 0, buffer.Length) { }

    public int Position
    {
        readonly get => _position;
        set => _position = value >= 0 && value <= _end ? value : throw new ArgumentOutOfRangeException(nameof(value));
    }

    public readonly int Remaining => _end - _position;

    public bool ReadBoolean() => ReadValue<byte>() != 0;
    public byte ReadByte() => ReadValue<byte>();
    public sbyte ReadSByte() => ReadValue<sbyte>();
    public short ReadInt16() => ReadValue<short>();
    public ushort ReadUInt16() => ReadValue<ushort>();
    public int ReadInt32() => ReadValue<int>();
    public uint ReadUInt32() => ReadValue<uint>();
    public long ReadInt64() => ReadValue<long>();
    public ulong ReadUInt64() => ReadValue<ulong>();
    public float ReadSingle() => ReadValue<float>();
    public double ReadDouble() => ReadValue<double>();

    /// <summary>The next bytes, as many as are left up to <paramref name="count"/>; valid as long as the buffer is.</summary>
    public ReadOnlySpan<byte> ReadBytes(int count)
    {
        var span = _buffer.AsSpan(_position, Math.Min(count, Remaining));
        _position += span.Length;
        return span;
    }

    /// <summary>Reads values that lie in memory as they come over the wire.</summary>
    public void ReadBlock<T>(Span<T> values) where T : unmanaged
    {
        var target = MemoryMarshal.AsBytes(values);
        if (Remaining < target.Length) ThrowEnd();
        _buffer.AsSpan(_position, target.Length).CopyTo(target);
        _position += target.Length;
    }

    /// <summary>Steps over values of <paramref name="size"/> bytes in all, tested once for all of them.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public ReadRun Run(int size)
    {
        if (_end - _position < size) ThrowEnd();
        var run = new ReadRun(ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(_buffer), _position));
        _position += size;
        return run;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public T ReadValue<T>() where T : unmanaged
    {
        if (_end - _position < Unsafe.SizeOf<T>()) ThrowEnd();
        var value = Unsafe.ReadUnaligned<T>(ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(_buffer), _position));
        _position += Unsafe.SizeOf<T>();
        return value;
    }

    private static void ThrowEnd() => throw new EndOfStreamException();
}
