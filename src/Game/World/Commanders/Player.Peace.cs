namespace Game;

// Whether anybody fights the player.
public partial class Player
{
    private const int Fight = QXComponent.AttackState | QXComponent.SkillState | QXComponent.SkillChargingState | QXComponent.DamageState
        | QXComponent.KnockbackState | QXComponent.DodgeState | QXComponent.DeathState;

    /// <summary>Who is so near and has a hold of the player will bite.</summary>
    private const float AtHisHeels = 15;

    /// <summary>There are pauses in a fight, too.</summary>
    private const double SecondsOfPeace = 3;

    private double _peaceFrom;

    /// <summary>The last fight is over, and no blow has fallen since. Of others nobody knows.</summary>
    public bool IsPeaceful => Clock.GameTime >= _peaceFrom;

    private bool IsFighting => IsOnState(Fight) || IsValidTarget && Global.GameManager.IngameSetting.IsAutoBattleMode() || Battle.FindHunter(AtHisHeels) is not null;

    private void LookForPeace()
    {
        if (IsFighting) _peaceFrom = Clock.GameTime + SecondsOfPeace;
    }
}
