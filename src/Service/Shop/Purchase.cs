/*
 * Carries out a whole purchase in its constructor: Count checks and records the limit, the price
 * is paid, Deliver hands out the goods by the type of the offer's row, and stamps and VIP points
 * follow. It works on the Hand of a running deed and refuses through Deed.Need or a Refusal.
 * Afterwards the object only serves to read Reward and Guardians, which the delivery has filled.
 */
using DB.game;
using DB.game.pc.shared;
using OutGame;
using TBL.RewardTable;
using TBL.Shop;

namespace Service;

/// <summary>A purchase in the shop: counted, paid and delivered, or nothing of it.</summary>
internal sealed class Purchase
{
    // A code is also the number of the message that explains it.
    private const eSERVER_ERROR StillRuns = (eSERVER_ERROR)15000015;

    private readonly Hand _hand;
    private readonly ShopOffer _offer;
    private readonly int _pieces;
    /// <summary>
    /// Collects what Give and Draw hand out directly; goods sent by mail do not pass through it.
    /// </summary>
    private readonly Rewards _reward;

    public Purchase(Hand hand, ShopOffer offer, int pieces)
    {
        (_hand, _offer, _pieces, _reward) = (hand, offer, pieces, hand.Reward(eRewardReasonType.ShopPackage));
        Count();
        hand.Pay(offer.useCostType, (long)offer.costValue * pieces);
        Deliver();
        // Only a CostShop offer that gives Cash counts as a charge for the events, with the amount
        // of all pieces together.
        if (offer.row is CostShop { GetCostType: eCostType.Cash } pearls) hand.Events.Charge(pearls.GetCostValue * pieces);
        hand.GiveStamps(offer.mileage * pieces);
        hand.GiveVipPoints(BillingInfo.GetVipPoint(offer.shopCategory, offer.shopId) * pieces);
    }

    /// <summary>What was drawn or given, for the client to show.</summary>
    public RewardInfo Reward => _reward.Shown;

    public ShopGuardianGachaInfo Guardians { get; } = new() { GuardianUIDList = [] };

    private void Count()
    {
        var (limit, category, id, now) = (_offer.purchaseLimitType, _offer.shopCategory, _offer.shopId, _hand.Deed.Now);
        if (limit == eShopPurchaseLimitType.None) return;
        // The new pieces are added before the check: with a limit of 5 and 4 bought, one more
        // makes 5 and passes, two make 6 and are refused. The total is written over the row
        // together with the date, not added to what stands there.
        var count = PurchaseLimits.Count(_hand.Tables, _hand.Shared, limit, category, id, now) + _pieces;
        Deed.Need(count <= _offer.limitQuantity, limit.RefusalOf());
        // Limits of the account live in the shared tables, the others in those of the character,
        // so each has its own kind of row.
        if (limit.IsOfAccount())
        {
            var held = _hand.Shared.purchase_limit;
            var row = held.Find(row => row.category == category && row.shop_id == id);
            if (row == null) held.Add(row = new t_purchase_limit { account_uid = _hand.Account, category = category, shop_id = id });
            (row.count, row.update_date) = (count, now);
        }
        else
        {
            var held = _hand.Tables.purchase_limit;
            var row = held.Find(row => row.category == category && row.shop_id == id);
            if (row == null) held.Add(row = new t_purchase_limit_character { category = category, shop_id = id });
            (row.count, row.update_date) = (count, now);
        }
    }

    private void Deliver()
    {
        // What fits the class was worked out for whoever bought it before.
        _offer.row?.ClearRewardInfos();
        // Whatever is none of these three types, including an offer without a row, is delivered by
        // its reward info.
        switch (_offer.row)
        {
            case GachaShop basket:
                for (var i = 0; i < _pieces; i++) Draw(basket);
                break;
            case MonthlyAmountShop package: Subscribe(package); break;
            case EventLevelUpPackage package: _hand.Tables.event_level_up.Add(new t_event_level_up_package { default_level_up_package_id = package.RefEventID }); break;
            default: Give(); break;
        }
    }

