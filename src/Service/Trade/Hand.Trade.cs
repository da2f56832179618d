/*
 * Moves goods and money between a character and the market. The three Offer methods check the
 * goods, take them out of the bag and leave price, number of sales and dates to the common Offer.
 * A listing then ends in one of three ways: CancelSale while it is on sale, ReturnUnsold after it
 * expires, or Buy followed by the seller's FetchPrice. Receive puts goods into a bag for buyers
 * and returning sellers alike, and OwnListing guards what only the seller may do. Need stands
 * before each step with the code for its refusal.
 */
using DB.game;
using DB.trade;
using TBL.Trade;
using TBL.VIP;

namespace Service;

// The market: goods lie in the bag or there, never in both.
internal sealed partial class Hand
{
    /// <summary>What is on sale at once must not seem to wait where a client's clock is behind.</summary>
    private static readonly TimeSpan s_clocksDiffer = TimeSpan.FromSeconds(5);

    private static BasicInfo MarketRules => Need(BasicInfo.Array_.FirstOrDefault());

    /// <summary>
    /// The row for the player's VIP level, which sets both how many listings he may have and what
    /// share the market keeps. A level without a row is refused.
    /// </summary>
    private VIPInfo Patronage => Need(VIPInfo.Map_.GetValueOrDefault(Tables.vipInfo.level), eSERVER_ERROR.TRADE_REWARD_INVALID_VIP_LEVEL);

    public Listing OfferEquipment(ItemUid uid, int cost)
    {
        var piece = Need(Tables.inventory.Find(piece => piece.item_uid == uid), eSERVER_ERROR.TRADE_REGIST_CONSUME_NO_ITEM_UID);
        Need(piece.IsTradeable(), eSERVER_ERROR.TRADE_REGIST_NO_TRADABLE_ITEM);
        Need(!piece.is_lock, eSERVER_ERROR.TRADE_REGIST_LOCK_EQUIP_ITEM);
        Need(!piece.HaveUnableTradeGem(), eSERVER_ERROR.TRADE_REGIST_GEM_EQUIP_ITEM);
        // A piece with an option change still open must stay, because that entry refers to it by
        // its uid.
        Need(!Tables.equipmentOptionChangeInfoList.Exists(offer => offer.item_uid == uid), eSERVER_ERROR.TRADE_REGIST_EQUIP_ITEM_OPTION);
        Tables.inventory.Remove(piece);
        var listing = Listing.Create();
        listing.equipment.Add(piece.CopyTable()!);
        return Offer(listing, eTradeType.Equipment, cost);
    }

    public Listing OfferItems(ItemUid uid, int count, int cost)
    {
        var stack = Need(Tables.consume_inventory.Find(stack => stack.item_uid == uid), eSERVER_ERROR.TRADE_REGIST_CONSUME_NO_ITEM_UID);
        Need(stack.IsTradeable(), eSERVER_ERROR.TRADE_REGIST_NO_TRADABLE_ITEM);
        var listing = Listing.Create();
        // Copied before Take changes the stack. The copy then gets the offered count: of 30 with
        // 10 offered, the listing holds 10 and the bag keeps 20.
        listing.items.Add(stack.CopyTable()!);
        listing.items[0].count = count;
        Take(uid, count, eSERVER_ERROR.TRADE_REGIST_CONSUME_EXCEED_ITEM_COUNT);
        return Offer(listing, eTradeType.Consume, cost);
    }

