/*
 * Flattens a reward into single cells that a slot can show. Of yields them one at a time, each
 * with one of the three values filled, and ShowOn picks the slot's method by which one that is.
 */
using DB.game;
using OutGame;

namespace Game;

/// <summary>One thing of a reward, as the result of a dungeon shows it.</summary>
internal readonly record struct RewardCell(long Experience, CostInfo? Cost, t_item? Item)
{
    /// <summary>Experience first, then money and things.</summary>
    public static IEnumerable<RewardCell> Of(RewardInfo reward)
    {
        // No experience makes no cell, so there is no slot with a zero.
        if (reward.addExp > 0) yield return new RewardCell(reward.addExp, null, null);
        foreach (var cost in reward.costList) yield return new RewardCell(0, cost, null);
        foreach (var item in reward.items) yield return new RewardCell(0, null, item);
        foreach (var item in reward.consumeItems) yield return new RewardCell(0, null, item);
    }

    public void ShowOn(RewardItemSlot slot)
    {
        slot.Owner.SetActive(true);
        // The order decides: a cell with neither cost nor a known kind of item ends as experience.
        if (Cost is not null) slot.SetRewardItemSlot(Cost.type, Cost.value);
        else if (Item is t_equip_item equipment) slot.SetRewardItemSlot(equipment);
        else if (Item is t_consume_item consumable) slot.SetRewardItemSlot(consumable);
        else slot.SetRewardExpSlot(Experience);
    }
}
