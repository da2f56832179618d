/*
 * Checks what shop rows give the player, and how gacha and billing rows are found. The constructor
 * sets the player's class and fills the item sheets, and each test then adds the shop rows it
 * needs. Rewards are worked out from those sheets and the class of the moment, then kept by the
 * row, so the sheets have to be filled before a reward is first read.
 */
using TBL;
using TBL.Guardian;
using TBL.ItemTable;
using TBL.Shop;

namespace Protocol.Tests.Tables;

[Collection("Tables")]
public sealed class ShopTablesTests : TablesTest
{
    public ShopTablesTests()
    {
        // A delegate, so a test can change the class while its rows stay the same.
        TableHost.PlayerClass = () => eCharacterClassType.Nimsa;
        Rows.Set<TBL.ItemTable.Costume>("ID=301 ClassItemGroupID=70 EquipClassType=Nimsa");
        Rows.Set<EquipItem>("ID=201 ClassItemGroupID=70 EquipClassType=Nimsa", "ID=202 ClassItemGroupID=80 EquipClassType=Nimsa",
            "ID=203 ClassItemGroupID=80 EquipClassType=Kesso");
        // Item 13 has no quantity beside it and is left out of the unpacked rewards.
        Rows.Set<PackageItem>("ID=500 Item=11|12|13 Quantity=1|2 ClassItemGroupID=80");
    }

    [Fact]
    public void APackageGivesItsLinesPackedOrUnpacked()
    {
        // Only rows 1 and 3 are in group 4. Item 600 has quantity 0 and is dropped, but the class
        // item of its row still counts.
        Rows.Set<PackageShopItemGroup>(
            "PackageShopItemID=1 PackageShopItemGroupID=4 PackageCostType=Gold PackageCostValue=9 PackageItemID=500 PackageItemQuantity=3",
            "PackageShopItemID=2 PackageShopItemGroupID=5 PackageItemID=1 PackageItemQuantity=1",
            "PackageShopItemID=3 PackageShopItemGroupID=4 PackageItemID=600 PackageItemQuantity=0 PackageClassItemGroupID=70");
        var package = Rows.One<PackageShop>("PackageItemGroupID=4");

        Assert.Equal([(eCostType.Gold, 9)], package.shopRewards.costList);
        Assert.Equal([(500, 3), (301, 1)], package.shopRewards.itemIdList);
        // Three packages of 500 give 3 x 1 of item 11 and 3 x 2 of item 12. Group 80 gives 202
        // once for each package, as three entries and not one with a count of 3. 301 comes from
        // group 70 of the third row.
        Assert.Equal([(11, 3), (12, 6), (202, 1), (202, 1), (202, 1), (301, 1)], package.shopUnpackRewards.itemIdList);

        var before = package.shopUnpackRewards;
        TableHost.PlayerClass = () => eCharacterClassType.Kesso;
        // A new class alone does not change rewards already worked out; ClearRewardInfos has to be
        // called first. Kesso then gets 203 for group 80, and nothing for group 70, which has only
        // Nimsa items.
        Assert.Same(before, package.shopUnpackRewards);
        package.ClearRewardInfos();
        Assert.Equal([(11, 3), (12, 6), (203, 1), (203, 1), (203, 1)], package.shopUnpackRewards.itemIdList);
    }

    [Fact]
    public void AMonthlyPackageGivesADaysReward()
    {
        // Costs and values are paired by position, as are items and quantities. A None cost or a
        // zero quantity removes its pair without shifting the others.
        var rewards = Rows.One<MonthlyAmountShop>("DailyRewardCostType=Gold|None|Cash DailyRewardCostValue=100|5|30 "
            + "DailyRewardItemID=1|2|3 DailyRewardItemQuantity=4|0|6").shopRewards;
        Assert.Equal([(eCostType.Gold, 100), (eCostType.Cash, 30)], rewards.costList);
        Assert.Equal([(1, 4), (3, 6)], rewards.itemIdList);
    }

