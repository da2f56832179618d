namespace Game;

/// <summary>Runs honor battles.</summary>
public partial class PVPHonorGameManager : BattleGameManager
{
    public static bool IsHonorBattleTime => Unbuilt.Answer(false);

    /// <summary>Whether the next battle is near; announces it when the time has come.</summary>
    public static bool ShowNextHonorBattleAlarm() => Unbuilt.Answer(false);
}
