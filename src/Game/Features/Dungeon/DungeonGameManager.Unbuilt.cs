namespace Game;

/// <summary>Runs dungeons, raids and hunting fields.</summary>
public partial class DungeonGameManager : BattleGameManager
{
    public static void SetAutoRepeatOn(bool isOn, bool save) => Unbuilt.Tell();

    /// <summary>The same dungeon begins again by itself.</summary>
    public static bool AutoRepeatOn => Unbuilt.Answer(false);

    public static void StopAutoRepeat() => Unbuilt.Tell();

    public static void CancelStopAutoRepeat() => Unbuilt.Tell();

    public static void AddAutoRepeatReward(OutGame.RewardInfo rewardInfo) => Unbuilt.Tell();
}
