using DB.trade;

namespace Service;

/// <summary>All that is offered, found by what it is and by whose it is.</summary>
internal sealed class Market
{
    private readonly Kept<Listing> _listings;
    private readonly Dictionary<(eTradeType Type, int Id), HashSet<Listing>> _byKind = [];
    private readonly Dictionary<CharacterUid, HashSet<Listing>> _bySeller = [];

    public Market(Store store)
    {
        (_listings, Logs) = (new Kept<Listing>(store, Part.Listing), new Kept<TradeLog>(store, Part.TradeLog));
        foreach (var listing in _listings.All) Index(listing);
    }

    /// <summary>What characters have traded, by character.</summary>
    public Kept<TradeLog> Logs { get; }

    public IReadOnlyCollection<Listing> All => _listings.All;

    public IReadOnlyCollection<Listing> Of(CharacterUid seller) => _bySeller.GetValueOrDefault(seller) ?? [];

    /// <summary>What can be bought now.</summary>
    public IEnumerable<Listing> OnSale(eTradeType type, int id, DateTime now) => (_byKind.GetValueOrDefault((type, id)) ?? []).Where(listing => listing.IsOnSale(now));

    /// <summary>For each thing that can be bought now, how many offers there are, and the lowest price of one piece.</summary>
    public IEnumerable<(int Id, float LowestCost, int Count)> Summary(eTradeType type, DateTime now) =>
        _byKind.Keys.Where(kind => kind.Type == type).Select(kind => Summary(kind.Id, OnSale(type, kind.Id, now))).Where(static sum => sum.Count > 0);

    public static (int Id, float LowestCost, int Count) Summary(int id, IEnumerable<Listing> listings)
    {
        var (lowest, count) = (float.MaxValue, 0);
        foreach (var listing in listings) (lowest, count) = (Math.Min(lowest, listing.CostOfOne), count + 1);
        return (id, count > 0 ? lowest : 0, count);
    }

    /// <summary>A listing, to change it.</summary>
    public Listing? Touch(Deed deed, TradeUid uid) => deed.Touch(_listings, uid.Value);

    public void Add(Deed deed, Listing listing)
    {
        deed.Add(_listings, listing.Uid.Value, listing);
        Index(listing);
        deed.Otherwise(() => Forget(listing));
    }

    public void Remove(Deed deed, Listing listing)
    {
        deed.Remove(_listings, listing.Uid.Value);
        Forget(listing);
        deed.Otherwise(() => Index(listing));
    }

    /// <summary>The listing is sold; what was agreed stays until the seller fetches his money.</summary>
    public void Close(Deed deed, Listing listing, Character buyer)
    {
        var terms = listing.terms;
        (terms.status, terms.sold_out_date) = (eTradeStatus.SoldOut, deed.Now);
        (terms.buyer_account_uid, terms.buyer_character_uid, terms.buyer_name) = (buyer.Account.Uid, buyer.Uid, buyer.Name);
        if (!People.IsOne(buyer.Uid)) deed.TouchOrAdd(Logs, buyer.Uid.Value).NotePurchase(listing);
        if (!People.IsOne(listing.Seller)) deed.Tell(listing.Seller, deed.TouchOrAdd(Logs, listing.Seller.Value).NoteSale(listing));
    }

    private void Index(Listing listing)
    {
        Of(_byKind, listing.Kind).Add(listing);
        Of(_bySeller, listing.Seller).Add(listing);
    }

    private void Forget(Listing listing)
    {
        Of(_byKind, listing.Kind).Remove(listing);
        Of(_bySeller, listing.Seller).Remove(listing);
    }

    private static HashSet<Listing> Of<TKey>(Dictionary<TKey, HashSet<Listing>> index, TKey key) where TKey : notnull =>
        index.TryGetValue(key, out var listings) ? listings : index[key] = [];
}
