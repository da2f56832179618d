/*
 * Turns several rewards into one list of cells for a grid that may scroll. Show empties the list,
 * Gather adds one filling action per cell in display order, and the grid then calls back with a
 * slot's place and an index whenever a cell is to be filled. The actions therefore run later than
 * Gather, and hold on to the entries they show.
 */
using DB;
using DB.game;
using Engine.UI;
using OutGame;
using ZozivuVIR;

namespace Game;

/// <summary>What several rewards have brought together: things of one kind count as one. Few stand in a row, more scroll.</summary>
public sealed partial class RewardSummary : UIComponent
{
    [Authored] private UIGridAndScrollView _slots = null!;

    /// <summary>Money stands before the things, otherwise behind them.</summary>
    [Authored] private bool _startsWithMoney;

    /// <summary>
    /// The position of an action is the index that the grid asks for, so inserting one moves all
    /// cells behind it.
    /// </summary>
    private readonly List<Action<RewardItemSlot>> _cells = [];

    public void Show(IEnumerable<RewardInfo> rewards)
    {
        _cells.Clear();
        // Made an array first, because Gather runs through the rewards once for each sort of
        // content.
        Gather([.. rewards]);
        _slots.Init((place, index) =>
        {
            if (place.GetComponentInChildren<RewardItemSlot>() is { } slot) _cells[index](slot);
        });
        _slots.Refresh(_cells.Count);
    }

    /// <summary>The rewards themselves stay as they are.</summary>
    private void Gather(RewardInfo[] rewards)
    {
        // Merging adds counts into the first record of a kind, so it works on copies. With 2 and 3
        // of one item, the copy becomes 5 while the reward keeps its 2; without copies, showing
        // the same rewards again would count too much.
        var sum = new RewardInfo
        {
            consumeItems = [.. rewards.SelectMany(static reward => reward.consumeItems ?? []).Select(static item => item.CopyTable()!)],
            costList = [.. rewards.SelectMany(static reward => reward.costList ?? []).Select(static cost => new CostInfo { type = cost.type, value = cost.value })],
        };
        RewardMerge.Merge(sum);
        var experience = rewards.Sum(static reward => (long)reward.addExp);
        if (experience > 0) _cells.Add(slot => slot.SetRewardExpSlot(experience));
        foreach (var item in rewards.SelectMany(static reward => reward.items ?? [])) _cells.Add(slot => slot.SetRewardItemSlot(item));
        foreach (var item in sum.consumeItems) _cells.Add(slot => slot.SetRewardItemSlot(item));
        foreach (var item in rewards.SelectMany(static reward => reward.costumeItems ?? [])) _cells.Add(slot => slot.SetRewardItemSlot(item));
        // Costs go in at the very front or behind the items gathered so far, and the rising place
        // keeps their order. With money first, two costs take 0 and 1 and push the items back.
        // Guardians and titles are added afterwards and so stand last either way.
        var place = _startsWithMoney ? 0 : _cells.Count;
        foreach (var cost in sum.costList) _cells.Insert(place++, slot => slot.SetRewardItemSlot(cost.type, cost.value));
        // A guardian is shown by its id, which only the player's own record can tell; a uid not
        // found there gets no cell.
        foreach (var uid in rewards.SelectMany(static reward => reward.guardianUidList ?? []))
            if (RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == uid) is { } guardian) _cells.Add(slot => slot.SetRewardGuardianSlot(guardian.id, 1));
        foreach (var title in rewards.SelectMany(static reward => reward.titleIds ?? [])) _cells.Add(slot => slot.SetRewardTitleSlot(title));
    }
}
