namespace TBL.Guardian;

/// <summary>A guardian at one grade; its id is that of its group plus the grade.</summary>
[Sheet]
public sealed partial class Guardian
{
    [Key] public readonly int ID;
    public readonly int GroupID;
    public readonly int Name;
    public readonly int Desc;
    public readonly int GrowthTypeID;
    public readonly eInvenItemType InvenType;
    public readonly eGuardianGradeType GuardianGrade;
    public readonly short Quality;
    public readonly short MaxLevel;
    public readonly bool Tradeable;
    public readonly bool ComposeAutoSelection;
    public readonly bool GrowrhAutoSelection;
    public readonly bool UseChange;
    public readonly int ActiveID;
    [Length(2)] public readonly int[] PassiveGroupID;
    public readonly string IconResourcePath;
    public readonly int ResourcePathID;
    public readonly string MaxLevelResourcePath;
    public readonly string MaxEnchantResourcePath;
    public readonly float UIPositionX;
    public readonly float UIPositionY;
    public readonly float UIPositionZ;
    public readonly float UIScale;
    public readonly float UITransformPositionY;
    public readonly float UITransformScale;
    public readonly int GuardianTransformID;
}
