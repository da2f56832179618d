using DB;
using TBL.CostTable;
using TBL.DungeonTable;
using TBL.ExpTable;
using TBL.ItemTable;
using TBL.RewardTable;

namespace Game;

/// <summary>Shows what dungeons bring, without amounts.</summary>
internal static class RewardIcons
{
    /// <summary>What the character gets for its first victory: experience, money, things, a title, something of its class.</summary>
    public static void ShowFirstClear(this Transform list, UIItemRewardContainer template, int reward)
    {
        using var icons = new PooledRows<UIItemRewardContainer>(list, template);
        if (!FixedReward.Map_.TryGetValue(reward, out var row)) return;
        foreach (var part in row.Parts(RecordHost.Player.class_type, RewardKind.Experience, RewardKind.Cost, RewardKind.Item, RewardKind.Title, RewardKind.ClassItem))
        {
            switch (part.Kind)
            {
                case RewardKind.Experience when Exp.Array_ is [var experience, ..]: icons.Next().Init(experience); break;
                case RewardKind.Cost: icons.Next().Init(Cost.Map_[(eCostType)part.Id]); break;
                case RewardKind.Title: icons.Next().Init((short)part.Id); break;
                case RewardKind.Item or RewardKind.ClassItem when Item.Map_.TryGetValue(part.Id, out var item): icons.Next().Init(item); break;
            }
        }
    }

    /// <summary>All that a victory of the largest party brings: money and experience before the things, of which there may be many.</summary>
    public static void ShowVictory(this Transform list, UIItemRewardContainer template, DungeonLevelInfo level)
    {
        using var icons = new PooledRows<UIItemRewardContainer>(list, template);
        var (items, costs, experience) = (new List<Item>(), new List<Cost>(), new List<Exp>());
        GameDataExtentions.AddItemReward(level.DropID.LastOrDefault(), items, costs, experience);
        foreach (var cost in costs) icons.Next().Init(cost);
        foreach (var row in experience) icons.Next().Init(row);
        foreach (var item in items.OrderByDescending(static item => item.Grade)) icons.Next().Init(item);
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
