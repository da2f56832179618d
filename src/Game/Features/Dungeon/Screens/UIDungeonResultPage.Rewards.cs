/*
 * Sorts what a run brought into four places: rewards for clearing, for the first clear, for
 * special merit, and drops. The first and the last go into scrolling grids, which ask for their
 * cells by index; the other two fill fixed rows of slots through Show. Everything is shown through
 * RewardCell, so one slot serves experience, money and items alike.
 */
using DB.game;
using OutGame;

namespace Game;

// What the dungeon brought.
public sealed partial class UIDungeonResultPage
{
    private const string SlotArea = "RewardArea";

    [Authored] private UIGridAndScrollView clearRewardGridAndScrollView = null!;
    [Authored] private UIGridAndScrollView dropRewardGridAndScrollView = null!;
    [Authored] private SceneObject dropRewardBg = null!;

    /// <summary>All that the run brought, beside the players.</summary>
    [Authored] private SceneObject _gains = null!;

    /// <summary>Each has a child with slots.</summary>
    [Authored] private SceneObject FirstClearReward = null!;
    [Authored] private SceneObject TributeReward = null!;

    /// <summary>
    /// Both lists are fields because the grids' callbacks read them whenever a place is filled;
    /// their counts must match the last Refresh.
    /// </summary>
    private readonly List<RewardCell> _clearRewards = [];
    private readonly List<t_item> _drops = [];

    private void InitClearRewards()
    {
        _clearRewards.Clear();
        var (first, tribute) = (new List<RewardCell>(), new List<RewardCell>());
        // Without a victory the loop is empty, so both special areas hide and the grid gets 0
        // cells. Rewards from quick time events come from the game manager and are added after
        // those of the server.
        foreach (var reward in IsVictory ? (_resultData.rewardInfo ?? []).Concat(_dungeonGameMgr.Live()?._qteRewardList ?? []) : [])
        {
            // A reward of another kind gets no list and is left out.
            var cells = reward.rewardType switch
            {
                eRewardReasonType.DungeonClear or eRewardReasonType.DungeonQTESuccess => _clearRewards,
                eRewardReasonType.DungeonFirstClear => first,
                eRewardReasonType.DungeonRevivalRanker or eRewardReasonType.DungeonDamageRanker => tribute,
                _ => null,
            };
            cells?.AddRange(RewardCell.Of(reward));
        }
        Show(FirstClearReward, first, isSpecial: true);
        Show(TributeReward, tribute, isSpecial: false);
        // The callback is set before Refresh, which gives the number of cells.
        clearRewardGridAndScrollView.Init((place, index) => Fill(place, _clearRewards[index]));
        clearRewardGridAndScrollView.Refresh(_clearRewards.Count);
    }

    /// <summary>What monsters left on the way, the best last.</summary>
    private void InitDropReward()
    {
        _drops.Clear();
        if (_dungeonGameMgr.Live() is { } game)
        {
            // This reorders the manager's own lists. Each kind is sorted by itself and equipment
            // comes first: equipment of grades 3 and 1 with a consumable of grade 2 gives 1, 3, 2.
            game._equipItemRewardList.SortStably(static (a, b) => a.GetGrade().CompareTo(b.GetGrade()));
            game._consumeItemRewardList.SortStably(static (a, b) => a.GetGrade().CompareTo(b.GetGrade()));
            _drops.AddRange(game._equipItemRewardList);
            _drops.AddRange(game._consumeItemRewardList);
        }
        dropRewardBg.SetActive(_drops.Count > 0);
        dropRewardGridAndScrollView.Init((place, index) => Fill(place, new RewardCell(0, null, _drops[index])));
        dropRewardGridAndScrollView.Refresh(_drops.Count);
        // A lost run still shows this part if monsters dropped something.
        _gains.Show(IsVictory || _drops.Count > 0);
    }

    private static void Fill(Component place, RewardCell cell)
    {
        // A place without a slot inside stays as it is.
        if (place.GetComponentInChildren<RewardItemSlot>() is { } slot) cell.ShowOn(slot);
    }

    /// <summary>There are as many slots as the first one is copied for.</summary>
    private static void Show(SceneObject area, List<RewardCell> cells, bool isSpecial)
    {
        area.SetActive(cells.Count > 0);
        // The first child serves as the pattern, so an area without one can only be shown or
        // hidden.
        if (area.Transform.Find(SlotArea) is not { ChildCount: > 0 } slots) return;
        // Runs over the larger number: 2 cells on 4 slots turn the last two off, and 5 cells on 3
        // slots need copies for the rest.
        for (var i = 0; i < Math.Max(cells.Count, slots.ChildCount); i++)
        {
            // The first slot is already filled when it is copied, so a copy carries its content
            // until ShowOn overwrites it.
            var place = i < slots.ChildCount ? slots.GetChild(i) : slots.GetChild(0).Copy(slots);
            place.Owner.SetActive(i < cells.Count);
            if (i >= cells.Count || place.GetComponent<RewardItemSlot>() is not { } slot) continue;
            cells[i].ShowOn(slot);
            // Set either way, so a slot used before does not keep its old highlight.
            slot.SetActivehighlightEffect(isSpecial);
        }
    }
}