    private void Give()
    {
        var contents = Deed.Need(_offer.rewardInfo).Parts().ToArray();
        if (_offer.IsMailSend)
        {
            // One mail carries all pieces, with the counts multiplied: 3 pieces of a part of 5
            // arrive as 15. Room for guardians is not checked on this path.
            _hand.Send(eMailType.ShopInAppBuy, contents.Select(part => part with { Count = part.Count * _pieces }));
            return;
        }
        // Room is needed for the guardians of all pieces together, so it is checked before the
        // first part is given.
        Deed.Need(_hand.HasRoomForGuardians(contents.Count(static part => part.Kind == RewardKind.Guardian) * _pieces), eSERVER_ERROR.MAIL_REWARD_GUARDIAN_INVENTORY_FULL);
        for (var i = 0; i < _pieces; i++)
            foreach (var part in contents) _reward.AddPaid(part);
    }

    private void Draw(GachaShop basket)
    {
        var random = _hand.Deed.Random;
        for (var i = 0; i < basket.GeneralGachaCount; i++)
        {
            // Things are drawn independently, so the same one may come more than once. A group
            // that yields nothing refuses the purchase.
            var thing = Deed.Need(Draws.Thing(random, basket.GatchaRandomGroup));
            _reward.AddItem(thing.ItemID, thing.ItemCount);
        }
        if (basket.GachaShopSubType != eGachaShopSubType.Guardian) return;

        // The same group number finds the things above and the guardian groups here.
        var groups = Deed.Need(GuardianGacha.Map_.GetValueOrDefault(basket.GatchaRandomGroup));
        // The enum's number is the total of guardians, the bonus included, so the check for room
        // covers that one too.
        var draws = (int)basket.GuardianGachaType;
        var hasBonus = basket.GuardianGachaType is eShopGuardianGachaType.OnePlusOne or eShopGuardianGachaType.TenPlusOne;
        Deed.Need(_hand.HasRoomForGuardians(draws), eSERVER_ERROR.MAIL_REWARD_GUARDIAN_INVENTORY_FULL);
        // A total of 11 with a bonus means 10 draws here and one from the bonus group. Each draw
        // uses the group at its own position, and the last group serves all further ones: with 3
        // groups, draws 0, 1 and 2 take their own and draw 3 takes the third again.
        for (var i = 0; i < draws - (hasBonus ? 1 : 0); i++)
            Guardians.GuardianUIDList.Add(Hatch(groups.GuardianRandomGroupID[Math.Min(i, groups.GuardianRandomGroupID.Length - 1)]));
        if (hasBonus) Guardians.BonusGuardianUID = Hatch(groups.BonusRandomGroupID);
    }

    /// <summary>
    /// Draws.Guardian returns 0 for a group without chances, and that refuses the purchase instead
    /// of giving a guardian with id 0.
    /// </summary>
    private GuardianUid Hatch(int group) => _hand.GiveGuardian(Draws.Guardian(_hand.Deed.Random, group) is > 0 and var id ? id : throw new Refusal(eSERVER_ERROR.FAILURE));

    /// <summary>Begins today; one that still pays cannot be bought again.</summary>
    private void Subscribe(MonthlyAmountShop package)
    {
        var (held, today) = (_hand.Tables.monthly_amount_list, _hand.Deed.Now.Date);
        var row = held.Find(row => row.monthly_amount_shop_id == package.MonthlyAmountShopID);
        // A missing row gives null and an expired one true, and both pass; only false, a
        // subscription still running, is refused.
        Deed.Need(row?.IsExpired(today) != false, StillRuns);
        // An expired row is used again, so a package keeps a single row. DateTime.MinValue marks
        // that no share has been handed out yet.
        if (row == null) held.Add(row = new t_monthly_amount { monthly_amount_shop_id = package.MonthlyAmountShopID });
        (row.purchase_date, row.last_provide_date) = (today, DateTime.MinValue);
    }
}