    public Listing OfferGuardian(GuardianUid uid, int cost)
    {
        var guardian = Need(Tables.guardianList.Find(guardian => guardian.guardian_uid == uid), eSERVER_ERROR.TRADE_REGIST_NO_GUARDIAN_ID);
        Need(guardian.tradeable, eSERVER_ERROR.TRADE_REGIST_NO_TRADABLE_GUARDIAN);
        Need(uid != Tables.guardianInfo.equip_guardian_uid, eSERVER_ERROR.TRADE_REGIST_EQUIP_GUARDIAN);
        // Also who is back, but has not told yet what he found.
        Need(guardian.exploration_id == 0 || guardian.exploration_reward, eSERVER_ERROR.TRADE_REGIST_EXPLORATION_GUARDIAN);
        Need(!guardian.is_lock, eSERVER_ERROR.TRADE_REGIST_LOCK_GUARDIAN);
        Tables.guardianList.Remove(guardian);
        var listing = Listing.Create();
        listing.guardians.Add(guardian.CopyTable()!);
        return Offer(listing, eTradeType.Guardian, cost);
    }

    /// <param name="cost">What the buyer was shown.</param>
    public Listing Buy(TradeUid uid, eTradeType type, int cost)
    {
        var listing = Need(deed.Service.Market.Touch(deed, uid), eSERVER_ERROR.TRADE_BUY_NOT_SALE);
        var terms = listing.terms;
        Need(terms.type == type, eSERVER_ERROR.TRADE_BUY_NOT_SALE);
        Need(listing.Seller != Uid, eSERVER_ERROR.TRADE_BUY_SELF);
        // The order of these checks picks the code: sold first, then not yet begun, and what still
        // fails IsOnSale is told as expired.
        Need(terms.status != eTradeStatus.SoldOut, eSERVER_ERROR.TRADE_BUY_SOLD_OUT);
        Need(terms.sale_date <= deed.Now, eSERVER_ERROR.TRADE_BUY_NOT_SALE_READY);
        Need(listing.IsOnSale(deed.Now), eSERVER_ERROR.TRADE_BUY_NOT_SALE_EXPIRE);
        // The price must be exactly the one shown, so that nobody pays a sum he has not seen.
        Need(terms.cost == cost, eSERVER_ERROR.TRADE_BUY_NOT_SALE);
        Pay(MarketRules.BuyCostType, cost);
        Receive(listing, eSERVER_ERROR.TRADE_BUY_INVENTORY_FULL);
        // The seller gets nothing yet. The listing is closed in the buyer's name, and the price
        // waits for FetchPrice.
        deed.Service.Market.Close(deed, listing, character);
        return listing;
    }

    /// <summary>Takes the money for what was sold, less the market's share.</summary>
    public void FetchPrice(TradeUid uid, eTradeType type)
    {
        var listing = OwnListing(uid, type);
        Need(listing.terms.status == eTradeStatus.SoldOut, eSERVER_ERROR.TRADE_REWARD_COST_NOT_SOLD_OUT);
        // In single precision, as clients show it.
        var share = (int)MathF.Floor(Patronage.TradeCommisionRatio * listing.terms.cost);
        // The share was rounded down, in the seller's favour: at a ratio of 0.05 and a cost of 999
        // it is 49, and he gets 950.
        var (currency, price) = (MarketRules.BuyCostType, listing.terms.cost - share);
        Need(CanHold(currency, price), eSERVER_ERROR.TRADE_REWARD_COST_OVERFLOW);
        // No mission counts it as earned: two friends could sell each other the same hat all day.
        Give(currency, price);
        // Once the listing is gone, OwnListing no longer finds it, so the price cannot be fetched
        // twice.
        deed.Service.Market.Remove(deed, listing);
    }

    public void CancelSale(TradeUid uid, eTradeType type)
    {
        var listing = OwnListing(uid, type);
        Need(listing.terms.status != eTradeStatus.SoldOut, eSERVER_ERROR.TRADE_BUY_SOLD_OUT);
        Need(listing.terms.sale_date <= deed.Now, eSERVER_ERROR.TRADE_CANCEL_NOT_SALE_DATE);
        // An expired listing goes back through ReturnUnsold instead.
        Need(listing.IsOnSale(deed.Now), eSERVER_ERROR.TRADE_CANCEL_EXPIRED);
        TakeBack(listing, eSERVER_ERROR.TRADE_CANCEL_INVENTORY_FULL);
    }

