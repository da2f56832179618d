/*
 * Makes items by recipe and takes equipment apart. Make checks class and level and uses up the
 * materials, then either pays and calls Finish, or goes through Remake, which turns one piece into
 * another and sets its enchant level from the old one's. TakeApart removes a piece from the bag,
 * returns what was put into it and draws what else it yields. Bartering and the feeding of options
 * rely on TakeFromBag as well, so its checks hold for them too.
 */
using DB.game;
using OutGame;
using TBL.ItemExtract;
using TBL.ItemMake;
using TBL.ItemTable;

namespace Service;

// Making things, and taking them apart.
internal sealed partial class Hand
{
    /// <summary>
    /// The range of the draws: probabilities count in ten-thousandths, so 2500 is a quarter.
    /// </summary>
    private const int Certain = 10_000;

    /// <param name="piece">The equipment that the recipe turns into something better, or 0.</param>
    /// <param name="paper">What saves material, or 0.</param>
    public RewardInfo Make(int recipe, ItemUid piece, int condition, ItemUid paper)
    {
        var row = Need(MakeInfo.Map_.GetValueOrDefault(recipe), eSERVER_ERROR.ITEM_MAKE_FAILURE_1_1);
        var made = EquipItem.Map_.GetValueOrDefault(row.CompleteItemID);
        Need(made is null || made.EquipClassType == eCharacterClassType.None || made.EquipClassType == Tables.class_type, eSERVER_ERROR.INVALID_EQUIP_CLASS_TYPE);
        Need(Tables.character.level >= row.RequireLevel, eSERVER_ERROR.NEED_LEVEL_UP);
        UseMaterials(row, paper);
        // Remake takes its price from the condition that the piece meets, not from row.CostValue,
        // and so pays for itself.
        if (row.MaterialEquipContentsUseLinkID > 0) return Remake(row, Need(made), piece, condition);
        Pay(row.CostType, PriceNow(eCostValueDiscountContentsType.ItemMakeCost, Tables.GetMakeCost(row.CostValue)));
        return Finish(row, out _);
    }

    /// <summary>What was put into the piece comes back, and so does a part of what it is made of.</summary>
    /// <returns>Only the latter: the client knows the rest.</returns>
    public RewardInfo TakeApart(ItemUid uid)
    {
        var piece = TakeFromBag(uid);
        foreach (var (item, count) in ReturnsOf(piece)) GiveBack(item, count);
        var reward = Reward(eRewardReasonType.None);
        // Without a row for extracting, the piece is gone all the same and nothing is added to the
        // reward.
        if (ItemExtract.FindExtract(piece) is not { } row) return reward.Shown;
        reward.AddItem(row.DefaultOutcomeItem, row.Quantity);
        // Each outcome is drawn on its own, so several or none may come. A MaxQuantity of 3 gives
        // from 1 to 3.
        for (var i = 0; i < row.OutcomeItem.Length; i++)
            if (row.MaxQuantity[i] > 0 && deed.Random.Next(Certain) < row.Probability[i]) reward.AddItem(row.OutcomeItem[i], deed.Random.Next(1, row.MaxQuantity[i] + 1));
        return reward.Shown;
    }

    /// <summary>Uses up so much of a material.</summary>
    public void Use(ContentsUseLink material, int count) => Use(stack => material.Contains(stack.item_id), count);

