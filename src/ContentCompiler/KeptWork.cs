using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace ContentCompiler;

/// <summary>
/// What a job made piece by piece, for its next run: each with the digest of its description and the stamps of all sources that it used.
/// </summary>
internal sealed class KeptWork
{
    private readonly string _program;
    private readonly Dictionary<string, Piece> _old = [];
    private readonly ConcurrentDictionary<string, Piece> _new = new();

    /// <param name="program">Changes with the program; what another one made is made anew.</param>
    public KeptWork(string storeFolder, ContentJob job, string program)
    {
        _program = program;
        // Hidden, so that it is no asset.
        Path = ".kept/" + job.Sources[0].Path.ToLowerInvariant();
        var file = System.IO.Path.Combine(storeFolder, Path);
        if (!File.Exists(file)) return;
        try
        {
            using var reader = new System.IO.BinaryReader(File.OpenRead(file));
            if (reader.ReadString() != program) return;
            for (var count = reader.ReadInt32(); count > 0; count--) _old[reader.ReadString()] = Piece.Read(reader);
        }
        catch (IOException)
        {
            // A run that was cut short: the rest is made anew.
        }
    }

    /// <summary>Where it lies in the store.</summary>
    public string Path { get; }

    public bool IsEmpty => _new.IsEmpty;

    public Piece? Find(string description, ContentFolder folder)
    {
        var name = NameOf(description);
        if (!_old.TryGetValue(name, out var piece) || !piece.Used.All(stamp => folder.StampOf(stamp.Path) == stamp)) return null;
        _new[name] = piece;
        return piece;
    }

    public void Add(string description, Piece piece) => _new[NameOf(description)] = piece;

    public byte[] ToBytes()
    {
        using var file = new MemoryStream();
        using var writer = new System.IO.BinaryWriter(file);
        writer.Write(_program);
        writer.Write(_new.Count);
        foreach (var (name, piece) in _new.OrderBy(piece => piece.Key, StringComparer.Ordinal))
        {
            writer.Write(name);
            piece.Write(writer);
        }
        return file.ToArray();
    }

    private static string NameOf(string description) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(description)));

    public sealed record Piece(Stamp[] Used, byte[] Result)
    {
        public static Piece Read(System.IO.BinaryReader reader)
        {
            var used = new Stamp[reader.ReadInt32()];
            for (var i = 0; i < used.Length; i++) used[i] = new Stamp(reader.ReadString(), reader.ReadString());
            return new Piece(used, reader.ReadBytes(reader.ReadInt32()));
        }

        public void Write(System.IO.BinaryWriter writer)
        {
            writer.Write(Used.Length);
            foreach (var (path, content) in Used)
            {
                writer.Write(path);
                writer.Write(content);
            }
            writer.Write(Result.Length);
            writer.Write(Result);
        }
    }
}
