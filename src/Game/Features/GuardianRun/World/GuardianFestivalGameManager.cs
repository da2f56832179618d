using System.Collections;
using DB.festival;
using MultiGame;
using MultiGame.GuardianRun;
using TBL.GuardianRun;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>What goes on at the guardians' race: the state of the present one, its runners, and whom the player cheers on.</summary>
public partial class GuardianFestivalGameManager : BattleGameManager
{
    private readonly List<GuardianRunnerInfo> _runnerInfos = [];

    /// <summary>Stakes whose runners have not come yet.</summary>
    private List<t_guardian_run_encouragement> _prevRunEncouragements = [];

    private GuardianFestivalSceneSetting? _guardianFestivalSceneSetting;

    /// <summary>When the present state was told, by the servers' clock.</summary>
    public DateTime ChannelStateUpdateTime { get; private set; }

    /// <summary>None until the channel has told it.</summary>
    public ChannelStateInfoBase? ChannelState { get; private set; }

    /// <summary>By lane.</summary>
    public IReadOnlyList<GuardianRunnerInfo> RunnerInfos => _runnerInfos;

    /// <summary>The player has something on the present race.</summary>
    public bool HavingEncourage { get; private set; }

    /// <summary>The rules of the race; none where the tables lack them.</summary>
    public static BaseValue? Rules => BaseValue.Array_.FirstOrDefault();

    /// <summary>How much one encouragement costs.</summary>
    public static int UnitPrice => Rules?.ExchangeCostValue ?? 0;

    /// <summary>One race is on, and one can cheer for it.</summary>
    public bool IsOpen => ChannelState?.State == eGuardianRunChannelState.ENCOURAGEMENT && UnitPrice > 0;

    public override IEnumerator OnGameStartFinal()
    {
        yield return base.OnGameStartFinal();
        yield return StartPage();
        foreach (var peer in Level.Instance.Live()?.BaseNetworkMgr.Live()?.Peers ?? []) AddRunnerInfo(peer);
        ShowTrack();
    }

    /// <summary>Over the player's head and the fence, however steeply he looks down elsewhere.</summary>
    public void ShowTrack() => FollowCamera.Live()?.SetCustomSetting(8, 32, 10, 16);

    public override void OnLevelStart(ManagerSetting managerSetting)
    {
        base.OnLevelStart(managerSetting);
        _guardianFestivalSceneSetting = Scenes.FindComponent<GuardianFestivalSceneSetting>();
    }

    public override void OnNetJoinPlayer(NetObject obj)
    {
        AddRunnerInfo(obj);
        base.OnNetJoinPlayer(obj);
    }

    public override void OnNetRemove(int networkSceneId, bool isImmediate)
    {
        RemoveRunnerInfo(networkSceneId);
        base.OnNetRemove(networkSceneId, isImmediate);
    }

    /// <summary>Lists a runner, once; whoever is no runner, or in no table, is left out.</summary>
    public void AddRunnerInfo(NetObject? obj)
    {
        if (obj is not NetGuardianRunner runner || !GuardianRow.Map_.TryGetValue(runner.tblID, out var row)) return;
        if (FindEntry(row.ID) is not { } entry) return;
        var known = FindRunner(runner.networkSceneID);
        RemoveRunnerInfo(runner.networkSceneID);
        var info = new GuardianRunnerInfo(runner, entry.EntryNumber, row) { encourageTotalCount = known?.encourageTotalCount ?? 0 };
        // Each time the player added something to a lane is a stake of its own.
        foreach (var stake in _prevRunEncouragements.FindAll(stake => stake.play_index == ChannelState?.PlayIndex && stake.lane_number == info.laneNumber))
        {
            _prevRunEncouragements.Remove(stake);
            info.encourageTotalCount += UnitsOf(stake);
            HavingEncourage |= info.encourageTotalCount > 0;
        }
        _runnerInfos.Add(info);
        _runnerInfos.SortStably(static (a, b) => a.laneNumber.CompareTo(b.laneNumber));
    }

    public void RemoveRunnerInfo(int networkSceneId) => _runnerInfos.Remove(FindRunner(networkSceneId)!);

    public GuardianRunnerInfo? FindRunner(int networkSceneId) => _runnerInfos.Find(info => info.networkSceneId == networkSceneId);

    public static GuardianRunSequence? FindEntry(int guardian) => Array.Find(GuardianRunSequence.Array_, row => row.GuardianID == guardian);

    public void UpdateMemberCount(int playerCount) => ChannelState?.PlayerCount = playerCount;

    /// <summary>The race goes on to its next state.</summary>
    public void UpdateFestivalChannelInfo(ChannelStateInfoBase channelState)
    {
        var (last, lastDay) = (ChannelState, ChannelStateUpdateTime);
        (ChannelState, ChannelStateUpdateTime) = (channelState, NetworkDevice.Now);
        _prevRunEncouragements.RemoveAll(stake => stake.play_index != channelState.PlayIndex);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.GuardianFestivalStateChanged);
        switch (channelState.State)
        {
            case eGuardianRunChannelState.RUNNING when last is not null:
                _guardianFestivalSceneSetting.Live()?.ShowRaceStartEffect();
                break;
            case eGuardianRunChannelState.RUNNING_FINISHED when last is not null:
                _guardianFestivalSceneSetting.Live()?.ShowRaceEndEffect();
                break;
            case eGuardianRunChannelState.SELECTING_RUNNERS:
                if (!HavingEncourage) break;
                HavingEncourage = false;
                GetGuardianRunEncouragementResults(true, isKnown =>
                {
                    if (isKnown) TellWinner(last?.PlayIndex ?? -1, lastDay);
                });
                break;
        }
    }

    /// <summary>What the player has on the runners, told as he comes in.</summary>
    public void OnGuardianRunEncouragements(List<t_guardian_run_encouragement> runEncouragements)
    {
        _prevRunEncouragements = ChannelState is null ? [.. runEncouragements] : [];
        if (ChannelState is null) return;
        // A lane has as many stakes as the player has placed there.
        foreach (var lane in runEncouragements.Where(stake => stake.play_index == ChannelState.PlayIndex).GroupBy(static stake => stake.lane_number))
        {
            if (_runnerInfos.Find(info => info.laneNumber == lane.Key) is not { } runner) _prevRunEncouragements.AddRange(lane);
            else if ((runner.encourageTotalCount = lane.Sum(UnitsOf)) > 0) HavingEncourage = true;
        }
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.GuardianFestivalStateChanged);
    }

    /// <summary>None as long as the tables give an encouragement no price.</summary>
    public static int UnitsOf(long amount) => UnitPrice > 0 ? (int)(amount / UnitPrice) : 0;

    private static int UnitsOf(t_guardian_run_encouragement stake) => UnitsOf(stake.amount);

    /// <summary>A runner of the present race.</summary>
    public sealed class GuardianRunnerInfo(NetGuardianRunner runner, int entryNumber, GuardianRow tblGuardian)
    {
        public readonly int networkSceneId = runner.networkSceneID;
        public readonly int entryNumber = entryNumber;
        public readonly int laneNumber = runner.LaneNumber;
        public readonly eGuardianRunConditionType condition = runner.Condition;
        public readonly GuardianRow tblGuardian = tblGuardian;
        public readonly float winRato = runner.WinRatio;
        public readonly float todayWinRatio = runner.TodayWinRatio;

        /// <summary>How often the player has encouraged it.</summary>
        public int encourageTotalCount;
    }
}
