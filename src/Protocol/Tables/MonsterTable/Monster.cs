namespace TBL.MonsterTable;

/// <summary>A monster: its looks, its group and its behaviour.</summary>
[Sheet]
public sealed partial class Monster
{
    [Key] public readonly int Monster_ID;
    public readonly int MonsterType_ID;
    public readonly eMonsterGradeType MonsterGrade;
    public readonly int Name;
    public readonly int Title;
    public readonly float Scale;
    public readonly float AttackScale;
    public readonly bool IsOffensive;
    public readonly float ActiveRange;
    public readonly float WanderRange;
    public readonly float SearchRange;
    public readonly float AttackInterval;
    public readonly bool UseHItEffectAnchor;
    public readonly float WalkSpeed;
    public readonly float RunSpeed;
    public readonly short ResistanceID;
    public readonly bool useKnockBackRotating;
    public readonly bool isHitMotionImmune;
    public readonly bool isFixture;
    public readonly bool FixRotate;
    public readonly bool isDieWithSummonDie;
    public readonly byte VariationColorR;
    public readonly byte VariationColorG;
    public readonly byte VariationColorB;
    public readonly float VariationColorRatio;
    public readonly int Resource_Path_ID;
    public readonly int BehaviorTree_Path;
    public readonly string DisplayIconSprite_path;
    public readonly eHitMaterial TargetMaterial;
    public readonly int Ai_ID;
    public readonly int Drop_ID;
    public readonly int RankerPvPFieldDrop_ID;
    public readonly bool MonsterDropBroadcast;
    public readonly int Description;
    public readonly string MapIconName;
    public readonly bool isTargetPossible;
    public readonly float VisibilityAlly;
    public readonly float VisibilityEnemy;
}
