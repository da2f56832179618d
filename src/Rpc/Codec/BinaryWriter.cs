using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace ZozivuVIR;

/// <summary>Appends little-endian values to a buffer that grows and is kept for the writer's life.</summary>
public sealed class BinaryWriter(int capacity = BinaryWriter.DefaultCapacity)
{
    public const int DefaultCapacity = 16384;

    private byte[] _buffer = new byte[capacity];
    private int _position;

    /// <summary>Where the next value goes; setting it back lets a length be patched or the writer be used again.</summary>
    public int Position
    {
        get => _position;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegative(value);
            if (value > _buffer.Length) Grow(value - _position);
            _position = value;
        }
    }

    public ReadOnlySpan<byte> Written => _buffer.AsSpan(0, _position);

    /// <summary>The buffer itself, valid up to <see cref="Position"/> until the next write.</summary>
    public byte[] Buffer => _buffer;

    public void Write(bool value) => WriteValue(value ? (byte)1 : (byte)0);
    public void Write(byte value) => WriteValue(value);
    public void Write(sbyte value) => WriteValue(value);
    public void Write(short value) => WriteValue(value);
    public void Write(ushort value) => WriteValue(value);
    public void Write(int value) => WriteValue(value);
    public void Write(uint value) => WriteValue(value);
    public void Write(long value) => WriteValue(value);
    public void Write(ulong value) => WriteValue(value);
    public void Write(float value) => WriteValue(value);
    public void Write(double value) => WriteValue(value);

    public void Write(ReadOnlySpan<byte> bytes) => bytes.CopyTo(Reserve(bytes.Length));

    /// <summary>Writes values that lie in memory as they go over the wire: numbers, vectors, enumerations.</summary>
    public void WriteBlock<T>(ReadOnlySpan<T> values) where T : unmanaged => Write(MemoryMarshal.AsBytes(values));

    /// <summary>Makes room for <paramref name="count"/> bytes and steps over them.</summary>
    public Span<byte> Reserve(int count)
    {
        if (_buffer.Length - _position < count) Grow(count);
        var span = _buffer.AsSpan(_position, count);
        _position += count;
        return span;
    }

    /// <summary>Makes room for values of <paramref name="size"/> bytes in all, tested once for all of them.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public WriteRun Run(int size)
    {
        if (_buffer.Length - _position < size) Grow(size);
        var run = new WriteRun(ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(_buffer), _position));
        _position += size;
        return run;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void WriteValue<T>(T value) where T : unmanaged
    {
        if (_buffer.Length - _position < Unsafe.SizeOf<T>()) Grow(Unsafe.SizeOf<T>());
        Unsafe.WriteUnaligned(ref Unsafe.Add(ref MemoryMarshal.GetArrayDataReference(_buffer), _position), value);
        _position += Unsafe.SizeOf<T>();
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private void Grow(int count) => Array.Resize(ref _buffer, Math.Max(checked(_position + count), (int)Math.Min(2L * _buffer.Length, Array.MaxLength)));
}
