using System.Buffers;

namespace ZozivuVIR;

/// <summary>
/// What a connection has received and not handled yet. It starts small, since most peers send little, and grows until the
/// largest frame fits.
/// </summary>
internal sealed class ResizableByteArray(ArrayPool<byte> pool) : IDisposable
{
    private const int FirstSize = 4096;

    public byte[] Bytes { get; private set; } = pool.Rent(FirstSize);

    /// <summary>Where the bytes begin that are not handled yet.</summary>
    public int ReadPosition { get; set; }

    /// <summary>Where the received bytes end.</summary>
    public int WritePosition { get; set; }

    /// <summary>The free space behind the received bytes, never empty.</summary>
    public Memory<byte> Room()
    {
        var unread = WritePosition - ReadPosition;
        var target = unread < Bytes.Length ? Bytes : pool.Rent(2 * Bytes.Length);
        Bytes.AsSpan(ReadPosition, unread).CopyTo(target);
        if (target != Bytes) pool.Return(Bytes);
        (Bytes, ReadPosition, WritePosition) = (target, 0, unread);
        return target.AsMemory(unread);
    }

    public void Dispose() => pool.Return(Bytes);
}