    /// <summary>Takes back what nobody bought in time.</summary>
    public void ReturnUnsold(TradeUid uid, eTradeType type)
    {
        var listing = OwnListing(uid, type);
        Need(listing.terms.status != eTradeStatus.SoldOut, eSERVER_ERROR.TRADE_BUY_SOLD_OUT);
        // IsOnSale ends at this very moment, so at any time an unsold listing is either still on
        // sale or ready to be returned, without a gap or an overlap.
        Need(listing.terms.sale_expire_date <= deed.Now, eSERVER_ERROR.TRADE_RETURN_NOT_EXPIRE_DATE);
        TakeBack(listing, eSERVER_ERROR.TRADE_RETURN_INVENTORY_FULL);
    }

    private Listing Offer(Listing listing, eTradeType type, int cost)
    {
        var (rules, market) = (MarketRules, deed.Service.Market);
        // Both limits are allowed. For a stack the cost is that of the whole, not of one.
        Need(cost >= rules.MinimumSum && cost <= rules.MaximumAmount, eSERVER_ERROR.TRADE_REGIST_INVALID_COST_VALUE);
        // Counted before this listing is added: with a limit of 5, a fifth is accepted and a sixth
        // refused.
        Need(market.Of(Uid).Count < Patronage.SellRegistrations, eSERVER_ERROR.TRADE_OVERFLOW_REGIST_COUNT);
        var terms = listing.terms;
        (terms.trade_uid, terms.type, terms.cost) = (deed.NewId(), type, cost);
        (terms.seller_account_uid, terms.seller_character_uid, terms.seller_name) = (Account, Uid, character.Name);
        // With a wait of 60 seconds the sale begins after 55; with none it began 5 seconds ago and
        // is open at once.
        terms.sale_date = deed.Now.AddSeconds(rules.SellWaitTimeSecond) - s_clocksDiffer;
        // Counted from the shifted start, so the sale keeps its full length.
        terms.sale_expire_date = terms.sale_date.AddSeconds(rules.SellLimitTimeSecond);
        // Comes last, since the listing's uid, seller and kind are all read from the terms filled
        // in above.
        market.Add(deed, listing);
        return listing;
    }

    private Listing OwnListing(TradeUid uid, eTradeType type)
    {
        var listing = Need(deed.Service.Market.Touch(deed, uid), eSERVER_ERROR.TRADE_RETURN_EXPIRE_NOT_REGISTERED);
        Need(listing.Seller == Uid, eSERVER_ERROR.TRADE_RETURN_EXPIRE_NOT_REGISTERED_SELF);
        Need(listing.terms.type == type, eSERVER_ERROR.TRADE_RETURN_EXPIRE_INVALID_TYPE);
        return listing;
    }

    /// <summary>
    /// Receive comes first, so that a full bag refuses before the listing is removed.
    /// </summary>
    private void TakeBack(Listing listing, eSERVER_ERROR otherwise)
    {
        Receive(listing, otherwise);
        deed.Service.Market.Remove(deed, listing);
    }

    private void Receive(Listing listing, eSERVER_ERROR otherwise)
    {
        // A listing holds one kind of goods, so two of these loops find nothing. The caller's code
        // tells a full bag apart for buying, cancelling and returning.
        foreach (var piece in listing.equipment)
        {
            Need(Room > 0, otherwise);
            Tables.inventory.Add(piece.CopyTable()!);
            ItemBook.Note(piece.item_id);
        }
        foreach (var stack in listing.items)
        {
            Need(HasRoomFor(stack.item_id, stack.count), otherwise);
            GiveBack(stack.item_id, stack.count);
        }
        foreach (var guardian in listing.guardians)
        {
            Need(HasRoomForGuardians(1), otherwise);
            Tables.guardianList.Add(guardian.CopyTable()!);
        }
    }
}