    [Fact]
    public void AFeaturedProductGivesWhatItGivesInItsOwnSheet()
    {
        var sold = Rows.Set<HonorPointShop>("HonorPointShopID=1 GoodsType=Guardian ID=9 Quantity=5")[0];
        Rows.Set<ConsumeItemShop>("ConsumeItemShopID=1 GoodsType=Item ID=9 Quantity=5");
        Assert.Equal([9], sold.shopRewards.guardianIdList);
        // The featured row hands out the very reward object of the row in the other sheet. An id
        // without a row gives null, and so does ConsumeItemShop, although its sheet has a row 1.
        Assert.Same(sold.shopRewards, Rows.One<HotAndNew>("ShopCategory=HonorPointShop SubCategoryID=1").shopRewards);
        Assert.Null(Rows.One<HotAndNew>("ShopCategory=HonorPointShop SubCategoryID=2").shopRewards);
        Assert.Null(Rows.One<HotAndNew>("ShopCategory=ConsumeItemShop SubCategoryID=1").shopRewards);
    }

    [Fact]
    public void AGachaListsWhatItCanDraw()
    {
        Rows.Set<Guardian>("ID=11 GroupID=1", "ID=21 GroupID=2");
        Rows.Set<GuardianRandomList>("ID=1 GuardianRandomGroup=5 GuardianGroupID=1|2 Prob=1|1",
            "ID=2 GuardianRandomGroup=6 GuardianGroupID=1 Prob=1");
        // Group 6 leads to guardian 11, and group 5 to 11 and 21. Repeats are removed and the
        // first order is kept, both for the groups, where the bonus group 6 is a repeat, and for
        // the guardians.
        Rows.Set<GuardianGacha>("ID=8 GuardianRandomGroupID=6|5 BonusRandomGroupID=6");
        Rows.Set<GeneralGacha>("ID=1 GachaRandomGroup=8 ItemID=40 ItemCount=2", "ID=2 GachaRandomGroup=9 ItemID=41 ItemCount=1");
        var guardians = Rows.One<GachaShop>("GachaShopSubType=Guardian GuardianGachaType=TenPlusOne GatchaRandomGroup=8");
        var items = Rows.One<GachaShop>("GachaShopSubType=MakeMaterial GuardianGachaType=One GeneralGachaCount=3 GatchaRandomGroup=8");

        Assert.Equal([6, 5], GuardianGacha.Map_[8].getGaurdianRandomGroupIdSet);
        Assert.Equal([11, 21], guardians.shopRewards.guardianIdList);
        Assert.Equal([(40, 2)], items.shopRewards.itemIdList);
        // TenPlusOne counts as 11 draws. The item gacha takes its 3 draws from GeneralGachaCount,
        // while its guardian count still follows the type One.
        Assert.Equal((11, 11, 3, 1, 3), (guardians.GachaCount(), guardians.shopRewards.gachaGuardianGetCount, items.GachaCount(),
            items.shopRewards.gachaGuardianGetCount, items.shopRewards.gachaItemGetCount));
        Assert.Equal(0, default(GachaShop).GachaCount());
    }

    [Fact]
    public void AStoreKnowsItsOwnProducts()
    {
        TableHost.Store = eBillingShopType.AppleAppStore;
        Rows.Set<BillingInfo>(
            "BillingInfoID=1 ShopCategory=CostShop SubShopID=3 EarnVIPPoint=50 BillingShopType=GooglePlay|AppleAppStore ProductId=gem",
            "BillingInfoID=2 ShopCategory=CostShop SubShopID=3 EarnVIPPoint=60 BillingShopType=AppleAppStore ProductId=gem");
        // Row 1 has one product id for two stores, so "gem" belongs to GooglePlay alone and the
        // search for the Apple store goes on to row 2. The search by category and product compares
        // no product id and stops at row 1.
        Assert.Equal(2, BillingInfo.FindBillingInfo("gem")?.BillingInfoID);
        Assert.Equal(1, BillingInfo.FindBillingInfo(eCashShopCategoryType.CostShop, 3)?.BillingInfoID);
        Assert.Equal([0, 50], new[] { 4, 3 }.Select(product => BillingInfo.GetVipPoint(eCashShopCategoryType.CostShop, product)));

        var row = BillingInfo.Map_[1];
        Assert.Equal("gem", row.GetProductId(eBillingShopType.GooglePlay));
        Assert.Null(row.GetProductId(eBillingShopType.OneStore));
        Assert.Null(row.GetProductId(eBillingShopType.None));
        // A null row gives an empty text, while a store the row does not list gives null.
        Assert.Equal("", default(BillingInfo).GetProductId(eBillingShopType.GooglePlay));
    }
}
