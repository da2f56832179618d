/*
 * Shows one step of a monthly mission as claimed, receivable or still out of reach, and reports
 * clicks on it. SetData works out the state from the player's records and keeps it in fields for
 * the click handler.
 */
using DB;
using Engine.UI;
using TBL.Mission;

namespace Game;

/// <summary>A step of the month's mission.</summary>
public sealed partial class UIMissionRewardSlot : Component
{
    [Authored] private Button _missionRewardBtn = null!;
    [Authored] private Image _missionRewardImg = null!;
    [Authored] private TextGraphic _missionCountText = null!;
    [Authored] private SceneObject _receivableEffect = null!;
    [Authored] private SceneObject _receivedImg = null!;

    private int _rewardID = -1;
    private bool _receivable;
    private Action<int, bool>? _onClickCallBack;

    public void SetData(MonthlyMission month, int index_, Action<int, bool> onClickCallBack_)
    {
        var missions = RecordHost.Player.mission_info;
        // The shorter of the two arrays decides how many steps there are; a slot beyond it is
        // hidden.
        var isThere = index_ < month.Quantity.Length && index_ < month.RewardID.Length;
        Owner.SetActive(isThere);
        if (!isThere) return;
        var isClaimed = index_ < missions.reward_monthly_index;
        (_onClickCallBack, _rewardID) = (onClickCallBack_, month.RewardID[index_]);
        // With quantities 10, 20 and 30, a progress of 20 and a reward_monthly_index of 1, step 0
        // is claimed, step 1 receivable and step 2 neither.
        _receivable = !isClaimed && missions.monthly_mission_progress_count >= month.Quantity[index_];
        _missionRewardImg.Sprite = Global.UIManager.GetIconSprite(isClaimed ? month.Open_Icon : month.Activate_Icon, true);
        _missionCountText.Text = month.Quantity[index_].ToString();
        _missionCountText.Show(!isClaimed);
        _receivableEffect.SetActive(_receivable);
        _receivedImg.SetActive(isClaimed);
    }

    /// <summary>
    /// Steps that cannot be received are reported too, with false.
    /// </summary>
    protected override void OnCreated() => _missionRewardBtn.OnClick.Set(() => _onClickCallBack?.Invoke(_rewardID, _receivable));
}
