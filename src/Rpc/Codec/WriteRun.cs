using System.Runtime.CompilerServices;

namespace ZozivuVIR;

/// <summary>
/// A reserved stretch of a <see cref="BinaryWriter"/> for values of fixed width. The offsets are not checked: generated code
/// counts them.
/// </summary>
public readonly ref struct WriteRun(ref byte start)
{
    private readonly ref byte _start = ref start;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Put<T>(int offset, T value) where T : unmanaged => Unsafe.WriteUnaligned(ref Unsafe.Add(ref _start, offset), value);

    /// <summary>A date travels as its ticks, without its kind.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Put(int offset, DateTime value) => Put(offset, value.Ticks);
}
