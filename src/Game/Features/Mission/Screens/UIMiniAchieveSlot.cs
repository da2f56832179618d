/*
 * Goes through the achievements of one group in their listed order and shows the first that
 * AchievementRewards does not report as taken. SetData starts at the beginning; RefreshAchievement
 * updates the effect and steps on once the shown one is taken. When the group runs out, the slot
 * hides itself and tells its viewer. achievementIndex only moves forward until the next SetData.
 */
using System.Numerics;
using Engine.Tweens;
using Engine.UI;
using TBL.AchievementTable;
using TBL.ClientOnlyTable;
using UIExtension;

namespace Game;

/// <summary>A group of achievements over the world: shows the first whose reward has not been taken yet, and calls when it can be.</summary>
public sealed partial class UIMiniAchieveSlot : Component
{
    [Authored] private Button btnAchieve = null!;
    [Authored] private Image imgAchieveIcon = null!;
    [Authored] private TextGraphic? txtAchieveName;
    [Authored] private TweenRotation? tweenComplete;
    [Authored] private SceneObject? objCompleteFx;

    private UISimpleAchieveViewer? parent;
    private int achievementIndex;
    private Achievement? tblAchievement;

    public EventHUD? tblEventHUD { get; private set; }

    /// <summary>
    /// 0 while no achievement is shown, as after the group is completed.
    /// </summary>
    public int achievementId => tblAchievement?.AchievementID ?? 0;

    public void SetData(UISimpleAchieveViewer viewer, EventHUD tbl_event_hud)
    {
        (parent, tblEventHUD, achievementIndex) = (viewer, tbl_event_hud, 0);
        UpdateValidAchievement();
    }

    /// <summary>Leaves the sign alone, where there are other things to look at.</summary>
    public void Fold()
    {
        txtAchieveName.Show(false);
        // Makes the width equal to the height, so that a square is left once the name is hidden.
        if (Transform is Rect whole) whole.SizeDelta = new Vector2(whole.SizeDelta.Y);
    }

    public void RefreshAchievement()
    {
        ShowEffect();
        if (AchievementRewards.IsFirstTaken(achievementId)) UpdateValidAchievement();
    }

    protected override void OnStarted() => btnAchieve.OnClick.Set(() => parent.Live()?.OnClick_Achievement(this));

    /// <summary>
    /// Needs tblEventHUD, which SetData provides and Completed clears.
    /// </summary>
    private void UpdateValidAchievement()
    {
        var group = tblEventHUD!.tblAchievements;
        // Goes on from the present index instead of 0, so achievements already passed are not
        // looked at again.
        for (; achievementIndex < group.Count; achievementIndex++)
        {
            tblAchievement = group[achievementIndex];
            // achievementId reads tblAchievement, so this asks about the row assigned just above.
            if (AchievementRewards.IsFirstTaken(achievementId)) continue;
            imgAchieveIcon.ShowSprite(Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, tblAchievement.IconPath, true));
            // Names are matched to achievements by index; ElementAtOrDefault keeps a shorter list
            // of names from throwing.
            txtAchieveName.SetText(tblEventHUD.MessageID.ElementAtOrDefault(achievementIndex));
            Owner.SetActive(true);
            ShowEffect();
            return;
        }
        Completed();
    }

    private void ShowEffect()
    {
        var waits = AchievementRewards.DoesFirstWait(achievementId);
        objCompleteFx.Show(waits);
        // Leaves a tween that is already in the right state alone; there is also nothing to do
        // where the slot has none.
        if (tweenComplete == null || tweenComplete.Enabled == waits) return;
        tweenComplete.Enabled = waits;
        // A tween stopped halfway would leave the sign tilted.
        if (!waits) tweenComplete.Transform.LocalRotation = Quaternion.Identity;
    }

    private void Completed()
    {
        (tblAchievement, tblEventHUD) = (null, null);
        Owner.SetActive(false);
        Transform.SetAsLastSibling();
        parent.Live()?.CompletedAchievementGroup();
    }
}
