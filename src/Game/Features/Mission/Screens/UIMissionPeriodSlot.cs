/*
 * Fills one row of the period list and handles its buttons. SetData turns the line into a place in
 * the records, and ShowDaily or ShowWeekly reads that place and sets the texts, the progress and
 * the button. A press then claims a completed mission or, for an unfinished daily one, leads to
 * where it is done. The base class holds _missionIndex and _isCompleted, which both steps share.
 */
using DB;
using TBL.Mission;

namespace Game;

/// <summary>A daily or weekly mission.</summary>
public sealed partial class UIMissionPeriodSlot : UIMissionSlot
{
    private const int Go = 46000110, Claim = 46000120, Claimed = 46000130, NoOtherMission = 4300010;

    [Authored] private SceneObject _dimmedObj = null!;

    private Action<bool>? _onMissionRewardCallBack;
    private bool _isDailyMission = true;
    /// <summary>
    /// Set by ShowDaily only. A row that turns weekly keeps the old value, so _isDailyMission has
    /// to be asked before it is used.
    /// </summary>
    private DailyMissionList? _dailyMissionList;

    /// <summary>
    /// The daily mission at this place in the records; _dailyMissionList is the particular task now
    /// set for it. The group and the category name come from here, the goal and the reward from the
    /// other.
    /// </summary>
    private DailyMission? Place => DailyMission.Map_.GetValueOrDefault((short)Missions.daily_mission_id[_missionIndex]);

    public void SetData(bool isDailyMission_, int slotIndex_, Action<int, eCostType, int> onClickChangeCallBack_, Action<int> openMissionDescpopup_,
        Action<bool> onMissionRewardCallBack_)
    {
        (_isDailyMission, _onClickChangeCallBack, _openMissionDescpopup, _onMissionRewardCallBack) =
            (isDailyMission_, onClickChangeCallBack_, openMissionDescpopup_, onMissionRewardCallBack_);
        _missionIndex = isDailyMission_ ? PeriodRows.FindDaily(slotIndex_) : PeriodRows.FindWeekly(slotIndex_);
        // No table row belongs to this line, and −1 must not reach the record arrays.
        if (_missionIndex < 0) return;
        if (isDailyMission_) ShowDaily();
        else ShowWeekly();
    }

    protected override void _OnClickMissionBtn()
    {
        // An unfinished weekly mission does nothing when pressed.
        if (!_isCompleted)
        {
            if (_isDailyMission && _dailyMissionList is { } row)
                _Action(row.MissionObjectiveType, row.Argument, row.WorldMapID, row.SpecialNodeID, row.Contents, row.WordID);
            return;
        }
        var type = _isDailyMission ? eMissionType.Daily : eMissionType.Weekly;
        var mission = (_isDailyMission ? Missions.daily_mission_id : Missions.weekly_mission_id)[_missionIndex];
        // A daily reward belongs to the task in the list table, a weekly one to the mission
        // itself.
        var reward = _isDailyMission ? _dailyMissionList?.RewardID : WeeklyMission.Map_.GetValueOrDefault(mission)?.RewardID;
        // Without a table row, or when CanReceiveReward refuses, no request is sent.
        if (reward is not { } id || !RecordHost.Player.CanReceiveReward(id)) return;
        // A daily claim names both the mission and its task; a weekly one has no task and gives
        // its own id twice. The list row cannot be null here, since a daily reward id was just
        // read from it.
        _RequestReceiveReward(type, mission, _isDailyMission ? _dailyMissionList!.DailyMissionListID : mission, OnReward).LeaveRunning();
    }

    protected override void _OnClickMissionChangeBtn()
    {
        if (_dailyMissionList is not { } held || Place is not { } place) return;
        var level = RecordHost.Player.character.level;
        // The held mission can be among those counted, so it takes two to have another. At level
        // 30, rows for 1–20, 15–40 and 30–50 give two, as both limits are included, and the change
        // is offered. A group without a price row offers nothing.
        if (DailyMissionList.Array_.Count(row => row.MissionGroup == held.MissionGroup && row.Min_Level <= level && level <= row.Max_Level) < 2) Global.UIManager.OpenMsgPopup(NoOtherMission);
        else if (Array.Find(DailyChangeCost.Array_, row => row.MissionGroup == held.MissionGroup) is { } price)
            _onClickChangeCallBack?.Invoke(place.DailyMissionID, price.ChangeCostType, price.ChangeCost);
    }

    private void OnReward()
    {
        _onMissionRewardCallBack?.Invoke(_isDailyMission);
        AppsFlyerController.Ins.Live()?.SendEventLog(_isDailyMission ? "af_contents_mission_day" : "af_contents_mission_week");
    }

    private void ShowDaily()
    {
        _dailyMissionList = DailyMissionList.Map_.GetValueOrDefault(Missions.daily_mission_list_id[_missionIndex]);
        var isClaimed = Missions.is_reward_daily[_missionIndex];
        if (Place is { } place) _SetCategoryName(place.CategoryName);
        // Hidden once the reward is taken, for the DailyMissionClear group, and when the place has
        // no table row.
        _ShowChange(!isClaimed && Place is { MissionGroup: not eDailyMissionGroup.DailyMissionClear });
        _SetMission(_dailyMissionList?.MissionDescription, _dailyMissionList?.RewardID ?? 0, Missions.daily_mission_progress_count[_missionIndex], _dailyMissionList?.Quantity ?? 0);
        // Must follow _SetMission, since ShowState depends on _isCompleted for the progress just
        // given.
        ShowState(isClaimed);
    }

    private void ShowWeekly()
    {
        var row = WeeklyMission.Map_.GetValueOrDefault(Missions.weekly_mission_id[_missionIndex]);
        if (row != null) _SetCategoryName(row.CategoryName);
        _ShowChange(false);
        _SetMission(row?.MissionDescription, row?.RewardID ?? 0, Missions.weekly_mission_progress_count[_missionIndex], row?.Quantity ?? 0);
        ShowState(Missions.is_reward_weekly[_missionIndex]);
    }

    /// <summary>A weekly mission that is not done yet leads nowhere.</summary>
    private void ShowState(bool isClaimed)
    {
        _dimmedObj.SetActive(isClaimed);
        // Claimed is asked before completed, because a claimed mission can still be completed and
        // would otherwise offer its reward again.
        if (isClaimed) _SetMissionBtn(Claimed, ButtonKind.Secondary, isUsable: false);
        else if (_isCompleted) _SetMissionBtn(Claim, ButtonKind.Main);
        else _SetMissionBtn(_isDailyMission ? Go : 0, ButtonKind.Secondary);
    }
}
