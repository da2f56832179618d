namespace TBL.PlayerTable;

/// <summary>A playable class; its index is the value of the class.</summary>
[Sheet]
public sealed partial class Character
{
    [Key] public readonly int index;
    public readonly int Name;
    public readonly eCharacterClassType ClassType;
    [Length(2)] public readonly int[] ClassName;
    [Length(2)] public readonly int[] ClassDesc;
    [Length(2)] public readonly string[] ClassIcon;
    public readonly short MaxLevel;
    public readonly float ReviveDistance;
    public readonly float ReviveCastingTime;
    public readonly float WalkSpeed;
    public readonly float RunSpeed;
    public readonly float SprintSpeed;
    public readonly int Resource_Path_ID;
    public readonly int PlayerControlInfo_ID;
    public readonly int Ai_ID;
    public readonly int FullAi_ID;
    public readonly eHitMaterial TargetMaterial;
    public readonly bool useKnockBackRotating;
    public readonly bool isKnockBackImmune;
    public readonly bool isHitMotionImmune;
    public readonly bool isFixture;
    [Length(1)] public readonly float[] PartBodyMaxHp;
    [Length(1)] public readonly float[] PartBodyTakeDamageIncreaseRatio;
    [Length(1)] public readonly float[] PartBodyHpRestoreRatioSpeed;
    [Length(1)] public readonly bool[] PartBodyIsOneTime;
    [Length(1)] public readonly string[] DestructedEventParameters;
    public readonly float OutGameScale;
    public readonly string AttackIcon;
    public readonly string ChargeIcon;
    public readonly string ClassBigIcon;
    public readonly string ClassSmallIcon;
    public readonly string DisplayIconSprite_path;
    public readonly string ConversationImg_path;
    public readonly int CharacterEvent_ID;
    public readonly int Description;
    public readonly int AbnormalCondition_ID;
}
