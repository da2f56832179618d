/*
 * Lists what an offer contains, or what a draw can give and how likely each result is. Show takes
 * pairs of part and chance from EntriesOf, sorts them with the help of GradeOf and fills one
 * pooled cell for each. An offer without entries hides the whole view.
 */
using System.Globalization;
using TBL.ItemTable;
using TBL.RewardTable;
using TBL.Shop;

namespace Game;

/// <summary>Everything that is in a product, or can come out of it, the best first.</summary>
public sealed partial class UIShopProductDetailView : Component
{
    [Authored] private Transform _list = null!;

    /// <summary>A single thing is told by its picture and its name.</summary>
    /// <returns>How many kinds of things there are.</returns>
    public int Show(ShopOffer offer)
    {
        // Kind comes first, in the order of its enum, so grades are compared only within a kind.
        // Equal entries keep their table order, as the sort is stable.
        var entries = EntriesOf(offer).OrderBy(static entry => entry.Part.Kind).ThenByDescending(static entry => GradeOf(entry.Part)).ToArray();
        Owner.SetActive(entries.Length > 0);
        using var cells = new PooledRows<RewardItemSlot>(_list);
        foreach (var (part, chance) in entries)
        {
            var cell = cells.Next();
            cell.Show(part);
            cell.onClickSlotCallback = part.Kind == RewardKind.Guardian ? static cell => Global.UIManager.OpenGuardianPreview(cell.Transform.Position, cell.guardianId) : null;
            // The percent sign in the format multiplies by 100, so 0.0125 reads 1.25%. A chance of
            // 0 leaves the text empty.
            cell.SetItemDescText(chance > 0 ? ((decimal)chance).ToString("#0.####%", CultureInfo.InvariantCulture) : "");
        }
        return entries.Length;
    }

    private static IEnumerable<(RewardPart Part, float Chance)> EntriesOf(ShopOffer offer)
    {
        if (offer.row is GachaShop { GachaShopSubType: eGachaShopSubType.Guardian } basket)
            return GuardianGacha.Map_.GetValueOrDefault(basket.GatchaRandomGroup)?.guardianRandomInfoList
                .Select(static entry => (new RewardPart(RewardKind.Guardian, entry.Guardian.ID, 1), entry.Rate)) ?? [];
        if (offer.row is GachaShop sweep)
        {
            var rows = Array.FindAll(GeneralGacha.Array_, row => row.GachaRandomGroup == sweep.GatchaRandomGroup);
            // Prob is a weight: 30 out of a sum of 200 gives 0.15. The sum is a float to avoid
            // whole-number division, and at least 1 to avoid dividing by zero.
            var sum = (float)Math.Max(1, rows.Sum(static row => row.Prob));
            return rows.Select(row => (new RewardPart(RewardKind.Item, row.ItemID, row.ItemCount), row.Prob / sum));
        }
        // The contents of a package are certain, so they carry 0 and show no percentage.
        return offer.row is PackageShop or MonthlyAmountShop ? offer.unpackRewardInfo!.Parts().Select(static part => (part, 0f)) : [];
    }

    /// <summary>
    /// Ids missing from the tables and all other kinds count as 0 and sort behind graded things of
    /// their kind.
    /// </summary>
    private static int GradeOf(RewardPart part) => part.Kind switch
    {
        RewardKind.Item => Item.Map_.GetValueOrDefault(part.Id)?.Grade ?? 0,
        RewardKind.Guardian => TBL.Guardian.Guardian.Map_.GetValueOrDefault(part.Id)?.Quality ?? 0,
        _ => 0,
    };
}
