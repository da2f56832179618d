/// <summary>Handicaps of the challenge tower.</summary>
public enum eHandicapType : short
{
    NONE = 0,
    AllSkillDisable = 100,
    SkillSlotDisable = 101,
    SlowDown = 200,
    DirectionOpposite = 210,
    NormalAttackDisable = 300,
}
