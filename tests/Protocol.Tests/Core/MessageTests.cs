/*
 * Checks how objects are written, read, copied and reset, mostly by comparing the hex of two
 * objects, which covers all columns that are sent. NewSignal supplies an object with nested,
 * derived and missing parts. Where reuse matters, the tests also compare references, because
 * reading, copying and resetting are meant to keep the parts an object already holds.
 */
using Samples;
using ZozivuVIR;
using ZozivuVIR.StreamExtensions;

namespace Protocol.Tests.Core;

public class MessageTests
{
    [Fact]
    public void Lists_of_values_are_sent_empty_but_lists_of_objects_are_left_out()
    {
        // The class id 8 comes first, low byte first, and the volume 0000003F is 0.5. An empty
        // list of values is a flag 01 and a count of zero, and an empty list of objects just 00.
        // The names are a count of 2 and two empty texts of four bytes each.
        var form = "08000000" + "FFFF" + "0000000000000080" + "0000003F" // id, base columns, volume
            + "0100000000" + "0100000000" + "0100000000" + "00" // steps, words, routes, echoes
            + "0107000000FFFF0000000000000080" + "00" // answer, doubt
            + "00" + "0000000000000000" + "00000000" + "00" + "00" // route
            + "0102000000" + "00000000" + "00000000" + "0102000000" + "0000"; // names, marks
        Assert.Equal(form, Wire.Hex(new LoudSignal()));
    }

    [Fact]
    public void Every_column_comes_back_through_the_base_class()
    {
        var sent = NewSignal();
        // The read is asked for as the base class; the class id in the bytes brings back the
        // derived one.
        var read = Assert.IsType<LoudSignal>(Wire.Send<Signal>(sent));
        Assert.Equal(Wire.Hex(sent), Wire.Hex(read));
        Assert.Equal([typeof(Signal), typeof(LoudSignal)], read.echoes.Select(echo => echo.GetType()));
        Assert.Equal([null, typeof(LoudSignal)], read.route.signals.Select(signal => signal?.GetType()));
        // An empty array is sent like a missing one and so comes back as null, unlike an empty
        // list.
        Assert.Null(read.routes[0].steps);
        Assert.Equal("ü", read.words[0]);
    }

    [Fact]
    public void Copies_share_neither_lists_nor_objects()
    {
        var sent = NewSignal();
        var copy = (LoudSignal)sent.Clone__();
        Assert.Equal(Wire.Hex(sent), Wire.Hex(copy));
        Assert.NotSame(sent.echoes[0], copy.echoes[0]);
        Assert.NotSame(sent.answer, copy.answer);

        // Null parts in the source do not replace those of the copy: the answer stays as it is,
        // and the list is emptied but remains the same list.
        var (steps, answer) = (copy.steps, copy.answer);
        sent.answer = null!;
        sent.steps = null!;
        copy.CopyFrom(sent);
        Assert.Same(answer, copy.answer);
        Assert.Same(steps, copy.steps);
        Assert.Empty(steps);
    }

    [Fact]
    public void Setting_an_object_back_keeps_its_parts_and_gives_them_their_first_values()
    {
        var signal = NewSignal();
        signal.answer = new Signal { mood = Mood.Calm };
        var (echoes, answer) = (signal.echoes, signal.answer);
        // Nested parts are reset in place, so references taken before still hold.
        signal.OnDestroy();
        Assert.Equal(Wire.Hex(new LoudSignal()), Wire.Hex(signal));
        Assert.Same(echoes, signal.echoes);
        Assert.Same(answer, signal.answer);
    }

    [Fact]
    public void An_object_sent_absent_stays_and_one_of_another_class_replaces_it()
    {
        var held = new LoudSignal { doubt = new Signal() };
        var doubt = held.doubt;
        // Nothing is sent for doubt here, so the reader leaves the held object alone; below, the
        // class differs and a new object has to be made.
        Wire.Send(new LoudSignal(), into: held);
        Assert.Same(doubt, held.doubt);
        Wire.Send(new LoudSignal { doubt = new LoudSignal() }, into: held);
        Assert.IsType<LoudSignal>(held.doubt);
    }

    [Theory]
    [InlineData(0x12345678, typeof(KeyNotFoundException))]
    [InlineData(1, typeof(InvalidCastException))]
    public void A_class_id_that_is_unknown_or_does_not_belong_fails_the_read(int classId, Type failure)
    {
        // The flag comes first, or the reader would take the object as missing and never look at
        // the id. The id 1 is known, but its class is not a Signal.
        var writer = new BinaryWriter();
        writer.Write(true);
        writer.Write(classId);
        Assert.Throws(failure, () =>
        {
            var reader = new BinaryReader(writer.Written.ToArray());
            Signal? signal = null;
            reader.ReadObject(ref signal);
        });
    }

    [Fact]
    public void The_factory_makes_each_class_by_its_id()
    {
        ClassRegistFactory.Init();
        var ids = ClassFactory.Ids.ToArray();
        // A second start must neither add classes nor change their order.
        ClassRegistFactory.Init();
        Assert.Equal(ids, ClassFactory.Ids);
        Assert.Contains(0x38533D43, ids);
        // The first four bytes of every written object are its class id, which must match the id
        // it was made by.
        Assert.All(ids, id => Assert.Equal(id, BitConverter.ToInt32(Wire.Bytes(ClassFactory.Create(id)))));
        Assert.All(ids, id => Assert.Equal(id, ClassFactory.Create(id).ClassId__));
    }

    /// <summary>
    /// Mixes base and derived objects, a null entry, empty texts and a letter beyond ASCII, so that
    /// one round trip meets all these cases.
    /// </summary>
    private static LoudSignal NewSignal() => new()
    {
        mood = Mood.Happy,
        length = TimeSpan.FromSeconds(3),
        volume = 1,
        steps = [new Step(new(1, 2, 3), 0.5f, 7)],
        words = ["ü", ""],
        routes = [new Route(true, 1, "a", [], [])],
        echoes = [new Signal(), new LoudSignal()],
        answer = new LoudSignal { volume = 3 },
        doubt = new Signal { mood = Mood.Calm },
        route = new Route(false, -1, "", [new Step(default, 1, 2)], [null!, new LoudSignal()]),
        names = ["x", ""],
        marks = [true, true],
    };
}
