/*
 * Pins the byte form of a single record and what happens to it when it is read, copied or reset.
 * Each test fills a record, sends it through Wire, and compares hex text, lengths or columns. The
 * mark in eflag decides whether columns travel at all, so a test that looks at columns sets it
 * first.
 */
using DB;
using DB.game;
using Samples;
using ZozivuVIR;

namespace Protocol.Tests.Core;

public class RecordFormTests
{
    private static readonly DateTime s_date = new(2024, 5, 6, 7, 8, 9);

    [Fact]
    public void A_marked_record_is_its_id_its_mark_and_its_columns()
    {
        // Traced: four id bytes, mark 02, then three columns of eight bytes, low byte first. The
        // value -2 becomes FE followed by seven FF, and 256 ticks become 00 01 and six zeros.
        var exp = new t_exp { eflag = eDirtyFlag.UPSERT, character_uid = 7, value = -2, update_date = new DateTime(256) };
        Assert.Equal("433D5338" + "02" + "0700000000000000" + "FEFFFFFFFFFFFFFF" + "0001000000000000", Wire.Hex(exp));
    }

    [Fact]
    public void An_unmarked_record_travels_without_columns_and_keeps_those_of_the_object_read_into()
    {
        var exp = new t_exp { character_uid = 7, value = 5 };
        Assert.Equal("433D533800", Wire.Hex(exp));
        Assert.Equal(0, Wire.Send(exp).value.Value);
        Assert.Equal(9, Wire.Send(exp, into: new t_exp { value = 9 }).value.Value);
    }

    /// <summary>
    /// Sizes count four id bytes and one mark byte first, so t_exp is 5 + 3 * 8 = 29. In Pet each
    /// array adds five bytes before its elements: 5 + 2 for levels and 5 + 16 for fed.
    /// </summary>
    public static TheoryData<t_table, int> Sizes => new()
    {
        { new t_game(), 5 },
        { new t_exp(), 29 },
        { new Item(), 33 },
        { new Gear(), 89 },
        { new CachedGear(), 89 },
        { new Title(), 21 },
        { new Pet(), 5 + 8 + 2 + 4 + 5 + 2 + 5 + 16 },
    };

    [Theory, MemberData(nameof(Sizes))]
    public void A_record_takes_the_bytes_of_its_columns(t_table record, int size)
    {
        record.eflag = eDirtyFlag.TRANSPORT;
        Assert.Equal(size, Wire.Bytes(record).Length);
    }

    [Fact]
    public void Every_column_comes_back()
    {
        var sent = NewGear();
        // Declared as Item, the value still arrives as CachedGear, because the id in the bytes
        // picks the class.
        var read = Wire.Send<Item>(sent);
        Assert.Equal(Wire.Hex(sent), Wire.Hex(Assert.IsType<CachedGear>(read)));
        Assert.Equal([Gem.Red, Gem.Blue], ((Gear)read).gem_socket_type);
        Assert.Equal(DateTimeKind.Unspecified, ((Gear)read).expire_date.Kind);
    }

    [Fact]
    public void An_array_sent_empty_keeps_what_the_reader_holds_and_one_of_another_length_replaces_it()
    {
        var sent = NewGear();
        sent.option_open_value_id = [];
        sent.gem_socket_item_id = [8];
        var into = new CachedGear { option_open_value_id = [1, 2] };
        Assert.Equal([1, 2], Wire.Send<Gear>(sent, into).option_open_value_id);
        // The reader fills the object it is given, so the result can be checked on into itself.
        Assert.Equal([8], into.gem_socket_item_id);
    }

    [Fact]
    public void A_copy_has_the_real_class_and_shares_no_array()
    {
        Gear gear = NewGear();
        var copy = gear.CopyTable()!;
        Assert.Equal(Wire.Hex(gear), Wire.Hex(Assert.IsType<CachedGear>(copy)));
        copy.gem_socket_item_id[0] = 99;
        Assert.Equal(11, gear.gem_socket_item_id[0]);
    }

    [Fact]
    public void A_copy_for_increases_starts_them_at_zero_and_keeps_the_length_of_arrays()
    {
        var gear = NewGear();
        gear.gem_socket_item_id = [1, 2, 3];
        var copy = gear.CopyTableIncrease();
        Assert.Equal((0, 0, true, 5), (copy.enchant_level, copy.option_open_exp, copy.is_lock, copy.item_id.Value));
        // Three source values come out as two: the copy keeps its own array length and drops the
        // surplus.
        Assert.Equal([1, 2], copy.gem_socket_item_id);
        Assert.Equal(gear.eflag, copy.eflag);
    }

    [Fact]
    public void Setting_a_record_back_keeps_its_arrays_but_empties_them()
    {
        var gear = NewGear();
        var sockets = gear.gem_socket_item_id = [4, 5, 6];
        gear.OnDestroy();
        Assert.Same(sockets, gear.gem_socket_item_id);
        Assert.Equal([0, 0, 0], sockets);
        Assert.Equal((eDirtyFlag.NONE, 0UL, false, default), (gear.eflag, gear.item_uid.Value, gear.is_lock, gear.expire_date));
    }

    [Fact]
    public void A_date_outside_the_calendar_and_a_short_record_fail_the_read()
    {
        var bytes = Wire.Bytes(new t_exp { eflag = eDirtyFlag.UPDATE });
        // The last byte is the highest of the date, so 0x7F puts the ticks beyond
        // DateTime.MaxValue.
        bytes[^1] = 0x7F;
        Assert.ThrowsAny<Exception>(() => Read(bytes));
        Assert.Throws<EndOfStreamException>(() => Read(bytes[..^1]));

        static void Read(byte[] bytes)
        {
            // Starts behind the four id bytes, since Read begins at the mark.
            var reader = new BinaryReader(bytes, sizeof(int), bytes.Length);
            new t_exp().Read(ref reader);
        }
    }

    /// <summary>
    /// The mark is needed for columns to travel. The UTC date lets a test see that the kind is lost
    /// on the way.
    /// </summary>
    private static CachedGear NewGear() => new()
    {
        eflag = eDirtyFlag.TRANSPORT,
        character_uid = 1,
        account_uid = 2,
        item_uid = ulong.MaxValue,
        item_id = 5,
        is_lock = true,
        enchant_level = 3,
        gem_socket_type = [Gem.Red, Gem.Blue],
        gem_socket_item_id = [11, 12],
        option_open_exp = 50,
        option_open_value_id = [1, 0, 7],
        expire_date = DateTime.SpecifyKind(s_date, DateTimeKind.Utc),
    };
}
