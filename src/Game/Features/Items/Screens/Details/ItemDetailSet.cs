/*
 * Shows a set as one slot for each place it fills and one line for each bonus, or hides itself
 * when the table does not know the set. SetData gathers the worn pieces of the set once;
 * ShowPieces uses them for the check marks, and ShowBonuses needs only their number.
 */
using DB.game;
using Engine.UI;
using TBL.EnumStat;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>The set that an item belongs to: its pieces, and what wearing several of them gives.</summary>
public sealed partial class ItemDetailSet : UIComponent
{
    private const int Bonus = 110226;

    [Authored] private TextGraphic setNameTxt = null!;

    /// <summary>The first child is copied for each piece.</summary>
    [Authored] private Transform _pieces = null!;
    [Authored] private Transform _bonuses = null!;

    /// <param name="wearer">Whose worn pieces count.</param>
    public void SetData(int setId, PCTables wearer)
    {
        var isKnown = SetItem.Map_.TryGetValue(setId, out var set);
        Owner.SetActive(isKnown);
        if (!isKnown) return;
        setNameTxt.Text = TextExtension.GetText(set!.SetName);
        var worn = wearer.equipment.Where(piece => piece.tbl_equip?.SetID == setId).ToList();
        ShowPieces(setId, wearer.class_type, worn);
        ShowBonuses(set, worn.Count);
    }

    private void ShowPieces(int setId, eCharacterClassType wearer, List<t_equip_item> worn)
    {
        using var slots = new PooledRows<ItemSlot>(_pieces);
        var pieces = EquipItem.Array_.Where(row => row.SetID == setId && (row.EquipClassType == eCharacterClassType.None || row.EquipClassType == wearer));
        // Several rows may fill the same place. The sort is stable, so the first of them in the
        // table stands for all.
        foreach (var piece in pieces.OrderBy(row => row.EquipSlot).DistinctBy(row => row.EquipSlot))
        {
            // Compared by place, not by item id, so any worn piece of the set ticks its place,
            // even if another row is drawn there.
            var isWorn = worn.Exists(item => item.GetEquipSlot() == piece.EquipSlot);
            var slot = slots.Next();
            slot.SetItemSloatData(new t_local_item(piece.ID), 1, Explain);
            slot.SetEquipItemCheckMark(isWorn);
            slot.SetDimmed(!isWorn);
        }
    }

    private void ShowBonuses(SetItem set, int worn)
    {
        using var lines = ItemDetailPopupDesc.Below(_bonuses);
        for (var i = 0; i < set.StatType.Length; i++)
        {
            if (!Info.Map_.TryGetValue(set.StatType[i], out var stat)) continue;
            // Types, counts and values belong together by index. With 3 worn, a bonus for 2 is lit
            // and one for 4 stays quiet; a missing count reads as 0 and is lit.
            var needed = set.SetCount.ElementAtOrDefault(i);
            lines.Next().SetLine(
                TextExtension.GetText(Bonus, needed, stat.GetStatName()), stat.GetStatValue(set.StatValue[i]), worn >= needed ? Palette.Good : Palette.Quiet);
        }
    }

    private static void Explain(ItemSlot slot, bool isOn) => Global.UIManager.OpenItemTooltip(slot.Transform.Position, slot.GetItemID());
}
