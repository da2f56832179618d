using DB;
using DB.game;

namespace Game;

/// <summary>
/// The guardians that are away exploring, and those that have come back and wait to be welcomed. Screens that have asked the server for a
/// change tell it afterwards.
/// </summary>
public sealed partial class GuardianExplorationInfoManager : GlobalManager
{
    private readonly List<t_guardian> _exploringGuardianList = [], _explorationEndGuardianList = [];
    private int _prevUpdateSecond;

    /// <summary>Begins with the records of a character.</summary>
    public void Initialize()
    {
        _prevUpdateSecond = 0;
        _exploringGuardianList.Clear();
        _explorationEndGuardianList.Clear();
        foreach (var guardian in RecordHost.Player.guardianList)
            if (guardian is { tblGuardian: not null, isExploring: true }) _exploringGuardianList.Add(guardian);
    }

    /// <summary>Somebody is out on this exploration, or back from it and not yet welcomed.</summary>
    public bool IsExploringChapter(int infoID) => GetExploringGuardian(infoID) is not null;

    public t_guardian? GetExploringGuardian(int infoID) => Find(_exploringGuardianList, infoID) ?? Find(_explorationEndGuardianList, infoID);

    /// <summary>A guardian has come back with something.</summary>
    public bool HasExplorationReward() => _explorationEndGuardianList.Count > 0;

    public bool HasExplorationReward(int infoID) => Find(_explorationEndGuardianList, infoID) is not null;

    /// <summary>How many places are taken; who waits to be welcomed keeps his.</summary>
    public int GetExploringGuardianCount() => _exploringGuardianList.Count + _explorationEndGuardianList.Count;

    public void AddExploringGuardian(t_guardian? guardian)
    {
        if (guardian is { isExploring: true }) _exploringGuardianList.Add(guardian);
    }

    /// <summary>Forgets who was called back.</summary>
    public void RemoveExploringGuardian() => _exploringGuardianList.RemoveAll(static guardian => !guardian.isExploring);

    /// <summary>Forgets who was welcomed.</summary>
    public void RemoveExplorationEndGuardian() => _explorationEndGuardianList.RemoveAll(static guardian => guardian.exploration_reward);

    public override void OnUpdate(float deltaTime)
    {
        if (_exploringGuardianList.Count == 0) return;
        var second = (int)Clock.RealTime;
        if (second == _prevUpdateSecond) return;
        _prevUpdateSecond = second;
        for (var i = _exploringGuardianList.Count - 1; i >= 0; i--)
        {
            var guardian = _exploringGuardianList[i];
            if (guardian.exploration_end_time > NetworkDevice.Now) continue;
            _explorationEndGuardianList.Add(guardian);
            _exploringGuardianList.RemoveAt(i);
            Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.GuardianExplorationRewardUpdate);
        }
    }

    private static t_guardian? Find(List<t_guardian> guardians, int exploration)
    {
        foreach (var guardian in guardians)
            if (guardian.exploration_id == exploration) return guardian;
        return null;
    }
}
