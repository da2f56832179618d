using System.Buffers.Binary;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Service;

/// <summary>Puts a version before a form and a sum behind it, so that no wrong bit is ever taken for a player's belongings.</summary>
internal static class Seal
{
    private const byte Version = 1;

    public static byte[] Close(in StoredRow row)
    {
        var body = new byte[row.Form!.Length + 1 + sizeof(uint)];
        body[0] = Version;
        row.Form.CopyTo(body, 1);
        var end = body.Length - sizeof(uint);
        BinaryPrimitives.WriteUInt32LittleEndian(body.AsSpan(end), Sum(row.Part, row.Owner, body.AsSpan(0, end)));
        return body;
    }

    /// <summary>The form within, or null when the body is damaged or belongs to another row.</summary>
    public static byte[]? Open(Part part, ulong owner, byte[] body)
    {
        var end = body.Length - sizeof(uint);
        if (end < 1 || BinaryPrimitives.ReadUInt32LittleEndian(body.AsSpan(end)) != Sum(part, owner, body.AsSpan(0, end))) return null;
        return body[0] == Version ? body[1..end] : throw new NotSupportedException($"{part} {owner} was kept by a newer program.");
    }

    private static uint Sum(Part part, ulong owner, ReadOnlySpan<byte> body)
    {
        var sum = BitOperations.Crc32C(BitOperations.Crc32C(uint.MaxValue, (byte)part), owner);
        var words = MemoryMarshal.Cast<byte, ulong>(body);
        foreach (var word in words) sum = BitOperations.Crc32C(sum, word);
        foreach (var rest in body[(words.Length * sizeof(ulong))..]) sum = BitOperations.Crc32C(sum, rest);
        return sum;
    }
}
