using DB.game;
using DB.trade;
using TBL.ItemTable;
using TBL.Trade;

namespace Service;

/// <summary>
/// People without a player on the market. They offer a little of everything at about what it is worth, and buy what players offer for no more than
/// that: a bargain soon, a fair price within hours.
/// </summary>
internal sealed class Stallholders(GameService service)
{
    /// <summary>They pay one character no more a day than play itself brings, or players would live on them. What costs more counts for several days.</summary>
    private const int MostADay = 50;

    /// <summary>Better equipment is won in the greatest fights, and nobody parts with it.</summary>
    private const int MadeGrade = 3, BestGrade = 4;

    /// <summary>
    /// What comes from great fights costs so many times its worth, and so does what somebody gathered materials for: else nobody would fight or gather.
    /// </summary>
    private const int BestPrice = 5, MadePrice = 3;

    private const int MostAtOnce = 60, LeastEnchanted = 3, MostEnchant = 5;

    private static readonly TimeSpan s_betweenDeliveries = TimeSpan.FromHours(1), s_longestThought = TimeSpan.FromHours(4);

    private Market Market => service.Market;

    public void Step(DateTime now)
    {
        if (BasicInfo.Array_ is not [var rules, ..] || service.People.All.Count == 0) return;
        var own = Market.All.Where(static listing => People.IsOne(listing.Seller)).ToArray();
        if (own.Length == 0 || own.Max(static listing => listing.terms.sale_date) + s_betweenDeliveries < now) service.Do(deed => Deliver(deed, own, rules));
        foreach (var listing in Market.All.Where(listing => !People.IsOne(listing.Seller) && listing.IsOnSale(now) && (listing.WantedAt ??= WhenWanted(listing, rules)) <= now).Take(MostAtOnce).ToArray())
            service.Do(deed => Buy(deed, listing));
    }

    /// <summary>Clears the stalls of what is sold or has lain too long, and brings new goods where some are missing.</summary>
    private void Deliver(Deed deed, Listing[] own, BasicInfo rules)
    {
        foreach (var listing in own)
            if (!listing.IsOnSale(deed.Now)) Market.Remove(deed, listing);
        var isFirst = own.Length == 0;
        foreach (var item in Item.Array_.Where(static item =>
            item.Tradeable && item.SellCostGold > 0 && (item.ItemGroupType != eItemGroupType.Equipment || item.Grade <= BestGrade)))
        {
            if (item.ItemGroupType == eItemGroupType.Equipment) Fill(eTradeType.Equipment, item.ID, 0, 2, listing => listing.equipment.Add(Piece(deed, item.ID)));
            else if (item.ItemGroupType == eItemGroupType.Consume) Fill(eTradeType.Consume, item.ID, 1, 4, listing => listing.items.Add(Stack(deed, item)));
        }
        foreach (var guardian in TBL.Guardian.Guardian.Array_.Where(static guardian => guardian.Tradeable))
            Fill(eTradeType.Guardian, guardian.ID, 0, 1, listing => listing.guardians.Add(new t_guardian { guardian_uid = deed.NewId(), id = guardian.ID, level = (byte)deed.Random.Next(1, guardian.MaxLevel / 2) }));

        void Fill(eTradeType type, int id, int least, int most, Action<Listing> putGoods)
        {
            for (var missing = deed.Random.Next(least, most + 1) - Market.OnSale(type, id, deed.Now).Count(); missing > 0; missing--)
            {
                var listing = Listing.Create();
                putGoods(listing);
                Offer(deed, listing, type, rules, isFirst);
            }
        }
    }

    /// <param name="isFirst">It has lain there for some time.</param>
    private void Offer(Deed deed, Listing listing, eTradeType type, BasicInfo rules, bool isFirst)
    {
        var (terms, seller) = (listing.terms, service.People.All.ElementAt(deed.Random.Next(service.People.All.Count)));
        (terms.trade_uid, terms.type) = (deed.NewId(), type);
        (terms.seller_account_uid, terms.seller_character_uid, terms.seller_name) = (seller.Account.Uid, seller.Uid, seller.Name);
        var rarity = listing.equipment is [var piece, ..] ? Item.Map_[piece.item_id].Grade switch { BestGrade => BestPrice, MadeGrade => MadePrice, _ => 1 } : 1;
        terms.cost = (int)Math.Clamp(MathF.Ceiling(Worth.Of(listing) * rarity * (1 + deed.Random.NextSingle() * 0.35f)), rules.MinimumSum, rules.MaximumAmount);
        terms.sale_date = isFirst ? deed.Now.AddSeconds(-deed.Random.Next(rules.SellLimitTimeSecond / 2)) : deed.Now;
        terms.sale_expire_date = terms.sale_date.AddSeconds(rules.SellLimitTimeSecond);
        Market.Add(deed, listing);
    }

    private static t_equip_item Piece(Deed deed, int id)
    {
        var piece = new t_equip_item { item_uid = deed.NewId(), item_id = id };
        Sockets.Cut(piece, deed.Random);
        if (piece.tblItemEnchantGroup != null && deed.Random.Next(LeastEnchanted) == 0) piece.enchant_level = (short)deed.Random.Next(1, MostEnchant + 1);
        return piece;
    }

    /// <summary>As much as one would carry to the market for it.</summary>
    private static t_consume_item Stack(Deed deed, Item item)
    {
        var count = deed.Random.Next(500, 5000) / Worth.Of(item.ID);
        return new t_consume_item { item_uid = deed.NewId(), item_id = item.ID, count = Math.Clamp(count > 10 ? (int)count / 5 * 5 : (int)count, 1, PCTables.SizeOfStack(item)) };
    }

    /// <summary>The same whenever it is asked, so that nobody gets a better price by starting the service again.</summary>
    private static DateTime WhenWanted(Listing listing, BasicInfo rules)
    {
        var random = new Random((int)listing.Uid.Value);
        // Less than what they ask themselves, or one could buy here and sell there.
        var most = Worth.Of(listing) * (0.75f + random.NextSingle() * 0.25f);
        if (listing.terms.cost > most) return DateTime.MaxValue;
        return listing.terms.sale_date.AddSeconds(rules.TransactionSecond) + s_longestThought * (Math.Pow(listing.terms.cost / most, 3) * random.NextSingle());
    }

    private void Buy(Deed deed, Listing offered)
    {
        var town = deed.TouchOrAdd(Market.Logs, offered.Seller.Value).town;
        if (town.day != deed.Now.Date) (town.day, town.paid) = (deed.Now.Date, Math.Max(0, town.paid - MostADay * (deed.Now.Date - town.day).Days));
        if (town.paid > 0 && town.paid + offered.terms.cost > MostADay || Market.Touch(deed, offered.Uid) is not { } listing) return;
        town.paid += listing.terms.cost;
        Market.Close(deed, listing, BuyerOf(listing));
    }

    /// <summary>Somebody who can use it, if there is one.</summary>
    private Character BuyerOf(Listing listing)
    {
        var people = service.People.All;
        var row = listing.equipment is [var piece, ..] ? piece.tbl_equip : null;
        var users = people.Where(person => row == null || person.Tables.character.level >= row.RequireLv && (row.EquipClassType == eCharacterClassType.None || row.EquipClassType == person.Tables.class_type)).ToArray();
        return users.Length > 0 ? users[listing.Uid.Value % (ulong)users.Length] : people.First();
    }
}
