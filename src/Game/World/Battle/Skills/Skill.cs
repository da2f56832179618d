using CharacterSystem;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

/// <summary>
/// A skill of a character, with the clocks that its button shows, in seconds. The server decides whether it may be cast; the clocks
/// only keep the player from asking too early.
/// </summary>
public sealed partial class Skill : ActionTask<SkillInfo>
{
    /// <summary>What its blow does; none for skills that strike nobody.</summary>
    public Attack? Attack { get; private set; }

    /// <summary>A channel of this skill runs.</summary>
    public bool IsChanneling { get; set; }

    /// <summary>It lasts as long as its button is down.</summary>
    public bool IsHeldKind => Row is { SkillUseType: eSkillUseType.Charging or eSkillUseType.ChargingStack or eSkillUseType.Channeling };

    private SkillRow? Row => Info._tblPlayerSkill;

    public override void ApplyActionTask(Commander owner)
    {
        base.ApplyActionTask(owner);
        Reset();
    }

    public override void ApplyActionTask(Commander owner, SkillInfo info)
    {
        base.ApplyActionTask(owner, info);
        Reset();
    }

    public override void Init() => Reset();

    public override void Reset()
    {
        if (Owner) Attack = Owner.Battle.FindAttack(Info._tblSkill?.triggerName ?? "");
        ResetValue();
    }

    /// <summary>Its motion has come to the blow.</summary>
    /// <param name="networkActivation">Another client or the server casts it.</param>
    public void ActivateSkill(bool networkActivation)
    {
        if (Owner == null) return;
        var isDriven = Owner.Stat.HasAuthority;
        if (isDriven == networkActivation) return;
        if (isDriven && Row is { SkillUseType: eSkillUseType.Channeling }) (RemainChannelingCount, ChannelingReadyTime) = (RemainChannelingCount - 1, 0);
        if (Attack is not null && (isDriven || Owner.Battle.IsActionEnableState())) Owner.Battle.ActivateAttack(Info._tblSkill!.triggerName);
    }

    /// <summary>It is broken off, and the others are told.</summary>
    public void DeactivateSkill()
    {
        Attack?.DeactivateAttack();
        if (Owner is not { Stat.HasAuthority: true }) return;
        if (!Owner.Battle.skills.Contains(this)) Log.Warning($"{Owner.Name}.DeactivateSkill() : skill index is -1");
        Level.Instance.Live()?.GetNetworkMgr<BattleNetworkManager>().Live()?.SendCharacterDeactivateSkill(Owner, Info.TableIDX);
    }

    /// <summary>Whether it belongs to the skills of the posture in which the character stands.</summary>
    public bool CheckPostureType() => Row is not { PostureType: not eCharacterPostureType.None and var posture } || posture == Owner.Live()?.characterPosture;
}
