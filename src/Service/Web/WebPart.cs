/*
 * Holds one stretch of an answer, as bytes or as the name of a file, and writes it to a stream
 * from a given byte on.
 */
namespace Service;

/// <summary>Bytes of an answer: in memory, or a whole file.</summary>
internal readonly struct WebPart
{
    private const int BufferSize = 1 << 20;

    private readonly byte[]? _bytes;
    private readonly string _file = "";

    public WebPart(byte[] bytes) => (_bytes, Length) = (bytes, bytes.Length);

    /// <exception cref="FileNotFoundException">There is no such file.</exception>
    public WebPart(string file) => (_file, Length) = (file, new FileInfo(file).Length);

    public long Length { get; }

    public async Task WriteTo(Stream target, long from)
    {
        // Only the constructor for bytes sets this field, so null means a file.
        if (_bytes != null)
        {
            await target.WriteAsync(_bytes.AsMemory((int)from));
            return;
        }
        // A buffer of 1 turns off the stream's own buffering, as CopyToAsync brings a larger one.
        // The file may be deleted or renamed by others while it is sent.
        await using var file = new FileStream(_file, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete, 1, FileOptions.SequentialScan);
        file.Position = from;
        await file.CopyToAsync(target, BufferSize);
    }
}
