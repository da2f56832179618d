using TBL.ItemEnchant;
using TBL.ItemGemSocket;
using TBL.ItemTable;

namespace DB.game;

// What the forge asks of this character; patrons pay less. Both the screens and the service count by this.
public partial class PCTables
{
    public int GetEnchantGold(ItemEnchantCost? next) => next is null ? 0 : Reduce(next.RequireGold, vipInfo.EnchantRequireGoldRatio);

    /// <param name="cost">What the recipe says.</param>
    public int GetMakeCost(int cost) => Reduce(cost, vipInfo.ItemMakeRequireGoldRatio);

    public int GetGemGold(GemSocketAttach? grade) => grade is null ? 0 : Reduce(grade.EquipRequireGold, vipInfo.tblVipInfo?.GemSocketAttachRequireGoldRatio);

    /// <summary>The chance of an enchant without a scroll, of both kinds of success together; it may be more than 1.</summary>
    public float GetEnchantChance(ItemEnchantCost? next) => next is null ? 0 : next.SuccessProb + next.BigSuccessProb + vipInfo.EnchantSuccessRateAddValue;

    /// <summary>How much of a material lies in the bag.</summary>
    public long CountMaterial(ContentsUseLink? material)
    {
        var count = 0L;
        foreach (var stack in consume_inventory)
            if (material?.Contains(stack.item_id) == true) count += stack.count;
        return count;
    }

    /// <summary>The pieces in the bag that can be used up as a material: nobody locked, enchanted or set them, and none waits for a choice.</summary>
    public IEnumerable<t_equip_item> SparePieces(ContentsUseLink material) => inventory.Where(piece =>
        material.Contains(piece.item_id) && piece is { is_lock: false, enchant_level: 0 } && piece.GetEquipedGemCount() == 0
        && !equipmentOptionChangeInfoList.Exists(offer => offer.item_uid == piece.item_uid));
}
