/*
 * Lists one group's achievements beside a target and keeps their buttons current while it is open.
 * Init places the tooltip, fills the rows and hands them the caller's callback for taking rewards.
 * From OnOpenComplete until it is closed or destroyed it listens for AchievementChange, through
 * which a taken reward finds its way back to the rows.
 */
using System.Numerics;
using DB.game;
using Engine.UI;
using TBL.AchievementTable;
using TBL.ClientOnlyTable;
using UIExtension;

namespace Game;

/// <summary>Lists a group of achievements beside its place over the world.</summary>
public sealed partial class UI_AchievementTooltip : UIWidget
{
    /// <summary>
    /// Added to the target's top edge in its own coordinates, before the change to world space: a
    /// top at 40 gives 48. A target that is no Rect gets no gap.
    /// </summary>
    private const float Gap = 8;

    [Authored] private ToolTipComponent? toolTipComponent;
    [Authored] private TextGraphic? txtEventName;
    [Authored] private ListView scrollRect = null!;

    private List<Achievement> tblAchievements = [];
    private Action<int>? onClickGetRewardCallback;

    public void Init(Transform target, EventHUD tblEventHUD, Action<int> get_reward_callback)
    {
        (onClickGetRewardCallback, tblAchievements) = (get_reward_callback, tblEventHUD.tblAchievements);
        // Above its place, which stays to be seen.
        var corner = target is Rect place ? place.ToWorld(new Vector3(place.Min.X, place.Max.Y + Gap, 0)) : target.Position;
        toolTipComponent.Live()?.ShowToolTip(corner, null, 0);
        txtEventName.SetText(tblEventHUD.Title);
        scrollRect.Show<UI_SimpleAchievementListItem>(tblAchievements.Count, (item, index) =>
        {
            item.onGetRewardCallback = onClickGetRewardCallback;
            item.Init(tblAchievements[index], 0);
        }, fromTop: true);
        // Starts at the first achievement whose reward waits. FindIndex gives −1 if there is none,
        // which Max turns into the top row.
        scrollRect.MoveTo(Math.Max(0, tblAchievements.FindIndex(static row => AchievementRewards.DoesFirstWait(row.AchievementID))));
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        Global.EventTriggerManager.AddListener(OnUpdateAchievement, QXEventTriggerType.AchievementChange);
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        Global.EventTriggerManager.DetachListener(OnUpdateAchievement, QXEventTriggerType.AchievementChange);
    }

    protected override void OnDestroyed()
    {
        // Also covers a tooltip destroyed without having been closed; the manager may be gone by
        // then.
        Global.EventTriggerManager?.DetachListener(OnUpdateAchievement, QXEventTriggerType.AchievementChange);
        base.OnDestroyed();
    }

    private void OnUpdateAchievement(object[] args)
    {
        if (args is not [List<t_achievement> changes, ..]) return;
        // Only rows now shown need this, since a row that is filled later reads its state in Init.
        foreach (var row in scrollRect.Shown)
            if (row.GetComponent<UI_SimpleAchievementListItem>() is { } item && changes.Exists(change => change.achievement_id == item.achievementID)) item.UpdateButtonState();
    }
}
