namespace TBL.Mercenary;

/// <summary>A mercenary for hire.</summary>
[Sheet]
public sealed partial class Mercenary
{
    [Key] public readonly int ID;
    public readonly int GroupID;
    public readonly int Name;
    public readonly int Title;
    public readonly int MercenaryTypeID;
    public readonly short Level;
    public readonly int ResorucePath;
    public readonly eHitMaterial TargetMaterial;
    [Length(2)] public readonly int[] PVE_Attack_Info;
    public readonly int Ai_ID;
    public readonly int BehaviorTree_Path;
    public readonly float RunSpeed;
    public readonly float Scale;
    public readonly float AttackInterval;
    public readonly string DisplayIconSprite_path;
}
