/*
 * Checks a whole RecordSet, using Bag, in the ways a set moves: over the wire, by copying in
 * either direction, by merging a change set, and through the editor BagChangeTables. NewBag builds
 * a marked set for most tests, while Bag.Create gives one with empty lists and an unmarked record.
 * Several tests check object identity, since callers may hold on to rows and lists.
 */
using Samples;
using ZozivuVIR;
using static ZozivuVIR.eDirtyFlag;

namespace Protocol.Tests.Core;

public class RecordSetTests
{
    [Fact]
    public void An_empty_set_is_a_byte_for_each_list_and_six_for_each_unmarked_record()
    {
        // The record takes a presence byte and its five unmarked bytes. An empty list of records
        // is a single 00, with no count behind it.
        var bytes = Wire.Bytes(Bag.Create());
        Assert.Equal(4 + 6 + 3, bytes.Length);
        Assert.Equal("06000000" + "01" + "433D533800" + "000000", Convert.ToHexString(bytes));
    }

    [Fact]
    public void A_set_comes_back_with_rows_of_their_real_classes()
    {
        var read = Wire.Send(NewBag());
        Assert.Equal([typeof(Gear), typeof(CachedGear)], read.gear.Select(row => row.GetType()));
        Assert.Equal(Wire.Hex(NewBag()), Wire.Hex(read));
    }

    [Fact]
    public void A_set_read_into_keeps_its_record_and_list_objects()
    {
        var held = NewBag();
        var (exp, gear) = (held.exp, held.gear);
        Wire.Send(Bag.Create(), into: held);
        Assert.Same(exp, held.exp);
        Assert.Same(gear, held.gear);
        Assert.Empty(gear);
        // The unmarked record brings only its mark, so the value 10 survives while the mark
        // becomes NONE.
        Assert.Equal((NONE, 10), (exp.eflag, exp.value.Value));
    }

    [Fact]
    public void Taking_over_a_full_set_replaces_only_lists_with_rows()
    {
        var held = NewBag();
        var full = Bag.Create();
        full.titles.Add(new Title { pos = 9 });
        held.CopyFrom(full);
        // The record is overwritten even with zeros, but the empty gear list leaves the two held
        // rows alone.
        Assert.Equal((0, 2, 9), (held.exp.value.Value, held.gear.Count, Assert.Single(held.titles).pos));
        Assert.NotSame(full.titles[0], held.titles[0]);
    }

    [Fact]
    public void Giving_a_set_keeps_the_rows_of_lists_of_equal_length_and_passes_on_what_is_missing()
    {
        var (from, to) = (NewBag(), NewBag());
        var row = to.gear[0];
        (from.pets, to.titles, to.exp) = (null!, null!, null!);
        from.gear[0].enchant_level = 77;
        from.CopyTo(to);
        Assert.Equal((77, null, 1, 10), (row.enchant_level, to.pets, to.titles.Count, to.exp.value.Value));
        Assert.Same(row, to.gear[0]);
    }

    [Fact]
    public void A_change_set_merges_and_settles_member_by_member()
    {
        var held = NewBag();
        var change = new Bag();
        (change.exp.eflag, change.exp.value) = (UPDATE_INCREASE, 5);
        // All key columns must match, here with account_uid 0 on both sides, for the row to be
        // found and deleted.
        change.gear.Add(new Gear { eflag = DELETE, character_uid = 1, item_uid = 1 });
        held.AffectedTables(change);
        held.ArrangeTables();
        Assert.Equal((15L, NONE, 2UL), (held.exp.value.Value, held.exp.eflag, Assert.Single(held.gear).item_uid.Value));
        Assert.Single(held.titles);
    }

    [Fact]
    public void The_owner_goes_into_every_row()
    {
        var bag = NewBag();
        bag.SetKey(42);
        Assert.All([bag.exp.character_uid, .. bag.gear.Select(row => row.character_uid), bag.titles[0].character_uid], uid => Assert.Equal(42UL, uid.Value));
        Assert.Equal(TRANSPORT, bag.exp.eflag);
    }

    [Fact]
    public void An_editor_hands_out_copies_and_changes_the_held_set_only_through_the_merge()
    {
        var (held, changes) = (NewBag(), new Bag());
        var editor = new BagChangeTables(held, changes);
        var gear = editor.gear(1, 2)!;
        // Asking again gives the same copy, so edits gather in one object; an unknown key gives
        // null.
        Assert.Same(gear, editor.gear(1, 2));
        Assert.Null(editor.gear(1, 3));
        (gear.eflag, gear.is_lock) = (UPDATE, true);
        (editor.exp(1).eflag, editor.exp(1).value) = (UPDATE, 11);
        Assert.False(held.gear[1].is_lock);

        // Until this call the held rows are unchanged. The merge finds them by key, so the count
        // stays 2.
        editor.AffectedTables();
        editor.ArrangeTables();
        Assert.Equal((true, 11, 2), (held.gear[1].is_lock, held.exp.value.Value, held.gear.Count));
    }

    /// <summary>
    /// The TRANSPORT marks make the columns travel, and pets stays empty.
    /// </summary>
    private static Bag NewBag()
    {
        var bag = new Bag();
        (bag.exp.eflag, bag.exp.character_uid, bag.exp.value) = (TRANSPORT, 1, 10);
        bag.gear.Add(new Gear { eflag = TRANSPORT, character_uid = 1, item_uid = 1 });
        bag.gear.Add(new CachedGear { eflag = TRANSPORT, character_uid = 1, item_uid = 2 });
        bag.titles.Add(new Title { eflag = TRANSPORT, character_uid = 1, pos = 1 });
        return bag;
    }
}
