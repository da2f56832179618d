/*
 * Shows one achievement and lets its reward be claimed. SetAchieveInfo draws everything and keeps
 * the table row and the callback; Refresh calls it again with the flags and count from the
 * player's records, so it does nothing before a first SetAchieveInfo. A press on the button asks
 * AchievementRewards for the reward and runs the callback if that succeeds.
 */
using System.Globalization;
using DB;
using DB.game;
using Engine.UI;
using TBL.AchievementTable;
using TBL.RewardTable;
using UIExtension;

namespace Game;

/// <summary>An achievement: the step that it is at, what that gives, and the button that takes it.</summary>
public sealed partial class AchieveSlot : Component
{
    private const int Claim = 60000205, Claimed = 60000206;

    [Authored] private Image _achieveIcon = null!;
    [Authored] private TextGraphic _achieveName = null!;
    [Authored] private TextGraphic _achieveDesc = null!;
    [Authored] private TextGraphic _achieveProgressText = null!;
    [Authored] private Slider _achieveProgressSlider = null!;
    [Authored] private Button _rewardBtn = null!;
    [Authored] private ButtonLook _rewardBtnLook = null!;
    [Authored] private TextGraphic _rewardBtnText = null!;
    [Authored] private SceneObject _rewardComplete = null!;
    [Authored] private RewardItemSlot[] _rewardItemSlots = [];

    private Achievement? _tblData;
    private Action? _onReward;

    /// <param name="onReward">Runs when the reward has been taken.</param>
    public void SetAchieveInfo(Achievement tblData, int level, bool isComplete, bool isReward, long count, Action onReward)
    {
        (_tblData, _onReward) = (tblData, onReward);
        // After the last step the slot stays on it: with 3 steps, level 3 becomes 2. The same
        // index reads the names, descriptions and rewards, so those arrays must be as long as
        // TypeAmount.
        level = Math.Min(level, tblData.TypeAmount.Length - 1);
        _achieveIcon.Sprite = Global.UIManager.GetIconSprite(tblData.IconPath, true);
        _achieveName.SetText(tblData.AchievementName[level]);
        _achieveDesc.SetText(tblData.ObjectiveDescription[level]);
        // A finished step passes the largest number, which ShowProgress cuts down to the target,
        // so it reads 100% whatever the count says.
        ShowProgress(tblData.TypeAmount[level], isComplete || isReward ? long.MaxValue : count);
        _rewardItemSlots.Show(FixedReward.Map_.GetValueOrDefault(tblData.RewardID[level])
            ?.Parts(RecordHost.Player.class_type, RewardKind.Experience, RewardKind.Cost, RewardKind.Item, RewardKind.Title, RewardKind.ClassItem) ?? []);
        var canClaim = isComplete && !isReward;
        _rewardBtn.Interactable = canClaim;
        _rewardBtnLook.Kind = canClaim ? ButtonKind.Main : ButtonKind.Secondary;
        if (canClaim) _rewardBtn.OnClick.Set(() => OnClick_Reward(tblData.AchievementID).LeaveRunning());
        else _rewardBtn.OnClick.RemoveAll();
        // A step that is not complete also reads as claimable, but its button is disabled.
        _rewardBtnText.SetText(isComplete && isReward ? Claimed : Claim);
        _rewardComplete.SetActive(isReward);
    }

    /// <summary>Shows what the records say now; without a record it stays as it is.</summary>
    public void Refresh()
    {
        if (_tblData is { } row && RecordHost.Player.achievement.Find(held => held.achievement_id == row.AchievementID) is { } held)
            SetAchieveInfo(row, held.level, held.is_completed, held.is_reward, held.count, _onReward!);
    }

    public async Task OnClick_Reward(int achievementId)
    {
        // Nothing is redrawn here; showing the new state is left to the callback.
        if (await AchievementRewards.Claim(achievementId)) _onReward?.Invoke();
    }

    private void ShowProgress(long target, long count)
    {
        var shown = Math.Min(count, target);
        // A target of 0 gives an empty bar instead of a division by zero.
        var ratio = target > 0 ? (float)shown / target : 0;
        // The cast cuts off the fraction, so 199 of 200 reads "99% (199 / 200)" and 100% appears
        // once the target is reached.
        _achieveProgressText.Text = string.Create(CultureInfo.InvariantCulture, $"{(int)(ratio * 100)}% ({shown:N0} / {target:N0})");
        _achieveProgressSlider.Value = ratio;
    }
}
