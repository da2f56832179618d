using DB.game;
using TBL.ClientOnlyTable;

namespace Game;

/// <summary>
/// Follows groups of achievements over the world, as many as it has room for. When all rewards of one were taken, the next takes its
/// place; without any it hides until the next world.
/// </summary>
public sealed partial class UISimpleAchieveViewer : Component
{
    [Authored] private UIMiniAchieveSlot[] achievementSlotList = [];

    /// <summary>The last group that was given a place.</summary>
    private int eventIndex = -1;
    private bool refreshDirty;

    public void CompletedAchievementGroup() => refreshDirty = true;

    /// <summary>Lists the achievements of a group.</summary>
    public void OnClick_Achievement(UIMiniAchieveSlot target)
    {
        if (target.tblEventHUD is { } group && Global.UIManager.GetUI<UI_AchievementTooltip>() == null)
            Global.UIManager.OpenUI<UI_AchievementTooltip>(false)?.Init(target.Transform, group, static id => TryGetReward(id));
    }

    protected override void OnCreated()
    {
        foreach (var slot in achievementSlotList) slot.Owner.SetActive(false);
    }

    protected override void OnStarted()
    {
        Global.EventTriggerManager.AddListener(OnAchievementChange, QXEventTriggerType.AchievementChange);
        // Nobody looks for rewards in the middle of a battle.
        if (Global.GameManager.IngameSetting.World.IsDuel) Owner.SetActive(false);
        else refreshDirty = true;
        if (Global.GameManager.IngameSetting.WorldType == eWorldType.Town) return;
        foreach (var slot in achievementSlotList) slot.Fold();
    }

    protected override void OnDestroyed() => Global.EventTriggerManager?.DetachListener(OnAchievementChange, QXEventTriggerType.AchievementChange);

    protected override void OnFrame()
    {
        if (!refreshDirty) return;
        refreshDirty = false;
        AddNextAchieve();
    }

    private static void TryGetReward(int achievementId)
    {
        if (AchievementRewards.DoesFirstWait(achievementId)) AchievementRewards.Claim(achievementId).LeaveRunning();
    }

    private static bool HasRewards(EventHUD group) => group.tblAchievements.Exists(static row => !AchievementRewards.IsFirstTaken(row.AchievementID));

    private void AddNextAchieve()
    {
        while (Array.Find(achievementSlotList, static slot => !slot.Owner.Active) is { } free && eventIndex + 1 < EventHUD.Array_.Length)
            if (EventHUD.Array_[++eventIndex] is var group && HasRewards(group)) free.SetData(this, group);
        Owner.SetActive(Array.Exists(achievementSlotList, static slot => slot.Owner.Active));
    }

    private void OnAchievementChange(object[] args)
    {
        if (args is not [List<t_achievement> changes, ..]) return;
        foreach (var change in changes) Array.Find(achievementSlotList, slot => slot.achievementId == change.achievement_id)?.RefreshAchievement();
    }
}
