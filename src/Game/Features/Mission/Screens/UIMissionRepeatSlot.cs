/*
 * Shows one repeated mission, either with its progress and button or, once its reward was taken,
 * with a countdown. SetData stores the index and callbacks and runs RefreshMissionInfo, which
 * reads the table row and the records afresh; after that OnFrame keeps only the countdown current.
 * Clicks act on the row and the _isCompleted left by the last refresh, so changed records need
 * another refresh.
 */
using DB;
using Engine.UI;
using TBL.Mission;

namespace Game;

/// <summary>A repeated mission. Once its reward is taken, the place tells when the next one comes.</summary>
public sealed partial class UIMissionRepeatSlot : UIMissionSlot
{
    private const int Go = 46000110, Claim = 46000120;

    private static readonly TimeTexts s_wait = new(Hours: 46000027);

    [Authored] private SceneObject _missionObj = null!;
    [Authored] private SceneObject _waitingObj = null!;
    [Authored] private TextGraphic _remainTimeText = null!;

    /// <summary>Hears of changes, and whether one was a reward.</summary>
    private Action<bool>? _onMissionCallBack;
    private int _secondShown;
    private RepeatMissionList? _repeatMissionList;

    public void SetData(int slotIndex_, Action<int, eCostType, int> onClickChangeCallBack_, Action<int> openMissionDescpopup_, Action<bool> onMissionRewardCallBack_)
    {
        (_missionIndex, _onClickChangeCallBack, _openMissionDescpopup, _onMissionCallBack) =
            (slotIndex_, onClickChangeCallBack_, openMissionDescpopup_, onMissionRewardCallBack_);
        RefreshMissionInfo();
    }

    public void RefreshMissionInfo()
    {
        // Forgets the last number, so the next waiting frame writes the text even if the same
        // second remains.
        _secondShown = -1;
        var row = _repeatMissionList = RepeatMissionList.Map_.GetValueOrDefault(Missions.repeat_mission_list_id[_missionIndex]);
        var isWaiting = Missions.is_reward_repeat[_missionIndex];
        _missionObj.SetActive(!isWaiting);
        _waitingObj.SetActive(isWaiting);
        if (isWaiting) return;
        if (row != null) _SetCategoryName(row.CategoryName);
        _ShowChange(row != null);
        // Has to run before the button is set, because it decides _isCompleted: 3 of 5 leads to
        // Go, 5 of 5 to Claim. Without a row the required count is 0, which does not count as
        // completed.
        _SetMission(row?.MissionDescription, row?.RewardID ?? 0, Missions.repeat_mission_progress_count[_missionIndex], row?.Quantity ?? 0);
        _SetMissionBtn(_isCompleted ? Claim : Go, _isCompleted ? ButtonKind.Main : ButtonKind.Secondary);
    }

    protected override void OnFrame()
    {
        var waiting = Global.RepeatMissionManager;
        // The remaining time is read only while the mission waits, and the text is written only
        // when the second has changed.
        if (!waiting.GetWaitingValue(_missionIndex) || waiting.GetWaitingRemainSecond(_missionIndex) is var second && second == _secondShown) return;
        _secondShown = second;
        _remainTimeText.Text = s_wait.Write(TimeSpan.FromSeconds(second));
    }

    protected override void _OnClickMissionBtn()
    {
        if (_repeatMissionList is not { } row) return;
        if (!_isCompleted) _Action(row.MissionObjectiveType, row.Argument, row.WorldMapID, row.SpecialNodeID, row.Contents, row.WordID);
        else if (!Missions.is_reward_repeat[_missionIndex] && RecordHost.Player.CanReceiveReward(row.RewardID))
            _RequestReceiveReward(eMissionType.Repeat, Missions.repeat_mission_id[_missionIndex], row.RepeatMissionID, OnReward).LeaveRunning();
    }

    protected override void _OnClickMissionChangeBtn()
    {
        // Without a price whose MissionGroup equals the row's ChangeCostType the click does
        // nothing.
        if (_repeatMissionList is { } row && Array.Find(DailyChangeCost.Array_, price => price.MissionGroup == row.ChangeCostType) is { } price)
            _onClickChangeCallBack?.Invoke(Missions.repeat_mission_id[_missionIndex], price.ChangeCostType, price.ChangeCost);
    }

    private void OnReward()
    {
        // Runs before the reward popup opens, and refreshes the manager before the page is told.
        Global.RepeatMissionManager.RefreshRepeatMissionInfo();
        _onMissionCallBack?.Invoke(true);
    }
}
