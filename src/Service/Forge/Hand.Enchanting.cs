/*
 * Raises or lowers the enchant level of a piece for a price, and keeps account of its attempts.
 * Enchant adds one to enchant_count whatever the outcome and refuses at the limit; ResetAttempts
 * lowers that count for bonus cash and counts its own uses; RestoreResets sets this second count
 * to 0 for a scroll. The outcome and its effect on the level come from EnchantOdds.
 */
using OutGame;
using TBL.ItemTable;

namespace Service;

// Enchanting, and giving a piece its attempts back.
internal sealed partial class Hand
{
    /// <summary>The die falls when everything is paid.</summary>
    /// <param name="scroll">What makes it likelier, or 0.</param>
    public (eItemEnchantResultType Result, short Levels) Enchant(ItemUid uid, List<ItemUIDInfo> stones, ItemUid scroll)
    {
        var piece = Equipment(uid);
        var limits = Need(piece.tblItemEnchantGroup?.tblItemEnchantInfo);
        // At the top level the cost is replaced by null, so Need refuses before anything is used
        // up.
        var next = Need(piece.enchant_level < limits.MaxEnchantLv ? piece.tblItemEnchantCost : null, eSERVER_ERROR.ITEM_ENCHANT_MAX);
        Need(piece.enchant_count < limits.MaxEnchantTryCount, eSERVER_ERROR.ITEM_ENCHANT_TRY_COUNT_MAX);
        var material = Need(ContentsUseLink.Map_.GetValueOrDefault(next.RequireContentsUseLinkID));
        Use(stones, next.RequireItemQuantity, item => material.Contains(item.ID));
        Pay(eCostType.Gold, PriceNow(eCostValueDiscountContentsType.ItemEnchantCost, Tables.GetEnchantGold(next)));
        // The sources of luck simply add up. The scroll is taken before the draw, so a failure
        // uses it up as well.
        var luck = Tables.vipInfo.EnchantSuccessRateAddValue + EnchantProbUpItem.GetLuck(deed.Now)
            + (scroll == 0 ? 0 : Need(EnchantProbUpItem.Map_.GetValueOrDefault(Take(scroll, 1).ID)).EnchantSuccessProb);
        var result = EnchantOdds.Judge(next, luck, deed.Random.NextSingle());
        var levels = EnchantOdds.LevelsOf(result, limits, piece.enchant_level, deed.Random);
        piece.enchant_count++;
        // LevelsOf has already cut the change to what fits: at level 1, a drop of 3 arrives here
        // as -1.
        piece.enchant_level += levels;
        Advance(eQuestObjectiveTargetType.ItemEnchant, piece.item_id);
        return (result, levels);
    }

    /// <summary>Gives a piece some of its attempts back, as often as its row allows.</summary>
    public void ResetAttempts(ItemUid uid, short count)
    {
        var piece = Equipment(uid, eSERVER_ERROR.ITEM_ENCHANT_COUNT_RESET_FAILURE_1_1);
        // From 1 to all of the used attempts can come back. The price grows with count, but the
        // call spends just one reset.
        Need(count > 0 && count <= piece.enchant_count && piece.enchant_try_max_count_reset_count < piece.GetEnchantResetCount(), eSERVER_ERROR.ITEM_ENCHANT_COUNT_RESET_FAILURE_3_1);
        Pay(eCostType.BonusCash, count * PriceNow(eCostValueDiscountContentsType.ItemEnchantCountResetCost, Need(piece.tblItemEnchantGroup).RequireCountDownBonusCash));
        piece.enchant_count -= count;
        piece.enchant_try_max_count_reset_count++;
    }

    /// <summary>Lets a piece that has used all resets be reset again.</summary>
    public void RestoreResets(ItemUid uid, ItemUid scroll)
    {
        var piece = Equipment(uid, eSERVER_ERROR.ITEM_ENCHANT_TRY_MAX_COUNT_LIMIT_RESORE_FAILURE_1_1);
        Need(piece.enchant_try_max_count_reset_count > 0, eSERVER_ERROR.ITEM_ENCHANT_TRY_MAX_COUNT_LIMIT_RESORE_FAILURE_2_4);
        Need(Take(scroll, 1).ItemUseType == eItemUseType.EquipEnchantLimitResoreScroll);
        piece.enchant_try_max_count_reset_count = 0;
    }
}
