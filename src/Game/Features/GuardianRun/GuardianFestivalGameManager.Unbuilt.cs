namespace Game;

/// <summary>Runs the guardian race.</summary>
public partial class GuardianFestivalGameManager : BattleGameManager
{
    /// <summary>The player cheers a runner on.</summary>
    public bool havingEncourage => Unbuilt.Answer(false);
}
