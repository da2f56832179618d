using DB.game;
using DB.trade;
using TBL.ItemTable;

namespace Service.Tests.Trade;

/// <summary>More offers than a town has people.</summary>
internal static class CrowdedMarket
{
    private const ulong FirstOffer = 2_000_000_000, FirstSeller = 1_500_000, Sellers = 5000;

    /// <summary>Half of all offers are of ten things that everybody wants. Needs the tables, and a folder that no service has.</summary>
    public static async Task Fill(string data, int offers)
    {
        var pieces = Array.FindAll(Item.Array_, static item => item is { Tradeable: true, ItemGroupType: eItemGroupType.Equipment });
        await using var store = Store.Open(data)!;
        Assert.True(store.TakeOver(Enumerable.Range(0, offers).Select(number => Offer(number, pieces[number % 2 == 0 ? number / 2 % 10 : number % pieces.Length].ID))));
    }

    private static StoredRow Offer(int number, int item)
    {
        var (listing, uid) = (Listing.Create(), FirstOffer + (ulong)number);
        listing.equipment.Add(new t_equip_item { item_uid = uid, item_id = item, enchant_level = (short)(number % 7) });
        var terms = listing.terms;
        (terms.trade_uid, terms.type, terms.cost) = (uid, eTradeType.Equipment, 100_000 + number % 100_000);
        (terms.seller_character_uid, terms.seller_name) = (FirstSeller + uid % Sellers, "Somebody");
        (terms.sale_date, terms.sale_expire_date) = (new DateTime(2026, 12, 28), new DateTime(2027, 1, 28));
        return new StoredRow(Part.Listing, uid, Form.Of(listing));
    }
}
