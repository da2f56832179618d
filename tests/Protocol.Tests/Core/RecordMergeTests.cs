/*
 * Covers how changes flow into held records: AffectedTables merges a change according to its mark,
 * and ArrangeTables then settles the result by dropping deleted rows, clearing marks and sorting
 * by key. The tests go from one record to lists. Merging has to come before settling, because
 * settling acts on the marks that merging leaves behind.
 */
using DB;
using DB.game;
using Extensions;
using Samples;
using ZozivuVIR;
using static ZozivuVIR.eDirtyFlag;

namespace Protocol.Tests.Core;

public class RecordMergeTests
{
    private static readonly DateTime s_old = new(2020, 1, 1), s_new = new(2024, 1, 1);

    /// <summary>
    /// The held record starts as uid 1, value 100, old date, INSERT; the change brings uid 2, value
    /// 25 and the new date. Full marks take all three columns. UPDATE_INCREASE adds 100 + 25 = 125
    /// and takes the date but not the uid, while UPDATE_NO_INCREASE takes only the uid. NONE and
    /// undefined marks leave even the held mark alone.
    /// </summary>
    [Theory]
    [InlineData(NONE, 1, 100, false, INSERT)]
    [InlineData(TRANSPORT, 2, 25, true, TRANSPORT)]
    [InlineData(UPSERT, 2, 25, true, UPSERT)]
    [InlineData(INSERT, 2, 25, true, INSERT)]
    [InlineData(UPDATE, 2, 25, true, UPDATE)]
    [InlineData(DELETE, 0, 0, null, DELETE)]
    [InlineData(UPDATE_INCREASE, 1, 125, true, UPDATE_INCREASE)]
    [InlineData(UPDATE_NO_INCREASE, 2, 100, false, UPDATE_NO_INCREASE)]
    [InlineData((eDirtyFlag)8, 1, 100, false, INSERT)]
    [InlineData((eDirtyFlag)255, 1, 100, false, INSERT)]
    public void The_mark_of_a_change_decides_what_it_does(eDirtyFlag mark, ulong uid, long value, bool? takesDate, eDirtyFlag result)
    {
        var held = new t_exp { eflag = INSERT, character_uid = 1, value = 100, update_date = s_old };
        held.AffectedTables(new t_exp { eflag = mark, character_uid = 2, value = 25, update_date = s_new });
        // Null stands for a date that the merge has cleared, as DELETE does.
        var date = takesDate switch { true => s_new, false => s_old, null => DateTime.MinValue };
        Assert.Equal((uid, value, date, result), (held.character_uid.Value, held.value.Value, held.update_date, held.eflag));
    }

    [Theory]
    [InlineData(UPDATE_INCREASE)]
    [InlineData(UPDATE_NO_INCREASE)]
    public void A_record_without_increase_columns_ignores_their_changes(eDirtyFlag mark)
    {
        var held = new Title { character_uid = 1, pos = 2, id = 3 };
        held.AffectedTables(new Title { eflag = mark, character_uid = 4, pos = 5, id = 6 });
        Assert.Equal((1UL, 2, 3, NONE), (held.character_uid.Value, held.pos, held.id, held.eflag));
    }

    [Fact]
    public void Increases_wrap_add_arrays_over_their_common_length_and_leave_the_other_columns()
    {
        // Adding 1 to short.MaxValue gives short.MinValue without an exception. The differing
        // item_id is ignored, because it is no increase column.
        var gear = new Gear { item_id = 1, enchant_level = short.MaxValue, is_lock = true };
        gear.AffectedTables(new Gear { eflag = UPDATE_INCREASE, item_id = 9, enchant_level = 1 });
        Assert.Equal((1, short.MinValue, true), (gear.item_id.Value, gear.enchant_level, gear.is_lock));

        // 250 + 10 = 260 wraps to 4 in a byte, and 1 + 1 = 2. The held arrays have two places, so
        // the third elements of the change are dropped. The default date leaves the first stamp as
        // it was.
        var pet = new Pet { levels = [250, 1], fed = [s_old, s_old] };
        pet.AffectedTables(new Pet { eflag = UPDATE_INCREASE, levels = [10, 1, 5], fed = [default, s_new, s_new] });
        Assert.Equal([4, 2], pet.levels);
        Assert.Equal([s_old, s_new], pet.fed);
    }

    [Fact]
    public void An_unset_date_does_not_move_the_stamp()
    {
        var held = new t_exp { update_date = s_old };
        held.AffectedTables(new t_exp { eflag = UPDATE_INCREASE });
        Assert.Equal(s_old, held.update_date);
    }

