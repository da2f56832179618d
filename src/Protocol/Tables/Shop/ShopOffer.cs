/*
 * Brings the rows of the separate shop sheets into one form, so that price, limit and event can be
 * read without knowing the sheet. Find, OfGroup and OfCategory get rows by category and hand them
 * to Of, which makes a new offer and lets InitData fill it through Name, Price and Limit. Those
 * values are copied at that moment, but rewards are read through the kept row and so follow its
 * ClearRewardInfos. A new category needs a branch in FindRow and InitData, and in RowsOf if it is
 * to be listed.
 */
namespace TBL.Shop;

/// <summary>What the shop offers, told in one form whichever sheet it stands in.</summary>
public class ShopOffer
{
    public eCashShopCategoryType shopCategory { get; set; }

    /// <summary>The tab that lists it.</summary>
    public int shopSubGroupId { get; set; }

    /// <summary>Its key in the sheet of its category.</summary>
    public int shopId { get; set; }

    public eCostType useCostType { get; set; }

    /// <summary>The list price of one piece.</summary>
    public int useCostValue { get; set; }

    /// <summary>The lower price of one piece; 0 for none.</summary>
    public int discountValue { get; set; }

    /// <summary>What one piece costs.</summary>
    public int costValue => discountValue >= 1 ? discountValue : useCostValue;

    /// <summary>The stamps that one piece earns.</summary>
    public int mileage { get; set; }

    public bool IsMultiPurchase { get; set; }

    /// <summary>The goods go to the mailbox.</summary>
    public bool IsMailSend { get; set; }

    public bool IsNew { get; set; }

    /// <summary>Who has it already may go on using it, but nobody can buy it.</summary>
    public bool IsWithdrawn { get; set; }

    /// <summary>
    /// Also tells whether purchases count per account or per character, and over which period;
    /// PurchaseLimits works out both from it.
    /// </summary>
    public eShopPurchaseLimitType purchaseLimitType { get; set; }

    /// <summary>
    /// Has meaning only together with purchaseLimitType: for None, PurchaseLimits.Count returns 0
    /// however much was bought.
    /// </summary>
    public int limitQuantity { get; set; }

    /// <summary>The event that sells it; the shop itself does not. 0 for none.</summary>
    public int eventId { get; set; }

    public int eventTypeId { get; set; }

    /// <summary>
    /// Stays empty for mileage, honor point and consume item products, for which InitData passes no
    /// image.
    /// </summary>
    public string imagePath { get; set; } = "";

    /// <summary>The row of the product's own sheet.</summary>
    public IShopProduct? row { get; private set; }

    /// <summary>What one piece gives.</summary>
    public ShopRewardInfo? rewardInfo => row?.shopRewards;

    /// <summary>The same with the contents of packages one by one.</summary>
    public ShopRewardInfo? unpackRewardInfo => row is PackageShop package ? package.shopUnpackRewards : rewardInfo;

    /// <summary>
    /// Null if the key is missing or FindRow knows no sheet for the category. HotAndNew is such a
    /// category, so a featured row must first be turned into its ShopCategory and SubCategoryID, as
    /// OfGroup does.
    /// </summary>
    public static ShopOffer? Find(eCashShopCategoryType category, int id) => FindRow(category, id) is { } row ? Of(category, row) : null;

    /// <summary>All of a tab, in the order of their sheet. A tab of featured products shows them as their own tabs do.</summary>
    public static IEnumerable<ShopOffer> OfGroup(eCashShopCategoryType category, int subGroup) => category == eCashShopCategoryType.HotAndNew
        ? HotAndNew.Array_.Where(row => row.ShopSubGroupID == subGroup).Select(row => Find(row.ShopCategory, row.SubCategoryID)).OfType<ShopOffer>()
        : OfCategory(category).Where(offer => offer.shopSubGroupId == subGroup);

    /// <summary>
    /// Runs lazily: each pass over the result makes new offers, so a change to an offer from one
    /// pass does not show in the next.
    /// </summary>
    public static IEnumerable<ShopOffer> OfCategory(eCashShopCategoryType category) => RowsOf(category).Select(row => Of(category, row));

    /// <summary>
    /// Includes EventLevelUpPackage, which RowsOf leaves out: such a product can be found by its
    /// key but does not appear in OfCategory.
    /// </summary>
    public static IShopProduct? FindRow(eCashShopCategoryType category, int id) => category switch
    {
        eCashShopCategoryType.CostShop => CostShop.Map_.GetValueOrDefault(id),
        eCashShopCategoryType.GachaShop => GachaShop.Map_.GetValueOrDefault(id),
        eCashShopCategoryType.MonthlyAmountShop => MonthlyAmountShop.Map_.GetValueOrDefault(id),
        eCashShopCategoryType.PackageShop => PackageShop.Map_.GetValueOrDefault(id),
        eCashShopCategoryType.MileageShop => MileageShop.Map_.GetValueOrDefault(id),
        eCashShopCategoryType.HonorPointShop => HonorPointShop.Map_.GetValueOrDefault(id),
        eCashShopCategoryType.EventLevelUpPackage => EventLevelUpPackage.Map_.GetValueOrDefault(id),
        eCashShopCategoryType.ConsumeItemShop => ConsumeItemShop.Map_.GetValueOrDefault(id),
        _ => null,
    };

