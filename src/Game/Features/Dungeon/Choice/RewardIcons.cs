using TBL.CostTable;
using TBL.DungeonTable;
using TBL.ExpTable;
using TBL.ItemTable;
using TBL.RewardTable;

namespace Game;

/// <summary>Shows what dungeons bring, without amounts.</summary>
internal static class RewardIcons
{
    /// <summary>What everybody gets for his first victory: experience, money, things.</summary>
    public static void ShowFirstClear(this Transform list, UIItemRewardContainer template, int reward)
    {
        using var icons = new PooledRows<UIItemRewardContainer>(list, template);
        if (!FixedReward.Map_.TryGetValue(reward, out var row)) return;
        if (row.EXP > 0 && Exp.Array_ is [var experience, ..]) icons.Next().Init(experience);
        foreach (var type in row.CostType)
            if (type != eCostType.None && Cost.Map_.TryGetValue(type, out var cost)) icons.Next().Init(cost);
        foreach (var id in row.ItemID)
            if (id > 0 && Item.Map_.TryGetValue(id, out var item)) icons.Next().Init(item);
    }

    /// <summary>The things and the money of a victory with so many players.</summary>
    public static void ShowVictory(this Transform list, UIItemRewardContainer template, DungeonLevelInfo? level, int players, bool withMoney, bool bestFirst)
    {
        using var icons = new PooledRows<UIItemRewardContainer>(list, template);
        if (level?.DropID.ElementAtOrDefault(players - 1) is not (> 0 and var reward)) return;
        var (items, costs, experience) = (new List<Item>(), new List<Cost>(), new List<Exp>());
        GameDataExtentions.AddItemReward(reward, items, costs, experience);
        foreach (var item in bestFirst ? items.OrderByDescending(static item => item.Grade) : items.AsEnumerable()) icons.Next().Init(item);
        if (!withMoney) return;
        foreach (var cost in costs) icons.Next().Init(cost);
    }
}
