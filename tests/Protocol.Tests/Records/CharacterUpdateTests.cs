/*
 * Plays through the life of a PCTables set: a full one is filled, passed through Wire.Send and
 * copied into an empty one, and later changes are merged into that. The marks in eflag tell what
 * happens to a row: TRANSPORT for the full set, then INSERT, DELETE or UPDATE_INCREASE for
 * changes. Enter and Update end with ArrangeTables, so the tests look at the arranged state.
 */
using DB.game;
using Protocol.Tests.Core;
using ZozivuVIR;
using static ZozivuVIR.eDirtyFlag;

namespace Protocol.Tests.Records;

/// <summary>How the records of a character come in and change: a full set when it enters the world, changes from then on.</summary>
public class CharacterUpdateTests
{
    private readonly PCTables _held = Enter();

    [Fact]
    public void Entering_takes_over_all_rows_in_key_order_and_without_marks()
    {
        Assert.Equal((5, NONE), (_held.character.level, _held.character.eflag));
        // Enter adds item 3 before item 2, so this order shows that the rows were sorted by uid.
        Assert.Equal([(2, NONE), (3, NONE)], _held.inventory.Select(item => (item.item_uid.Value, item.eflag)));
        // Enter leaves is_clear untouched, and the row must arrive with -1 and not with 0.
        Assert.Equal(-1, _held.dungeon[0].is_clear);
    }

    /// <summary>The item leaves one list and enters the other; both keep all else.</summary>
    [Fact]
    public void Wearing_an_item_moves_it()
    {
        // References are taken before the change, to tell afterwards which objects were kept and
        // which were let go.
        var (worn, kept) = (_held.equipment[0], _held.inventory[1]);
        Update(change =>
        {
            change.inventory.AddRange([Item(2, DELETE), Item(1, INSERT)]);
            change.equipment.AddRange([Item(1, DELETE), Item(2, INSERT)]);
        });
        Assert.Equal([2], _held.equipment.Select(item => item.item_uid.Value));
        Assert.Equal([1, 3], _held.inventory.Select(item => item.item_uid.Value));
        Assert.Same(kept, _held.inventory[1]);
        // The removed row object is cleared, so code that still holds it reads uid 0 and no longer
        // the old item.
        Assert.Equal(0UL, worn.item_uid.Value);
    }

    [Fact]
    public void Amounts_are_added_and_everything_not_sent_stays()
    {
        Update(change =>
        {
            (change.exp.eflag, change.exp.value) = (UPDATE_INCREASE, 25);
            (change.vipInfo.eflag, change.vipInfo.point) = (UPDATE_INCREASE, 10);
            // The negative amount is added too: 100 - 30 = 70 gold. Cash was not held before and
            // comes in as a new row.
            change.cost.AddRange([Gold(-30, UPDATE_INCREASE),
                new t_cost { eflag = INSERT, character_uid = 7, type = eCostType.Cash, value = 1 }]);
        });
        Assert.Equal((125, 10, 70, 1),
            (_held.exp.value.Value, _held.vipInfo.point, _held.GetCostType(eCostType.Gold), _held.GetCostType(eCostType.Cash)));
        Assert.Equal((5, 1, 2), (_held.character.level, _held.equipment.Count, _held.inventory.Count));
    }

    /// <summary>The quests' own rules read a finished quest from the change, after the held one is gone.</summary>
    [Fact]
    public void A_deleted_row_still_travels_with_its_columns()
    {
        var change = PCTables.Create();
        change.quest.Add(new t_quest { eflag = DELETE, character_uid = 7, id = 4, completed = true });
        Assert.True(Assert.Single(Wire.Send(change).quest).completed);
    }

    private static PCTables Enter()
    {
        var full = PCTables.Create();
        (full.character.eflag, full.character.level) = (TRANSPORT, 5);
        (full.exp.eflag, full.exp.value) = (TRANSPORT, 100);
        full.cost.Add(Gold(100, TRANSPORT));
        full.equipment.Add(Item(1, TRANSPORT));
        full.inventory.AddRange([Item(3, TRANSPORT), Item(2, TRANSPORT)]);
        full.dungeon.Add(new t_dungeon { eflag = TRANSPORT });
        // Called once the rows are in place; Item and Gold use the same character uid 7, so later
        // changes meet the rows held here.
        full.SetKey(7);

        var held = PCTables.Create();
        held.CopyFrom(Wire.Send(full));
        held.ArrangeTables();
        return held;
    }

    /// <summary>
    /// Each change starts from an empty set, so only what fill marks should alter the held one.
    /// </summary>
    private void Update(Action<PCTables> fill)
    {
        var change = PCTables.Create();
        fill(change);
        _held.AffectedTables(Wire.Send(change));
        _held.ArrangeTables();
    }

    private static t_equip_item Item(ulong uid, eDirtyFlag mark) => new() { eflag = mark, character_uid = 7, item_uid = uid };

    private static t_cost Gold(int value, eDirtyFlag mark) =>
        new() { eflag = mark, character_uid = 7, type = eCostType.Gold, value = value };
}
