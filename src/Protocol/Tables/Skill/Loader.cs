namespace TBL.Skill;

[TableFile(
    typeof(SkillInfo),
    typeof(Attack),
    typeof(Summon),
    typeof(SimpleHit),
    typeof(RangeHit),
    typeof(TargetHit),
    typeof(Indicator),
    typeof(CycleHit),
    typeof(HitSFX),
    typeof(Reaction))]
public sealed partial class Loader;
