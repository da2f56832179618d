using System.Runtime.CompilerServices;

namespace ZozivuVIR;

/// <summary>
/// A stretch of a <see cref="BinaryReader"/> that is known to be there, for values of fixed width. The offsets are not
/// checked: generated code counts them.
/// </summary>
public readonly ref struct ReadRun(ref byte start)
{
    private readonly ref byte _start = ref start;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Get<T>(int offset, out T value) where T : unmanaged => value = Unsafe.ReadUnaligned<T>(ref Unsafe.Add(ref _start, offset));

    /// <summary>Any byte but 0 is true.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Get(int offset, out bool value) => value = Unsafe.Add(ref _start, offset) != 0;

    /// <summary>Ticks outside the calendar throw.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Get(int offset, out DateTime value) => value = new DateTime(Unsafe.ReadUnaligned<long>(ref Unsafe.Add(ref _start, offset)));
}