    /// <summary>Takes everything from the product's row.</summary>
    public void InitData(eCashShopCategoryType shop_category, IShopProduct row)
    {
        (shopCategory, this.row) = (shop_category, row);
        // The case follows the type of the row, not shop_category, so the caller must pass a pair
        // that belongs together. A row type without a case sets only the category and the row.
        switch (row)
        {
            case CostShop it:
                Name(it.CostShopID, it.ShopSubGroupID, it.isNew, it.ImagePath, (it.RefEventTypeID, it.RefEventID));
                Price(it.UseCostType, it.UseCostValue, it.DiscountCostValue, it.Mileage);
                Limit(it.PurchaseLimitType, it.LimitQuantity, it.MultiPurchase, it.MailSendType);
                break;
            case GachaShop it:
                Name(it.GachaShopID, it.ShopSubGroupID, it.isNew, it.ImagePath, (it.RefEventTypeID, it.RefEventID));
                Price(it.UseCostType, it.UseCostValue, it.DiscountCostValue, it.Mileage);
                Limit(it.PurchaseLimitType, it.LimitQuantity, it.MultiPurchase, it.MailSendType);
                break;
            case MonthlyAmountShop it:
                // Without an event pair, eventTypeId and eventId both become 0.
                Name(it.MonthlyAmountShopID, it.ShopSubGroupID, it.isNew, it.RepresentIconPath);
                Price(it.UseCostType, it.UseCostValue, it.DiscountCostValue, it.Mileage);
                Limit(it.PurchaseLimitType, it.LimitQuantity, it.MultiPurchase, it.MailSendType);
                // Set in this case alone; a new offer from another sheet keeps the default, false.
                IsWithdrawn = !it.IsOnSale;
                break;
            case PackageShop it:
                Name(it.PackageShopID, it.ShopSubGroupID, it.isNew, it.ImagePath, (it.RefEventTypeID, it.RefEventID));
                Price(it.UseCostType, it.UseCostValue, it.DiscountCostValue, it.Mileage);
                Limit(it.PurchaseLimitType, it.LimitQuantity, it.MultiPurchase, it.MailSendType);
                break;
            case MileageShop it:
                Name(it.MileageShopID, it.ShopSubGroupID, it.isNew, "");
                // This sheet has no discount or mileage column. The discount of 0 makes costValue
                // fall back to UseCostValue.
                Price(it.UseCostType, it.UseCostValue, 0, 0);
                Limit(it.PurchaseLimitType, it.LimitQuantity, it.MultiPurchase, false);
                break;
            case HonorPointShop it:
                Name(it.HonorPointShopID, it.ShopSubGroupID, it.isNew, "");
                Price(it.UseCostType, it.UseCostValue, 0, 0);
                Limit(it.PurchaseLimitType, it.LimitQuantity, it.MultiPurchase, false);
                break;
            case ConsumeItemShop it:
                Name(it.ConsumeItemShopID, it.ShopSubGroupID, it.isNew, "");
                Price(it.UseCostType, it.UseCostValue, it.DiscountCostValue, it.Mileage);
                Limit(it.PurchaseLimitType, it.LimitQuantity, it.MultiPurchase, it.MailSendType);
                break;
            case EventLevelUpPackage it:
                // The sheet has no tab and no new mark, hence group 0 and false; the product is
                // reached through its event.
                Name(it.PackageShopID, 0, false, it.ImagePath, (it.RefEventTypeID, it.RefEventID));
                Price(it.UseCostType, it.UseCostValue, it.DiscountCostValue, it.Mileage);
                Limit(it.PurchaseLimitType, it.LimitQuantity, false, false);
                break;
        }
    }

    private static ShopOffer Of(eCashShopCategoryType category, IShopProduct row)
    {
        var offer = new ShopOffer();
        offer.InitData(category, row);
        return offer;
    }

    /// <summary>
    /// The arrays convert to IShopProduct[] without being copied, so the result is only to be read.
    /// An unlisted category gives an empty array, not null, which lets OfCategory run without a
    /// check.
    /// </summary>
    private static IShopProduct[] RowsOf(eCashShopCategoryType category) => category switch
    {
        eCashShopCategoryType.CostShop => CostShop.Array_,
        eCashShopCategoryType.GachaShop => GachaShop.Array_,
        eCashShopCategoryType.MonthlyAmountShop => MonthlyAmountShop.Array_,
        eCashShopCategoryType.PackageShop => PackageShop.Array_,
        eCashShopCategoryType.MileageShop => MileageShop.Array_,
        eCashShopCategoryType.HonorPointShop => HonorPointShop.Array_,
        eCashShopCategoryType.ConsumeItemShop => ConsumeItemShop.Array_,
        _ => [],
    };

    /// <summary>
    /// Leaving out ofEvent gives (0, 0), which eventId defines as no event.
    /// </summary>
    private void Name(int id, int group, bool isNew, string image, (int Type, int Id) ofEvent = default) =>
        (shopId, shopSubGroupId, IsNew, imagePath, eventTypeId, eventId) = (id, group, isNew, image, ofEvent.Type, ofEvent.Id);

    /// <summary>
    /// Keeps both prices, and costValue chooses between them: price 100 with discount 80 costs 80,
    /// with discount 0 it costs 100.
    /// </summary>
    private void Price(eCostType type, int price, int discount, int stamps) =>
        (useCostType, useCostValue, discountValue, mileage) = (type, price, discount, stamps);

    /// <summary>
    /// Only stores the limit; nothing here checks how often the product was bought.
    /// </summary>
    private void Limit(eShopPurchaseLimitType type, int quantity, bool severalAtOnce, bool byMail) =>
        (purchaseLimitType, limitQuantity, IsMultiPurchase, IsMailSend) = (type, quantity, severalAtOnce, byMail);
}
