using TBL.ItemTable;
using TBL.RewardTable;

namespace TBL.Shop;

/// <summary>What one purchase of a product gives. Of a gacha it lists what can be drawn, and how many draws there are.</summary>
public sealed class ShopRewardInfo
{
    public bool IsRandomGacha;
    public int gachaItemGetCount;
    public int gachaGuardianGetCount;
    public readonly List<int> titleIdList = [];
    public readonly List<(eCostType CostType, int Value)> costList = [];
    public readonly List<(int ItemId, int Count)> itemIdList = [];

    /// <summary>One entry for each guardian.</summary>
    public readonly List<int> guardianIdList = [];

    /// <summary>The same as parts of a reward, for so many pieces.</summary>
    public IEnumerable<RewardPart> Parts(int pieces = 1) =>
    [
        .. costList.Select(cost => new RewardPart(RewardKind.Cost, (int)cost.CostType, (long)cost.Value * pieces)),
        .. itemIdList.Select(item => new RewardPart(RewardKind.Item, item.ItemId, (long)item.Count * pieces)),
        .. guardianIdList.Select(id => new RewardPart(RewardKind.Guardian, id, pieces)),
        .. titleIdList.Select(static id => new RewardPart(RewardKind.Title, id, 1)),
    ];

    public void AddItem(int itemId, int itemCount)
    {
        if (itemId > 0 && itemCount > 0) itemIdList.Add((itemId, itemCount));
    }

    /// <summary>Adds the item of a group that fits the class of the character in play: a costume, or else equipment.</summary>
    public void AddItem(int classItemGroupID) => AddItem(ClassItems.Find(classItemGroupID, TableHost.PlayerClass()), 1);

    public void AddTitle(int titleId)
    {
        if (titleId > 0) titleIdList.Add(titleId);
    }

    public void AddGuardian(int guardianId, int count)
    {
        if (guardianId > 0) guardianIdList.Add(guardianId);
    }

    public void AddCost(eCostType costType, int value)
    {
        if (costType != eCostType.None) costList.Add((costType, value));
    }

    public void AddCost(eCostType[]? costType, int[] value)
    {
        for (var i = 0; i < costType?.Length; i++) AddCost(costType[i], value.ElementAtOrDefault(i));
    }

    /// <summary>What shops sell that know only things and guardians.</summary>
    internal static ShopRewardInfo Of(eCashShopGoodsType goodsType, int id, int quantity)
    {
        var rewards = new ShopRewardInfo();
        if (goodsType == eCashShopGoodsType.Item) rewards.AddItem(id, quantity);
        if (goodsType == eCashShopGoodsType.Guardian) rewards.AddGuardian(id, quantity);
        return rewards;
    }
}
