/*
 * Handles the shop's requests: buying an offer, collecting a subscription's daily share, claiming
 * VIP level rewards and instant purchases. Each runs as a deed of the player, checks its
 * conditions with Need, each with the code for its refusal, and only then changes the player's
 * tables. ItemShopBuyItem leaves counting, paying and delivering to Purchase.
 */
using TBL.RewardTable;
using TBL.Shop;
using TBL.VIP;

namespace Service;

internal sealed partial class FieldSession
{
    private const int MostPieces = 30;

    public override void ItemShopBuyItem(eCashShopCategoryType category, int shopIndex, int wantBuyCount, Delegate_ItemShopBuyItem__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var offer = Need(ShopOffer.Find(category, shopIndex));
            // An offer without IsMultiPurchase sells exactly one piece at a time, the others from
            // 1 to 30.
            Need(!offer.IsWithdrawn && wantBuyCount > 0 && wantBuyCount <= (offer.IsMultiPurchase ? MostPieces : 1));
            // An eventId of 0 means the offer belongs to no event. Otherwise a season with the
            // same type and id must be running now.
            Need(offer.eventId == 0 || Array.Exists(EventSeason.At(deed.Now), season => season.Row.EventTypeID == offer.eventTypeId && season.Row.RefEventID == offer.eventId),
                eSERVER_ERROR.EVENT_NOT_EVENT_PERIOD);
            deed.Once((category, shopIndex, wantBuyCount));
            return new Purchase(deed.Mine, offer, wantBuyCount);
        }, (code, purchase) => return_action__(code, purchase?.Reward!, purchase?.Guardians!));

    /// <summary>Today's share of a subscription. What finds no room in the bag comes by mail.</summary>
    public override void RequestMonthlyAmountItem(int shopIndex, Delegate_RequestMonthlyAmountItem__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var today = deed.Now.Date;
            var held = Need(deed.Mine.Tables.monthly_amount_list.Find(held => held.monthly_amount_shop_id == shopIndex), eSERVER_ERROR.SHOP_MONTHLY_AMOUNT_EXPIRE_DATE);
            Need(!held.IsExpired(today), eSERVER_ERROR.SHOP_MONTHLY_AMOUNT_EXPIRE_DATE);
            // Only the calendar day is compared, so a share taken at 23:59 allows the next at
            // 00:00. Subscribe sets the date to DateTime.MinValue, which makes the first share due
            // on the day of purchase.
            Need(held.last_provide_date.Date != today, eSERVER_ERROR.SHOP_ALREADY_PROVIDE_MONTHLY_AMOUNT_ITEM);
            held.last_provide_date = today;
            var reward = deed.Mine.Reward(eRewardReasonType.MonthlyAmountShop);
            foreach (var part in held.tblMonthlyAmountShop!.shopRewards.Parts()) reward.AddPaid(part);
        }, return_action__.Invoke);

    /// <summary>The levels pay once each, one after the other.</summary>
    public override void VIPLevelReward(byte vipLevel, Delegate_VIPLevelReward__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var (vip, row) = (deed.Mine.Tables.vipInfo, Need(VIPInfo.Map_.GetValueOrDefault(vipLevel), eSERVER_ERROR.VIP_REWARD_INVALID_VIP_LEVEL));
            Need(vipLevel <= vip.level, eSERVER_ERROR.VIP_REWARD_INVALID_VIP_LEVEL);
            Need(vip.point >= row.Payment, eSERVER_ERROR.VIP_REWARD_NEED_MORE_POINT);
            // reward_count is the one level that can be claimed next. If it is 3, level 2 is
            // refused as already received, level 4 as out of order, and level 3 pays and moves it
            // to 4. This check comes first so that each case gets its own code.
            Need(vipLevel >= vip.reward_count, eSERVER_ERROR.VIP_REWARD_ALREADY_RECEIPTED);
            Need(vipLevel == vip.reward_count, eSERVER_ERROR.VIP_REWARD_ORDER_PREVIOUS_REWARD);
            vip.reward_count++;
            var reward = deed.Mine.GiveFixed(eRewardReasonType.VIPAttainReward, [row.VIPAttainReward], eSERVER_ERROR.VIP_REWARD_OVERFLOW_COST);
            deed.Then(() => Client!.OnDropReward(0, SceneId, reward));
        }, return_action__.Invoke);

    /// <summary>Some things are sold in packs of one size only, whatever number is asked for.</summary>
    public override void ShopInstantPurchase(int instantPurchaseID, short quantity, Delegate_ShopInstantPurchase__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var goods = Need(InstantPurchase.Map_.GetValueOrDefault(instantPurchaseID));
            // Fixed goods ignore the number asked for. For others, goods.Quantity is the upper
            // limit, and at least one may be bought even when it is 0.
            var count = goods.QuantityType == ePurchaseQuantityType.Fixed ? goods.Quantity : quantity;
            Need(count > 0 && count <= Math.Max(goods.Quantity, (short)1));
            deed.Once((instantPurchaseID, quantity));
            // The price is widened to long before it is multiplied, so a large count cannot
            // overflow an int.
            deed.Mine.Pay(goods.CostType, (long)goods.CostValue * count);
            Need(deed.Mine.Give(goods.GoodsItemID, count));
        }, return_action__.Invoke);
}
