using DB;
using DB.game;
using TBL.Mission;
using static Game.QXEventTriggerType;

namespace Game;

/// <summary>
/// Repeated missions have to wait after their reward. This counts the time on the servers' clock, and then asks for the next one.
/// </summary>
public sealed partial class RepeatMissionManager : GlobalManager
{
    private const int Slots = 4;

    private readonly bool[] _Waiting = new bool[Slots];
    private readonly int[] _WaitingRemainSecond = new int[Slots];

    /// <summary>Which rewards were taken when the flags were read last.</summary>
    private readonly bool[] _taken = new bool[Slots];
    private int _prevUpdateSecond;

    private static t_mission_info Missions => RecordHost.Player.mission_info;

    /// <summary>Begins with the records of a character.</summary>
    public void Initialize()
    {
        Array.Clear(_Waiting);
        Array.Clear(_WaitingRemainSecond);
        Global.EventTriggerManager.AddListener(OnMissionInfoChange, MissionInfoChange);
        RefreshRepeatMissionInfo();
    }

    /// <summary>Looks which places wait.</summary>
    public void RefreshRepeatMissionInfo()
    {
        for (var i = 0; i < Slots; i++)
        {
            _taken[i] = Missions.is_reward_repeat[i];
            if (FindRow(i) != null) _Waiting[i] = _taken[i];
        }
        _prevUpdateSecond = 0;
    }

    public bool GetWaitingValue(int index_) => (uint)index_ < Slots && _Waiting[index_];

    public int GetWaitingRemainSecond(int index_) => (uint)index_ < Slots ? _WaitingRemainSecond[index_] : 0;

    public override void OnUpdate(float deltaTime)
    {
        var second = (int)Clock.RealTime;
        if (second == _prevUpdateSecond || !IsInChannel()) return;
        _prevUpdateSecond = second;
        for (var i = 0; i < Slots; i++)
            if (_Waiting[i] && FindRow(i) is { } row) Count(i, Missions.repeat_last_reward_time[i].AddSeconds(row.RepeatTime) - NetworkDevice.Now);
    }

    private static bool IsInChannel() =>
        Global.IsInGame && Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live() is { IsChannelLoadingComplete: true }
        && Global.NetworkDevice.GetMultiGameServerPrx().Value != null;

    private static RepeatMissionList? FindRow(int slot) => RepeatMissionList.Map_.GetValueOrDefault(Missions.repeat_mission_list_id[slot]);

    private void Count(int slot, TimeSpan remain)
    {
        _WaitingRemainSecond[slot] = Math.Max(0, (int)remain.TotalSeconds);
        if (remain > TimeSpan.Zero) return;
        _Waiting[slot] = false;
        RequestMissionRefresh(slot).LeaveRunning();
    }

    /// <summary>The new mission comes with the records. Without an answer it is asked for again.</summary>
    private async Task RequestMissionRefresh(int slot)
    {
        var page = Global.UIManager.GetCurScene() as UIMissionPage;
        var mission = (short)Missions.repeat_mission_id[slot];
        if (await Requests.Ask(server => server.RefreshRepeatMission(mission), quiet: page == null, onFailure: () => _Waiting[slot] = true)) page.Live()?.RefreshRepeatMission();
    }

    /// <summary>A reward that was taken shows in the records, perhaps only after its answer.</summary>
    private void OnMissionInfoChange(object[] args)
    {
        for (var i = 0; i < Slots; i++)
            if (_taken[i] != Missions.is_reward_repeat[i]) (_taken[i], _Waiting[i], _prevUpdateSecond) = (!_taken[i], !_taken[i], 0);
    }
}
