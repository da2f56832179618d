/*
 * Answers the client's requests to sell from a stack, merge stacks, enlarge the bag and change a
 * name with an item. Each runs as one deed through _player.Do, where Need ends the deed with an
 * error code when a condition fails. Hand does the taking, paying and earning.
 */
using OutGame;
using TBL.PlayerTable;

namespace Service;

// The bag and what lies in it in stacks.
internal sealed partial class FieldSession
{
    public override void ConsumableItemSell(ItemUid item_uid, int sell_count, Delegate_ConsumableItemSell__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var item = deed.Mine.Take(item_uid, sell_count, eSERVER_ERROR.CONSUMABLE_ITEM_SHORTAGE);
            Need(item.IsSell, eSERVER_ERROR.CONSUMABLE_ITEM_NO_SELL_TYPE);
            // Widened to long before multiplying: 3,000,000 gold times 1,000 pieces would overflow
            // an int. Earn refuses what the purse cannot hold, where Give alone would cut it off.
            deed.Mine.Earn(eCostType.Gold, (long)item.SellCostGold * sell_count, eSERVER_ERROR.ITEM_SELL_OVERFLOW_COST);
        }, return_action__.Invoke);

    /// <summary>
    /// Stacks of 30 and 40 with a size of 50 become 50 and 20; a second request finds only one
    /// part-filled stack and is refused.
    /// </summary>
    public override void ArrangeConsumeInventory(Delegate_ArrangeConsumeInventory__out__ return_action__, Current current__) =>
        _player.Do(deed => Need(deed.Mine.MergeStacks(), eSERVER_ERROR.NO_MORE_ARRANGE_INVENTORY), return_action__.Invoke);

    /// <param name="buyAddCount">How often the bag is enlarged then, all in all; so a second press changes nothing.</param>
    public override void BuyExpansionInventory(byte buyAddCount, Delegate_BuyExpansionInventory__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var character = deed.Mine.Tables.character;
            var bought = character.inventory_expansion_count;
            Need(buyAddCount > bought, eSERVER_ERROR.FAILURE_IGNORE);
            Need(buyAddCount < InventoryExpand.Array_.Length, eSERVER_ERROR.NO_MORE_ITEM_SLOT);
            // From 2 to 4 enlargements the range is 3..5, which sums rows 3 and 4. Row 0 is never
            // charged, and the check above keeps the end within the array.
            var price = InventoryExpand.Array_[(bought + 1)..(buyAddCount + 1)].Sum(static step => step.UseCostValue);
            deed.Mine.Pay(InventoryExpand.Array_[buyAddCount].UseCostType, deed.Mine.PriceNow(eCostValueDiscountContentsType.ItemInventoryExpandCost, price));
            character.inventory_expansion_count = buyAddCount;
        }, return_action__.Invoke);

    public override void UseItemChangeNickName(ItemUIDInfo info, string afterName, Delegate_UseItemChangeNickName__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            Need(deed.Mine.Take(info.item_uid, 1, eSERVER_ERROR.FAILURE).ItemUseType == eItemUseType.RequestChangeNickname);
            // Judged and stored with the same trimming, so the name kept is the one that was
            // checked.
            var judgement = NewName.Judge(afterName.Trim(), Service.Accounts, Me);
            Need(judgement == eSERVER_ERROR.SUCCESS, judgement);
            Service.Accounts.Name(deed, Me, afterName.Trim());
            deed.Mine.ShowInGuild(eGuildUpdateType.MemberLevelUp);
            deed.Then(() => Friendships.TellNews(Service, Me));
        }, return_action__.Invoke);
}