    [Fact]
    public void Settling_resets_a_deleted_record_and_clears_any_other_mark()
    {
        var exp = new t_exp { eflag = DELETE, value = 3 };
        exp.ArrangeTables();
        Assert.Equal((NONE, 0), (exp.eflag, exp.value.Value));
        // A single t_exp loses even an undefined mark here, while its columns stay.
        exp = new t_exp { eflag = (eDirtyFlag)9, value = 3 };
        exp.ArrangeTables();
        Assert.Equal((NONE, 3), (exp.eflag, exp.value.Value));
    }

    [Fact]
    public void A_list_merges_by_key_appends_new_rows_and_settles_into_key_order()
    {
        // Traced: row 7 grows to 150, the row with the highest key is reset to zeros but stays in
        // place, and row 3 is appended with 1 and then raised to 3. Row 4 has no mark and is
        // skipped. Row 5 matches nothing, yet is appended with its DELETE mark and only goes when
        // the list settles.
        List<t_exp> held = [Exp(7, 100, NONE), Exp(ulong.MaxValue, 1, NONE)];
        List<t_exp> changes =
        [
            Exp(7, 50, UPDATE_INCREASE), Exp(3, 1, INSERT), Exp(3, 2, UPDATE_INCREASE), Exp(4, 1, NONE), Exp(5, 1, DELETE), Exp(ulong.MaxValue, 0, DELETE),
        ];
        var first = held[0];
        held.AffectedTables(changes);
        Assert.Equal([(7, 150), (0, 0), (3, 3), (5, 1)], held.Select(row => (row.character_uid.Value, row.value.Value)));
        Assert.DoesNotContain(held, changes.Contains);

        held.ArrangeTables();
        Assert.Equal([(3, 3, NONE), (7, 150, NONE)], held.Select(row => (row.character_uid.Value, row.value.Value, row.eflag)));
        // Sorting moves the held objects and does not replace them, so references to rows stay
        // good.
        Assert.Same(first, held[1]);
    }

    [Fact]
    public void A_list_in_which_nothing_changed_keeps_its_order_and_marks_its_class_does_not_know()
    {
        // Title has no increase columns, so neither UPDATE_INCREASE nor 8 counts as a change, and
        // the list is not sorted.
        List<Title> titles = [new() { pos = 2 }, new() { pos = 1, eflag = UPDATE_INCREASE }, new() { pos = 0, eflag = (eDirtyFlag)8 }];
        titles.ArrangeTables();
        Assert.Equal([(2, NONE), (1, UPDATE_INCREASE), (0, (eDirtyFlag)8)], titles.Select(title => (title.pos, title.eflag)));
    }

    [Fact]
    public void Keys_order_rows_one_after_the_other_each_by_its_own_type()
    {
        // As a signed number 1UL << 63 would be negative and come first; it must come last. Mood
        // sorts by its signed value, Angry (-1) before Happy (1). The INSERT marks are needed to
        // make the list sort.
        List<Pet> pets = [Pet(1UL << 63, 0), Pet(1, Mood.Happy), Pet(1, Mood.Angry)];
        pets.ArrangeTables();
        Assert.Equal([(1, Mood.Angry), (1, Mood.Happy), (1UL << 63, Mood.Calm)], pets.Select(pet => (pet.character_uid.Value, pet.mood)));
        Assert.True(pets[1].EqualKey(1, Mood.Happy));
        Assert.False(pets[1].EqualKey(1, Mood.Angry));

        static Pet Pet(ulong uid, Mood mood) => new() { eflag = INSERT, character_uid = uid, mood = mood };
    }

    [Fact]
    public void Rows_of_a_class_without_keys_are_all_the_first()
    {
        List<t_game> rows = [];
        // With no key to tell rows apart, the second change finds the row that the first one
        // appended and merges into it.
        rows.AffectedTables([new t_game { eflag = INSERT }, new t_game { eflag = UPDATE }]);
        Assert.Equal(UPDATE, Assert.Single(rows).eflag);
    }

    [Fact]
    public void Copying_a_list_appends_copies_of_all_rows()
    {
        List<t_exp>? target = null;
        List<t_exp> source = [Exp(2, 1, NONE), Exp(1, 1, DELETE)];
        source.CopyTo(ref target);
        // The first call creates the list; the second appends to it instead of replacing its rows.
        source.CopyTo(ref target);
        Assert.Equal([2, 1, 2, 1], target!.Select(row => row.character_uid.Value));
        Assert.DoesNotContain(target!, source.Contains);
    }

    private static t_exp Exp(ulong uid, long value, eDirtyFlag mark) => new() { eflag = mark, character_uid = uid, value = value };
}
