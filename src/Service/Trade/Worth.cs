using DB.game;
using TBL.ItemEnchant;
using TBL.ItemTable;
using TBL.Trade;

namespace Service;

/// <summary>What things are worth to people who know the market.</summary>
internal static class Worth
{
    private const int GoldOfAPearl = 100;

    /// <summary>The shop pays a third of what making something costs.</summary>
    private const int OfShopPrice = 3;

    /// <summary>Of what a piece costs, for each of its options.</summary>
    private const float Option = 0.3f;

    private const float UncommonGuardian = 4000, NextGrade = 3, GuardianLevel = 0.05f, GuardianTrick = 0.15f;

    /// <summary>In the currency of the market; 0 for what the town does not care for.</summary>
    public static float Of(Listing listing)
    {
        var gold = listing.equipment.Sum(Of) + listing.items.Sum(static stack => Of(stack.item_id) * stack.count) + listing.guardians.Sum(Of);
        return BasicInfo.Array_[0].BuyCostType == eCostType.Gold ? gold : gold / GoldOfAPearl;
    }

    /// <summary>In gold.</summary>
    public static float Of(ItemId id) => (Item.Map_.GetValueOrDefault(id)?.SellCostGold ?? 0) * OfShopPrice;

    private static float Of(t_equip_item piece)
    {
        var options = piece.option_open_value_id.Count(static option => option > 0);
        return Of(piece.item_id) * (1 + Option * options) + piece.Gems.Sum(static gem => Of(gem)) + Enumerable.Range(1, piece.enchant_level).Sum(level => OfEnchant(piece, level));
    }

    /// <summary>What it takes on the average to reach a level.</summary>
    private static float OfEnchant(t_equip_item piece, int level)
    {
        if (piece.tblItemEnchantGroup is not { } group || ItemEnchantCost.FindLevel(group.EnchantCostGroupID, level) is not { } cost) return 0;
        return (cost.RequireGold + Of(cost.RequireItemID) * cost.RequireItemQuantity) / Math.Max(0.05f, cost.SuccessProb + cost.BigSuccessProb);
    }

    private static float Of(t_guardian guardian) =>
        UncommonGuardian * MathF.Pow(NextGrade, (int)guardian.grade - (int)eGuardianGradeType.UnCommon) * (1 + GuardianLevel * (guardian.level - 1) + GuardianTrick * guardian.EnchantLevel);
}
