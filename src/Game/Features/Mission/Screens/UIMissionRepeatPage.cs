using DB;
using Engine.UI;
using TBL.Mission;

namespace Game;

/// <summary>The repeated missions, in the order of their places in the records.</summary>
public sealed partial class UIMissionRepeatPage : Component
{
    private const int Slots = 4;

    [Authored] private ListView _missionScrollView = null!;

    private UIMissionPage _missionPage = null!;

    public void Init(UIMissionPage missionPage_) => _missionPage = missionPage_;

    public void SetMissionScrollView(bool resetPos)
    {
        _missionScrollView.Show<UIMissionRepeatSlot>(Slots, (row, index) => row.SetData(index, _missionPage.OnClickChangeCallBack, _missionPage.OpenMissionDescPopup, OnMissionCallBack), resetPos);
        if (FindReward() is not (> 0 and var place)) return;
        // A list that has just been shown does not know its height.
        Canvas.UpdateAll();
        _missionScrollView.MoveTo(place);
    }

    /// <param name="reward_">A reward was taken.</param>
    public void OnMissionCallBack(bool reward_)
    {
        SetMissionScrollView(false);
        if (reward_) _missionPage.SetToggleNoti();
    }

    /// <summary>The records have changed.</summary>
    public void Refresh() => _missionScrollView.RefreshShown();

    private static int FindReward()
    {
        var missions = RecordHost.Player.mission_info;
        for (var slot = 0; slot < Slots; slot++)
            if (!missions.is_reward_repeat[slot] && RepeatMissionList.Map_.TryGetValue(missions.repeat_mission_list_id[slot], out var row)
                && missions.repeat_mission_progress_count[slot] >= row.Quantity) return slot;
        return -1;
    }
}
