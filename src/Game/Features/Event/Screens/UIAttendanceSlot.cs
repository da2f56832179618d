/*
 * Draws one day of an attendance board and plays the moment it is taken. Set looks up the day's
 * reward, keeps its first part in _part, and wires the icon, light and button to it. Check starts
 * a routine that plays the tick and then opens the common reward popup, filled from that same
 * _part. Set has to come before Check, because the popup shows whatever part was stored last.
 */
using System.Collections;
using System.Globalization;
using DB;
using Engine.UI;
using TBL.AttendanceReward;
using TBL.RewardTable;

namespace Game;

/// <summary>A day of the board: what it gives, and whether that waits or was taken.</summary>
public sealed partial class UIAttendanceSlot : Component
{
    private static readonly int s_idle = TextHash.Of("Anim_ResItemSlot01_Idle"), s_taken = TextHash.Of("Anim_ResItemSlot01_Check"), s_check = TextHash.Of("Anim_ResItemSlot01_CheckON");

    /// <summary>
    /// Only parts of these kinds are asked of a reward. PlayCheck has a case for each, so a kind
    /// added here needs one there too, or its popup opens unfilled.
    /// </summary>
    private static readonly RewardKind[] s_kinds =
        [RewardKind.Experience, RewardKind.Cost, RewardKind.Item, RewardKind.ClassItem, RewardKind.Title, RewardKind.Guardian];

    [Authored] private TextGraphic textAttendanceCount = null!;
    [Authored] private RewardItemSlot _reward = null!;

    /// <summary>Shines in the colour of the gift's grade until that is taken.</summary>
    [Authored] private Image _light = null!;
    [Authored] private SceneObject goRewardGive = null!;
    [Authored] private Button btnAttendance = null!;
    [Authored] private Animator animRewardControl = null!;

    private RewardPart _part;

    /// <summary>
    /// Only the two item kinds are looked up for a grade; the rest count as grade 0, which still
    /// picks a colour for the light.
    /// </summary>
    private short Grade => _part.Kind is RewardKind.Item or RewardKind.ClassItem ? new t_local_item(_part.Id).GetGrade() : (short)0;

    /// <param name="take">Takes the reward, once it waits.</param>
    public void Set(DailyAttendanceReward data, bool isTakeReward, bool isGiveReward, int slotIndex, Action take)
    {
        Owner.SetActive(true);
        textAttendanceCount.Text = (slotIndex + 1).ToString(CultureInfo.InvariantCulture);
        // A reward that is not in the table, or has no part of these kinds for the player's class,
        // ends as the default part. Its Count of 0 then skips the icon and keeps the light off.
        _part = FixedReward.Map_.GetValueOrDefault(data.RewardID)?.Parts(RecordHost.Player.class_type, s_kinds).FirstOrDefault() ?? default;
        if (_part.Count > 0) _reward.Show(_part);
        _light.Show(_part.Count > 0 && !isTakeReward);
        _light.Color = Const.ItemGradeColor.GetGraedColor(Grade);
        goRewardGive.SetActive(isGiveReward);
        _reward.onClickSlotCallback = isGiveReward ? _ => take() : null;
        // Hands the press on to the icon, so button and icon answer alike.
        btnAttendance.OnClick.Set(() => _reward.OnPointerClick(null));
        animRewardControl.Play(isTakeReward ? s_taken : s_idle);
    }

    /// <summary>Marks the day as taken, and then shows what was given.</summary>
    public void Check() => StartRoutine(PlayCheck());

    private IEnumerator PlayCheck()
    {
        // The routine goes on to the popup only after this step has run, so the tick is seen
        // first.
        yield return animRewardControl.PlayOut(s_check);
        if (Global.UIManager.OpenUI<UICommonRewardPopup>(false) is not { } popup) yield break;
        switch (_part.Kind)
        {
            case RewardKind.Experience: popup.InitAttendanceExp(_part.Count); break;
            case RewardKind.Cost: popup.InitAttendanceCost((eCostType)_part.Id, (int)_part.Count); break;
            case RewardKind.Item or RewardKind.ClassItem: popup.InitAttendanceItem(new t_local_item(_part.Id), (int)_part.Count); break;
            case RewardKind.Title: popup.InitAttendanceTitle((short)_part.Id); break;
            case RewardKind.Guardian: popup.InitAttendanceGuardian(_part.Id, 0); break;
        }
    }
}