    /// <summary>Takes a piece that nobody wears and nobody has locked, and that waits for no choice.</summary>
    private t_equip_item TakeFromBag(ItemUid uid)
    {
        // Searches the bag alone, so a worn piece is not found and is refused.
        var piece = Need(Tables.inventory.Find(piece => piece.item_uid == uid), eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
        NeedFree(piece);
        Tables.inventory.Remove(piece);
        return piece;
    }

    private void NeedFree(t_equip_item piece)
    {
        Need(!piece.is_lock, eSERVER_ERROR.ITEM_EXTRACT_EQUIP_LOCK);
        // While an offer of new options waits, the piece has to stay, because SettleOptions looks
        // it up to apply them.
        Need(!Tables.equipmentOptionChangeInfoList.Exists(offer => offer.item_uid == piece.item_uid));
    }

    private void UseMaterials(MakeInfo row, ItemUid paper)
    {
        Need(paper == 0 || row.isPaperUse);
        // The share of material still needed: a ratio of 0.2 leaves 0.8, and no paper leaves 1. It
        // counts only for materials that isPaperApply marks.
        var left = paper == 0 ? 1 : 1 - Need(MakePaper.Map_.GetValueOrDefault(Take(paper, 1).ID)).MaterialReduceRatio;
        for (var i = 0; i < row.MaterialContentsUseLinkID.Length; i++)
            if (row.MaterialContentsUseLinkID[i] is > 0 and var id)
                Use(Need(ContentsUseLink.Map_.GetValueOrDefault(id)), MakePaper.Reduce(row.Count[i], row.isPaperApply.ElementAtOrDefault(i) ? left : 1));
    }

    /// <summary>Makes a piece of another one, which hands on its enchants; a worn one is replaced where it is worn.</summary>
    private RewardInfo Remake(MakeInfo row, EquipItem made, ItemUid uid, int condition)
    {
        var material = Equipment(uid, eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
        Need(ContentsUseLink.Map_.GetValueOrDefault(row.MaterialEquipContentsUseLinkID)?.Contains(material.item_id) == true);
        NeedFree(material);
        var conditions = Need(MakeEnchantCondition.Map_.GetValueOrDefault(row.MakeEnchantConditionID));
        // The client names the condition, but it holds only if its input level is exactly the
        // level of the piece.
        Need(condition >= 0 && condition < conditions.InputEnchantValue.Length && conditions.InputEnchantValue[condition] == material.enchant_level);
        Pay(row.CostType, PriceNow(eCostValueDiscountContentsType.ItemMakeCost, Tables.GetMakeCost(conditions.CostValue[condition])));
        // Remove tells whether the piece was worn. If so, the new one takes its place at once and
        // has to fit the same slot and the character's level; for a piece from the bag neither is
        // asked.
        var wasWorn = Tables.equipment.Remove(material);
        Need(!wasWorn || made.EquipSlot == material.GetEquipSlot() && made.RequireLv <= Tables.character.level);
        Tables.inventory.Remove(material);
        foreach (var gem in material.Gems) GiveBack(gem, 1);
        var reward = Finish(row, out var item, wasWorn);
        if (item is not t_equip_item piece) return reward;
        piece.enchant_level = conditions.OutputEnchantValue[condition];
        // Finish listed the piece before its enchant level was set, so the entry is made anew.
        reward.items = [piece.Sent()];
        if (!wasWorn) return reward;
        Tables.inventory.Remove(piece);
        Tables.equipment.Add(piece);
        return reward;
    }

    private RewardInfo Finish(MakeInfo row, out t_item? made, bool isWorn = false)
    {
        var reward = new RewardInfo();
        made = Need(Give(row.CompleteItemID, row.CompleteItemCount, isWorn));
        if (made is t_equip_item piece) reward.items.Add(piece.Sent());
        else if (made is t_consume_item stack) reward.consumeItems.Add(stack.Sent());
        Advance(eQuestObjectiveTargetType.ItemMake, row.CompleteItemID);
        return reward;
    }

    /// <summary>
    /// ToDictionary throws when an id comes twice, so this relies on ReturnExtractCalculate listing
    /// each item once.
    /// </summary>
    private static Dictionary<int, int> ReturnsOf(t_equip_item piece)
    {
        List<(Item Item, int Count)> returned = [];
        CalculateItemExtractResult.ReturnExtractCalculate(piece, ref returned);
        return returned.ToDictionary(static entry => entry.Item.ID, static entry => entry.Count);
    }
}
