/*
 * Compares the writing and reading of a full CharacterSet with MemoryPack and MessagePack, which
 * work on a PeerSet made from it. Run first serializes once with each of the three, for the sizes
 * and for the bytes that are read later. It then times its own code and passes that figure to
 * Beside, which times the other two and reports the ratios.
 */
using System.Buffers;
using MemoryPack;
using MessagePack;

namespace Bench.Wire;

/// <summary>Writes and reads the full record set of a character, beside two serializers with generated code on the same data.</summary>
[Bench("wire")]
public static class WireBench
{
    private const int Times = 200;

    public static void Run(Report report)
    {
        var set = CharacterSet.Full(gear: 200, quests: 100, guardians: 50);
        var peer = PeerSet.Of(set);
        var (writer, buffer) = (new ZozivuVIR.BinaryWriter(1 << 16), new ArrayBufferWriter<byte>(1 << 16));
        var (ours, memoryPack, messagePack) = (Written(), MemoryPackSerializer.Serialize(peer), MessagePackSerializer.Serialize(peer));
        report.Line($"bytes: {ours.Length} ours, {memoryPack.Length} MemoryPack, {messagePack.Length} MessagePack");

        var write = report.Time("write", () => Repeat(() =>
        {
            // The same writer serves all repetitions; without going back to the start it would
            // append and its buffer would have to grow.
            writer.Position = 0;
            set.Write(writer);
        }), Times);
        Beside(report, "write", write, () => WriteTo(buffer, () => MemoryPackSerializer.Serialize(buffer, peer)), () => WriteTo(buffer, () => MessagePackSerializer.Serialize(buffer, peer)));
        report.Line(write.BytesPerOperation == 0 ? "writing into a reused buffer allocates nothing: holds" : "writing into a reused buffer allocates nothing: MISSED");

        var read = report.Time("read", () => Repeat(() =>
        {
            // A new reader and a new set each time, so that no repetition meets the position or
            // the rows left by the one before.
            var reader = new ZozivuVIR.BinaryReader(ours, sizeof(int), ours.Length);
            new CharacterSet().Read(ref reader);
        }), Times);
        Beside(report, "read", read, () => MemoryPackSerializer.Deserialize<PeerSet>(memoryPack), () => MessagePackSerializer.Deserialize<PeerSet>(messagePack));

        // Must run before the timing, while the writer is still unused, and copies the bytes out
        // because the timed writes go over the same buffer.
        byte[] Written()
        {
            set.Write(writer);
            return writer.Written.ToArray();
        }
    }

    private static void Beside(Report report, string what, Figure ours, Action memoryPack, Action messagePack)
    {
        // The others go through the same Repeat and the same Times as ours, so that the ratio
        // compares equal amounts of work.
        report.Ratio($"{what}, to MemoryPack", ours, report.Time($"{what}, MemoryPack", () => Repeat(memoryPack), Times), 1.5);
        report.Ratio($"{what}, to MessagePack", ours, report.Time($"{what}, MessagePack", () => Repeat(messagePack), Times), 1);
    }

    private static void WriteTo(ArrayBufferWriter<byte> buffer, Action write)
    {
        // The buffer writer appends, so its count goes back to zero before each write; the memory
        // is kept, so growing it does not count.
        buffer.ResetWrittenCount();
        write();
    }

    private static void Repeat(Action action)
    {
        for (var i = 0; i < Times; i++) action();
    }
}
