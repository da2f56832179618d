/*
 * Turns an offer into the picture, name, count and description that screens show, choosing by the
 * type of the sheet row behind it. Offers whose row stands for a single thing borrow the look and
 * the text of that thing, found through Thing; the others use the image and texts of their own
 * row. CostShop rows tied to an event go through Fill, which splits the amount in two.
 */
using System.Globalization;
using TBL.CostTable;
using TBL.RewardTable;
using TBL.Shop;
using UIExtension;
using UIExtension.Table;

namespace Game;

/// <summary>How products look and what is said of them, whichever sheet they stand in.</summary>
internal static class ShopTexts
{
    /// <summary>Some products are one kind of thing, and look like it.</summary>
    public static Goods Look(this ShopOffer offer) => offer.Thing() is { } thing
        ? thing.Kind == RewardKind.Guardian ? Goods.Of(TBL.Guardian.Guardian.Map_[thing.Id]) : Goods.Of(new t_local_item(thing.Id))
        : new Goods(Global.UIManager.GetIconSprite(offer.imagePath, true), null, offer.Title(), Palette.Text, static _ => { });

    /// <summary>How many things or draws one piece is; 1 for what is not counted.</summary>
    public static int Count(this ShopOffer offer) => offer.row is GachaShop basket ? basket.GachaCount() : (int)(offer.Thing()?.Count ?? 1);

    /// <summary>
    /// The event arm must stand before the plain CostShop arm, which would otherwise take its rows.
    /// Rows without a text of their own reach the last arm and are described by their guardian or
    /// item; if Thing finds none, the text is empty.
    /// </summary>
    public static string Describe(this ShopOffer offer) => offer.row switch
    {
        CostShop { RefEventID: > 0 } row => Fill(row, row.SubstanceText),
        CostShop row => TextExtension.GetText(row.SubstanceText, (object)Write(row.GetCostValue)),
        GachaShop row => TextExtension.GetText(row.SubstanceText),
        MonthlyAmountShop row => TextExtension.GetText(row.SubstanceText),
        PackageShop row => TextExtension.GetText(row.SubstanceText),
        EventLevelUpPackage row => TextExtension.GetText(row.SubstanceText),
        _ => offer.Thing() switch
        {
            { Kind: RewardKind.Guardian } guardian => TextExtension.GetText(TBL.Guardian.Guardian.Map_[guardian.Id].Desc),
            { } thing => TextExtension.GetItemDesc(new t_local_item(thing.Id).tbl_item),
            _ => "",
        },
    };

    /// <summary>What stands over the things of which some are drawn.</summary>
    public static string Contents(this ShopOffer offer) =>
        offer.row is GachaShop { GachaShopSubType: eGachaShopSubType.MakeMaterial } sweep ? TextExtension.GetText(sweep.ReplaceListText) : "";

    /// <summary>
    /// Asked by Look only when Thing found nothing, so the empty last arm shows just for a row type
    /// not named here, or for a single-thing row whose reward has no parts.
    /// </summary>
    private static string Title(this ShopOffer offer) => offer.row switch
    {
        CostShop { RefEventID: > 0 } row => Fill(row, row.Title),
        CostShop row => row.GetItemName(),
        GachaShop row => TextExtension.GetText(row.Description),
        MonthlyAmountShop row => TextExtension.GetText(row.Title),
        PackageShop row => TextExtension.GetText(row.Description),
        EventLevelUpPackage row => TextExtension.GetText(row.Description),
        _ => "",
    };

    /// <summary>
    /// Only the first part of the reward counts, and an empty reward gives null. The row type is
    /// tested first, so rewardInfo is read for these three sheets alone and must be set for them.
    /// </summary>
    private static RewardPart? Thing(this ShopOffer offer) => offer.row is MileageShop or HonorPointShop or ConsumeItemShop && offer.rewardInfo!.Parts().ToArray() is [var thing, ..]
        ? thing
        : null;

    /// <summary>Half of it is a present.</summary>
    private static string Fill(CostShop row, int text) => Cost.Map_.TryGetValue(row.GetCostType, out var cost)
        ? TextExtension.GetText(text, Write(row.GetCostValue / 2), Write(row.GetCostValue / 2), TextExtension.GetText(cost.Name))
        : "";

    /// <summary>
    /// Groups digits by comma whatever the system's language: 1234567 becomes "1,234,567". An event
    /// row of 3,000 thus reads "1,500" twice through Fill.
    /// </summary>
    private static string Write(int amount) => amount.ToString("n0", CultureInfo.InvariantCulture);
}
