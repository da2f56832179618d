/*
 * Lists what a dungeon may drop at one level by treating the class items and then the normal items
 * as one sequence, which Show cuts into rows and Fill reads back through At.
 */
using Engine.UI;
using TBL.ItemTable;

namespace Game;

/// <summary>What the monsters of a dungeon may leave, in rows: first what one wears.</summary>
public sealed partial class DropRows : UIComponent
{
    [Authored] private ListView _list = null!;
    [Authored] private RewardItemSlotListItem _row = null!;
    [Authored] private SceneObject _empty = null!;

    private readonly List<Item> _normalDropItemList = [];
    private readonly List<Item> _classDropItemList = [];

    public void Show(bool isDungeon, int dungeon, int level)
    {
        GameDataExtentions.GetDungeonDropReward(isDungeon, dungeon, level, _normalDropItemList, _classDropItemList);
        var (count, slots) = (_classDropItemList.Count + _normalDropItemList.Count, _row.GetRewardItemSlotCount());
        _empty.SetActive(count == 0);
        // Rounds up, so 7 items at 3 slots give 3 rows. The slots are counted on the template here
        // and on the row itself in Fill, so both must agree.
        _list.Show<RewardItemSlotListItem>((count + slots - 1) / slots, Fill, fromTop: true);
    }

    private void Fill(RewardItemSlotListItem row, int index)
    {
        var slots = row.GetRewardItemSlotCount();
        for (var slot = 0; slot < slots; slot++)
        {
            if (At(index * slots + slot) is { } item) row.SetRewardItemSlot(slot, new t_local_item(item.ID), 1);
            else row.SetRewardItemSlot(slot, false);
        }
    }

    /// <summary>
    /// With 3 class items, index 4 is the normal item at 1; past both lists it is null, and Fill
    /// switches the slot off.
    /// </summary>
    private Item? At(int index) => index < _classDropItemList.Count ? _classDropItemList[index] : _normalDropItemList.ElementAtOrDefault(index - _classDropItemList.Count);
}
