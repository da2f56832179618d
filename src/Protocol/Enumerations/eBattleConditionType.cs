/// <summary>What a condition on a fight looks at.</summary>
public enum eBattleConditionType
{
    None = 0,
    HealthPointRatio = 1,
    LeaderHealthPointRatio = 2,
    GroupMemberHealthPointratio = 3,
    BattleTime = 4,
    BattlePhaseTime = 5,
    PhaseAttackCount = 6,
    PhaseSkillCount = 7,
    UseSkill = 8,
    CompleteQTE = 9,
}
