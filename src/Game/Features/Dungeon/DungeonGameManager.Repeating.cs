using DB;
using OutGame;

namespace Game;

// A dungeon can begin again by itself, as long as one plays it alone.
public partial class DungeonGameManager
{
    /// <summary>The same dungeon begins again by itself.</summary>
    public static bool AutoRepeatOn => Runs.IsOn;

    /// <summary>But not after the present run.</summary>
    public static bool AutoRepeatStopped => Runs.IsStopped;

    public static int AutoRepeatCompleteCount => Runs.Count;

    public static int AutoRepeatStartLevel => Runs.StartLevel;

    /// <summary>All that this row of runs has brought.</summary>
    public static List<RewardInfo> AutoRepeatRewardList => Runs.Rewards;

    private static RepeatedRuns Runs => InPlay.Of<RepeatedRuns>();

    public static string GetAutoRepeatPlayerPrefs() => $"{RecordHost.Player.character_uid}__AutoRepeat_On__";

    /// <summary>As the character chose it the last time.</summary>
    public static void LoadAutoRepeatOnOff() => Runs.IsOn = Preferences.GetInt(GetAutoRepeatPlayerPrefs()) == 1;

    public static void SetAutoRepeatOn(bool isOn, bool save)
    {
        Runs.IsOn = isOn;
        if (save) Preferences.SetInt(GetAutoRepeatPlayerPrefs(), isOn ? 1 : 0);
    }

    /// <summary>Whoever is alone in his party and has room in his bag can repeat.</summary>
    public static bool IsAutoRepeatEnableStatus() => Global.PartyManager.GetPartyUserCount() == 1 && HasRoom();

    /// <summary>A new row of runs begins.</summary>
    public static void StartAutoRepeat()
    {
        Runs.Rewards.Clear();
        (Runs.Count, Runs.IsStopped, Runs.StartLevel) = (0, false, RecordHost.Player.character.level);
    }

    public static void StopAutoRepeat() => Runs.IsStopped = true;

    public static void CancelStopAutoRepeat() => Runs.IsStopped = false;

    public static void AddAutoRepeatReward(RewardInfo rewardInfo)
    {
        if (AutoRepeatOn) Runs.Rewards.Add(rewardInfo);
    }

    public static void AddAutoRepeatReward(List<RewardInfo> rewardInfo)
    {
        if (AutoRepeatOn) Runs.Rewards.AddRange(rewardInfo);
    }

    public static void AutoRepeatComplete()
    {
        if (AutoRepeatOn) Runs.Count++;
    }

    internal static bool HasRoom() => RecordHost.Player.character.MaxInventoryCount > RecordHost.Player.UsedRoom;
}
