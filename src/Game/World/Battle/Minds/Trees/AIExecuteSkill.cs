/*
 * Watches over a skill that is already in use; nothing here starts one. OnUpdate succeeds when the
 * skill or the target is gone, and cuts the skill off on a transformation or after too long a
 * wait. It fails only if IsEnableUseSkill is off or there is no owner.
 */
using Game;
using SkillRow = TBL.PlayerSkill.Skill;

namespace AI;

/// <summary>Waits until the skill that the character uses has ended.</summary>
[Authored]
public sealed partial class AIExecuteSkill : BehaviorTask
{
    private const float LongestWait = 5, ShortestHold = 0.5f;

    /// <summary>Seconds waited so far, in all runs together.</summary>
    public float forceWaitTime;

    public bool IsEnableUseSkill;

    public Skill? phaseSkill { get; set; }

    /// <summary>Seconds for which a skill is held.</summary>
    public float GetWaitTime(Skill? skill)
    {
        if (skill?.Info._tblPlayerSkill is not { SkillUseType: eSkillUseType.Charging or eSkillUseType.ChargingStack } row) return ShortestHold;
        var seconds = ShortestHold;
        // Adds up the links of the same family up to the skill's own. If links 1 and 2 have a
        // CheckTime01 of 1 and 1.5, a skill at link 2 is held for 0.5 + 1 + 1.5 = 3 seconds.
        foreach (var link in SkillRow.Array_)
            if (link.PlayerSkillFamilyID == row.PlayerSkillFamilyID && link.SkillLinkCount <= row.SkillLinkCount) seconds += link.CheckTime01;
        return seconds;
    }

    public override BehaviorStatus OnUpdate()
    {
        if (!IsEnableUseSkill || Owner is not { } owner) return BehaviorStatus.Failure;
        var battle = owner.Battle;
        if (owner.TargetCharacter is not { Battle.IsTargetDisableState: false }) return BehaviorStatus.Success;
        if (owner.GetTransformState()) return Stop(battle);
        if (!battle.IsChanneling && !owner.IsOnState(QXComponent.SkillState | QXComponent.SkillChargingState)) return BehaviorStatus.Success;
        forceWaitTime += Clock.Delta;
        // Channeling may outlast the limit, but its time still counts towards it.
        return forceWaitTime <= LongestWait || battle.IsChanneling ? BehaviorStatus.Running : Stop(battle);
    }

    private static BehaviorStatus Stop(CharacterBattle battle)
    {
        battle.StopAllActions(null, gotoIdle: false, skillCancel: false);
        return BehaviorStatus.Success;
    }
}
