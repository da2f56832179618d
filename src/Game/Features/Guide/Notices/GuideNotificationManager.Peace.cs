namespace Game;

// Whether the player has a moment for something else: nobody fights him.
public sealed partial class GuideNotificationManager
{
    private const int Fight = QXComponent.AttackState | QXComponent.SkillState | QXComponent.SkillChargingState | QXComponent.DamageState
        | QXComponent.KnockbackState | QXComponent.DodgeState | QXComponent.DeathState;

    /// <summary>Who is so near and has a hold of the player will bite.</summary>
    private const float AtHisHeels = 15;

    /// <summary>There are pauses in a fight, too.</summary>
    private const double SecondsOfPeace = 3;

    private double _peaceFrom;

    /// <summary>The last fight is over, and no blow has fallen since.</summary>
    public bool IsPeaceful => Clock.GameTime >= _peaceFrom;

    private static bool IsFighting =>
        OwnPlayer.Current is { } player && (player.IsOnState(Fight) || player.IsValidTarget && Global.GameManager.IngameSetting.IsAutoBattleMode()
            || player.Battle.FindHunter(AtHisHeels) is not null);

    private void LookForPeace()
    {
        if (IsFighting) _peaceFrom = Clock.GameTime + SecondsOfPeace;
    }
}
