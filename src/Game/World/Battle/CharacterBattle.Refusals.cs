namespace Game;

// Why the character does not do what the player asks of it, each answer a row of the messages.
public partial class CharacterBattle
{
    public const int NotNow = 40030001, WasHit = 40031150, Disturbed = 40031170, TooBrief = 40031180, Beaten = 40031190, GoesOn = 40031270;

    private const int Fallen = 40031010, Frozen = 40031020, Stunned = 40031030, Confused = 40031040, Taunted = 40031050, Thrown = 40031060;
    private const int Silenced = 40031070, OtherShape = 40031080, NotHere = 40031090, TooWeak = 40031100, StillBusy = 40031160;
    private const int NothingToDodge = 40031110, OutOfBreath = 40031120, AlreadyDodging = 40031130;

    /// <summary>What keeps the character from moving as the player wants.</summary>
    public int WhyNotMove() =>
        IsDeathState ? Fallen
        : IsFreezingState ? Frozen
        : IsStunState ? Stunned
        : IsChaosState ? Confused
        : IsTauntState ? Taunted
        : Movement?.IsDownMotionState == true || IsKnockBackMotionState || IsGroggyState ? Thrown
        : _owner.Live()?.GetTransformState() == true ? OtherShape
        : NotNow;

    /// <summary>A blow stops the feet, too, though not a dodge.</summary>
    public int WhyNotWalk() => WhyNotMove() is not NotNow and var hold ? hold : IsDamageMotionState ? Beaten : NotNow;

    /// <param name="isInBattle">Dodging is allowed here at all.</param>
    public int WhyNotDodge(bool isInBattle) =>
        WhyNotMove() is not NotNow and var hold ? hold
        : !isInBattle ? NothingToDodge
        : Is(QXComponent.DodgeState) ? AlreadyDodging
        : OutOfBreath;

    public int WhyNotAttack() => WhyNotMove() is not NotNow and var hold ? hold : IsBanAttack ? NotHere : WhyBusy();

    /// <param name="skill">None for what is not a skill of the character's own, but needs the same freedom.</param>
    public int WhyNotSkill(Skill? skill)
    {
        if (WhyNotMove() is not NotNow and var hold) return hold;
        if (IsSilentState) return Silenced;
        if (skill is not null && IsBanSkill(skill.Info.TableIDX)) return NotHere;
        return WhyBusy() is not NotNow and var busy ? busy : skill?.CheckStackPoint() == false ? TooWeak : NotNow;
    }

    private int WhyBusy() =>
        IsDamageMotionState ? Beaten
        : IsSkillMotionState || IsChargingState || IsChanneling || skillLock || skillVerifying ? StillBusy
        : NotNow;
}
