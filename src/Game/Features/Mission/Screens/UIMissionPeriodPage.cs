/*
 * Draws the daily or weekly missions, the time left and the steps of the month. Init must come
 * first, as the page's tabType decides the period. SetData draws everything for a newly chosen
 * tab, SetMissionScrollView only the list, and Refresh the rows on screen with the month. Requests
 * go out for a new day's missions and for a monthly reward, and both redraw from the records when
 * they succeed.
 */
using DB;
using Engine.UI;
using TBL.Mission;

namespace Game;

/// <summary>The missions of the day or the week, how long they can be done, and the rewards of the month.</summary>
public sealed partial class UIMissionPeriodPage : Component
{
    private const int BagIsFull = 4300000;

    private static readonly TimeTexts s_day = new(Hours: 46000060), s_week = new(Days: 46000070, Hours: 46000240), s_month = new(Days: 46000050, Hours: 46000230);

    [Authored] private TextGraphic _dailyMissionclearCountText = null!;
    [Authored] private Countdown _monthlyMissionRemainTime = null!;
    [Authored] private Image _monthlyMissionGauge = null!;

    /// <summary>One for each step of the month.</summary>
    [Authored] private UIMissionRewardSlot[] _monthlyMissionRewardSlots = [];
    [Authored] private Countdown _missionRemainTime = null!;
    [Authored] private ListView _missionScrollView = null!;
    [Authored] private UIMissionMonthlyRewardPopup monthlyRewardPopup = null!;

    private UIMissionPage _missionPage = null!;

    private static DB.game.t_mission_info Missions => RecordHost.Player.mission_info;

    /// <summary>
    /// Whatever is not Daily counts as weekly here, Repeat included, so callers must not draw this
    /// page on the Repeat tab.
    /// </summary>
    private bool IsDaily => _missionPage.tabType == UIMissionPage.MissionTabType.Daily;

    public void Init(UIMissionPage missionPage_)
    {
        _missionPage = missionPage_;
        _SetMonthlyMissionInfo();
    }

    /// <summary>Shows the tab that the player has chosen.</summary>
    public void SetData()
    {
        SetMissionScrollView(true);
        _SetMonthlyMissionInfo();
        var time = Global.TimeManager;
        _missionRemainTime.Show(IsDaily ? time.midnightDateTime : time.firstMondayOfWeek, IsDaily ? s_day : s_week);
        _monthlyMissionRemainTime.Show(time.firstDayOfMonth, s_month);
    }

    public void SetMissionScrollView(bool resetPos)
    {
        _missionScrollView.Show<UIMissionPeriodSlot>(
            PeriodRows.Count, (row, index) => row.SetData(IsDaily, index, _missionPage.OnClickChangeCallBack, _missionPage.OpenMissionDescPopup, _OnMissionRewardCallBack), resetPos);
        if (PeriodRows.FindReward(IsDaily) is not (> 0 and var line)) return;
        // A list that has just been shown does not know its height.
        Canvas.UpdateAll();
        _missionScrollView.MoveTo(line);
    }

    /// <summary>Asks for the missions of a new day, once.</summary>
    public void MissionRefresh()
    {
        if (GameNotificationManager.ShowNotification(GameNotificationType.MissionNoti)) GameNotificationManager.UpdateMissionRefreshInfo(false);
        // The flag is taken away as it is read, so a second call before the answer sends nothing.
        if (Global.TimeManager.RemoveFlagsWhenNeedToRefresh(ContentsRefreshFlag.RefreshMission)) _RequestMissionRefresh().LeaveRunning();
    }

    /// <summary>The records have changed.</summary>
    public void Refresh()
    {
        _missionScrollView.RefreshShown();
        _SetMonthlyMissionInfo();
    }

    /// <returns>False when the back key only closed what lies over the page.</returns>
    public bool OnClose()
    {
        if (!monthlyRewardPopup.Owner.Active) return true;
        monthlyRewardPopup.Owner.SetActive(false);
        return false;
    }

    private async Task _RequestMissionRefresh()
    {
        // A failed request puts the flag back, so that a later MissionRefresh can ask again.
        await Requests.Ask(server => server.RefreshMission(), onFailure: static () => Global.TimeManager.KeepFlags(ContentsRefreshFlag.RefreshMission));
        // The player may have left the page or gone to Repeat meanwhile, where SetData would draw
        // the weekly missions.
        if (this && _missionPage.tabType != UIMissionPage.MissionTabType.Repeat) SetData();
    }

    private void _SetMonthlyMissionInfo()
    {
        // Takes the first month in the table and the last of its quantities, which is the full
        // gauge. Without a row or a quantity nothing is drawn.
        if (MonthlyMission.Array_ is not [{ Quantity: [.., var last] } month, ..]) return;
        _dailyMissionclearCountText.Text = Missions.monthly_mission_progress_count.ToString();
        // The cast avoids whole-number division, and Max keeps a last quantity of 0 from dividing
        // by zero. With a last quantity of 20, a count of 15 fills 0.75 and one of 25 stays at 1.
        _monthlyMissionGauge.FillAmount = Math.Min(1, (float)Missions.monthly_mission_progress_count / Math.Max(1, last));
        foreach (var (step, slot) in _monthlyMissionRewardSlots.Index()) slot.SetData(month, step, _OnClickMonthlyMissionRewardSlot);
    }

    private void _OnClickMonthlyMissionRewardSlot(int rewardId_, bool receivable_)
    {
        // A step that cannot be received only shows its content. The bag is checked just before a
        // claim, so a preview works with a full one.
        if (!receivable_) monthlyRewardPopup.SetData(rewardId_);
        else if (RecordHost.Player.CheckInventoryIsFull()) Global.UIManager.OpenMsgPopup(BagIsFull);
        else _RequestReciveReward().LeaveRunning();
    }

    /// <summary>Takes the next reward, whichever of those that wait was pressed.</summary>
    private Task _RequestReciveReward()
    {
        // Read before the request, because the records may have moved on to the next step when the
        // answer comes, and the popup has to show the one that was claimed.
        var (mission, step) = (Missions.monthly_mission_id, Missions.reward_monthly_index);
        return Requests.Ask(server => server.RewardMission(eMissionType.Monthly, mission, step), reply =>
        {
            _SetMonthlyMissionInfo();
            Global.UIManager.OpenUI<UIQuestCompletePopup>(false)?.Init(eMissionType.Monthly, mission, step, reply.out_reward_info);
            AppsFlyerController.Ins.Live()?.SendEventLog("af_contents_mission_month");
        });
    }

    private void _OnMissionRewardCallBack(bool isDailyMission_)
    {
        // Keeps the scroll position unless another reward waits further down.
        SetMissionScrollView(false);
        // The month is redrawn after a daily reward only.
        if (isDailyMission_) _SetMonthlyMissionInfo();
        _missionPage.SetToggleNoti();
    }
}
