using DB;
using DB.game;
using TBL.ItemMake;
using TBL.ItemTable;

namespace Game;

/// <summary>What the enchants of a piece of material mean for what is made of it.</summary>
public static class ItemMakeEnchantCondition
{
    /// <summary>The lowest level that the recipe accepts.</summary>
    public static int InEnchantMinLevel(this MakeEnchantCondition? row) => row?.InputEnchantValue.FirstOrDefault() ?? 0;

    /// <summary>Which of the recipe's conditions a piece meets; -1 for none.</summary>
    public static int FindIndex(this MakeEnchantCondition? row, t_equip_item? piece) =>
        row is null || piece is null || Array.IndexOf(row.InputEnchantValue, (byte)piece.enchant_level) is not (>= 0 and var index) || index >= row.OutputEnchantValue.Length ? -1 : index;

    /// <summary>Chooses a piece for a recipe: a worn one rather than one of the bag, and of these the one that has most enchants but least worth.</summary>
    public static t_equip_item? FIndMaterialEquipItem(ItemMakeData recipe)
    {
        if (recipe is not { needEquipmentMaterial: { } need, tblMakeEnchantCondition: { } condition }) return null;
        var worn = RecordHost.Player.equipment.FindAll(IsFit);
        if (worn.Count > 0) return worn.OrderBy(piece => need.Link.TradeableItemID.Contains(piece.item_id) ? 0 : 1).MinBy(static piece => piece.enchant_level);
        var carried = RecordHost.Player.inventory.FindAll(IsFit);
        if (carried.Count == 0) return null;
        var highest = carried.Max(static piece => piece.enchant_level);
        carried.RemoveAll(piece => piece.enchant_level < highest);
        return ForgeUtility.FindLeastMissed(carried);

        bool IsFit(t_equip_item piece) => need.Link.Contains(piece.item_id) && !piece.is_lock && piece.enchant_level >= condition.InEnchantMinLevel();
    }
}
