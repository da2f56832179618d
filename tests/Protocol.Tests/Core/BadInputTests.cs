/*
 * Feeds damaged bytes to the readers of objects and requests and checks that they fail in a few
 * known ways, without taking memory out of proportion or exhausting the stack. Break makes the
 * damage, IsRead tries an object, and IsReadFailure decides which exceptions count as an ordinary
 * refusal. Any other exception leaves the try block and fails the test. Fixed seeds make the same
 * damage each run, so a failing frame can be found again.
 */
using System.Buffers.Binary;
using DB.game;
using Samples;
using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Protocol.Tests.Core;

public class BadInputTests
{
    private const int Frames = 30_000;

    /// <summary>What an object may take beside its bytes: a row without columns is five bytes, but has its arrays.</summary>
    private const int MemoryPerByte = 100, MemoryOfOneObject = 64 * 1024;

    [Fact]
    public void Broken_objects_fail_alone_and_take_no_more_memory_than_they_could_fill()
    {
        // One frame for each known class, and two with filled lists, so that damage can also hit
        // counts and nested objects.
        var frames = ClassFactory.Ids.Select(id => Wire.Bytes(Marked(ClassFactory.Create(id)))).Append(Wire.Bytes(FullBag())).Append(Wire.Bytes(FullSignal())).ToArray();
        var random = new Random(1);
        var (read, failed) = (0, 0);
        for (var i = 0; i < Frames; i++)
        {
            var frame = Break(frames[random.Next(frames.Length)], random);
            // The count is kept per thread, so work on other threads does not disturb it; the read
            // must therefore stay on this one.
            var before = GC.GetAllocatedBytesForCurrentThread();
            if (IsRead(frame)) read++;
            else failed++;
            var taken = GC.GetAllocatedBytesForCurrentThread() - before;
            // A frame of 100 bytes must stay below 65,536 + 10,000 = 75,536 bytes. A damaged count
            // that was believed and allocated at once would go beyond that.
            Assert.True(taken < MemoryOfOneObject + MemoryPerByte * frame.Length, $"Frame {i} of {frame.Length} bytes took {taken}: {Convert.ToHexString(frame)}");
        }
        // More than 300 frames must go each way, or the damage was too weak or too strong to test
        // anything.
        Assert.True(read > Frames / 100 && failed > Frames / 100);
        Assert.True(IsRead(Wire.Bytes(FullBag())));
    }

    [Fact]
    public void Broken_requests_throw_nothing_but_what_a_reader_throws()
    {
        var random = new Random(2);
        var bytes = new byte[200];
        foreach (var operation in MarketDisp_.all__.Keys)
        {
            for (var i = 0; i < Frames / 10; i++)
            {
                random.NextBytes(bytes);
                // Overwrites 0, 50, 100 or 150 places, some perhaps twice, with 0 or 1. Such bytes
                // pass as flags and small counts, so that reading gets further than it would with
                // pure noise.
                for (var j = random.Next(4) * 50; j > 0; j--) bytes[random.Next(bytes.Length)] = (byte)random.Next(2);
                var reader = new BinaryReader(bytes, 0, random.Next(bytes.Length));
                Attempt(operation, ref reader);
            }
        }

        static void Attempt(uint operation, ref BinaryReader reader)
        {
            try
            {
                // Anything thrown that is not a read failure passes the filter below and fails the
                // test.
                new MarketOverride_().Dispatch__(ref reader, new Current(null!, null!, operation, 1));
            }
            catch (Exception exception) when (IsReadFailure(exception)) { }
        }
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(int.MinValue)]
    public void A_negative_count_empties_lists_of_identifiers_and_objects_but_fails_lists_of_numbers_and_arrays(int count)
    {
        List<ItemUid>? uids = [1];
        List<Signal>? signals = [new()];
        List<Mood>? moods = [default];
        List<int>? numbers = [1];
        int[]? array = [1];
        Reader().ReadList(ref uids);
        Reader().ReadObjects(ref signals);
        Reader().ReadList(ref moods);
        Assert.Equal((0, 0, 0), (uids!.Count, signals!.Count, moods!.Count));
        Assert.Equal("size__ < 0", Assert.Throws<InvalidDataException>(() => Reader().ReadList(ref numbers)).Message);
        Assert.Throws<InvalidDataException>(() => Reader().ReadArray(ref array));

        // A reference to a local could not be returned, but one to an array element can; each call
        // gives a fresh reader at its start.
        ref BinaryReader Reader()
        {
            var bytes = new byte[5];
            // The first byte says that the list is there, and the next four hold its count.
            bytes[0] = 1;
            BinaryPrimitives.WriteInt32LittleEndian(bytes.AsSpan(1), count);
            var readers = new[] { new BinaryReader(bytes) };
            return ref readers[0];
        }
    }

    [Fact]
    public void Objects_within_objects_end_before_the_stack_does()
    {
        // An object of class 9 followed a million times by a flag for a nested object and its
        // class id. The reader has to notice the shrinking stack itself, because a real overflow
        // would end the process and could not be caught.
        var writer = new BinaryWriter();
        writer.Write(9);
        for (var i = 0; i < 1_000_000; i++)
        {
            writer.Write(true);
            writer.Write(9);
        }
        writer.Write(false);
        // This exception is not among the read failures, so IsRead lets it through.
        Assert.Throws<InsufficientExecutionStackException>(() => IsRead(writer.Written.ToArray()));
    }

    /// <summary>
    /// Works on a copy, so the frames can be used again. Up to three bytes are replaced, perhaps by
    /// the same value, and about half the results are cut short, possibly to nothing.
    /// </summary>
    private static byte[] Break(byte[] frame, Random random)
    {
        var broken = frame.ToArray();
        for (var i = random.Next(4); i > 0; i--) broken[random.Next(broken.Length)] = (byte)random.Next(256);
        return random.Next(2) == 0 ? broken : broken[..random.Next(broken.Length)];
    }

    /// <summary>
    /// The leading four bytes pick the class, so damage there shows up as an unknown id.
    /// </summary>
    private static bool IsRead(byte[] frame)
    {
        try
        {
            var reader = new BinaryReader(frame);
            ClassFactory.Create(reader.ReadInt32()).Read(ref reader);
            return true;
        }
        catch (Exception exception) when (IsReadFailure(exception))
        {
            return false;
        }
    }

    private static bool IsReadFailure(Exception exception) =>
        exception is EndOfStreamException or InvalidDataException or KeyNotFoundException or InvalidCastException or ArgumentOutOfRangeException;

    private static Class Marked(Class created)
    {
        if (created is ZozivuVIR.Record record) record.eflag = eDirtyFlag.TRANSPORT;
        return created;
    }

    private static Bag FullBag()
    {
        var bag = new Bag { exp = new t_exp { eflag = eDirtyFlag.UPDATE } };
        for (var i = 0; i < 20; i++)
        {
            bag.gear.Add(new Gear { eflag = eDirtyFlag.UPDATE });
            bag.pets.Add(new Pet { eflag = eDirtyFlag.UPDATE, name = "Rex" });
            bag.titles.Add(new Title());
        }
        return bag;
    }

    /// <summary>
    /// Puts derived objects where the base class is declared, and nests lists within a route, so
    /// that damage reaches those paths too.
    /// </summary>
    private static LoudSignal FullSignal() => new()
    {
        steps = [default, default],
        words = ["a", "b"],
        routes = [new Route(true, 1, "r", [default], [new Signal()])],
        echoes = [new LoudSignal(), new Signal()],
        doubt = new LoudSignal(),
    };
}
