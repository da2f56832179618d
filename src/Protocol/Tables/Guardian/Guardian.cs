namespace TBL.Guardian;

/// <summary>A guardian at one grade; its id is that of its group plus the grade.</summary>
[Sheet]
public sealed partial class Guardian
{
    /// <summary>Guardian id: GroupID + grade.</summary>
    [Key] public readonly int ID;
    public readonly int GroupID;
    /// <summary>Text id of the name.</summary>
    public readonly int Name;
    /// <summary>Text id of the description.</summary>
    public readonly int Desc;
    /// <summary>Base of the guardian's BaseGrowth row ids (row id = GrowthTypeID + level).</summary>
    public readonly int GrowthTypeID;
    /// <summary>Item kind of the guardian (the guardian kinds 31 to 37).</summary>
    public readonly eInvenItemType InvenType;
    public readonly eGuardianGradeType GuardianGrade;
    public readonly short Quality;
    public readonly short MaxLevel;
    /// <summary>The guardian may be sold on the trade market.</summary>
    public readonly bool Tradeable;
    /// <summary>Automatic selection may add the guardian as compose material.</summary>
    public readonly bool ComposeAutoSelection;
    /// <summary>Automatic selection may add the guardian as growth material.</summary>
    public readonly bool GrowrhAutoSelection;
    /// <summary>The guardian may be used in the change feature.</summary>
    public readonly bool UseChange;
    /// <summary>Active row of the guardian's active skill.</summary>
    public readonly int ActiveID;
    /// <summary>Passive group of each passive slot.</summary>
    [Length(2)] public readonly int[] PassiveGroupID;
    /// <summary>Icon sprite name.</summary>
    public readonly string IconResourcePath;
    /// <summary>Character-path row of the guardian's model.</summary>
    public readonly int ResourcePathID;
    public readonly string MaxLevelResourcePath;
    public readonly string MaxEnchantResourcePath;
    /// <summary>X of the model in screen previews.</summary>
    public readonly float UIPositionX;
    /// <summary>Y of the model in screen previews.</summary>
    public readonly float UIPositionY;
    /// <summary>Z of the model in screen previews.</summary>
    public readonly float UIPositionZ;
    /// <summary>Scale of the model in screen previews.</summary>
    public readonly float UIScale;
    /// <summary>Y offset of the transformed form in the preview scene.</summary>
    public readonly float UITransformPositionY;
    /// <summary>Scale of the transformed form in the preview scene.</summary>
    public readonly float UITransformScale;
    /// <summary>GuardianTransform row of the guardian's transformed form.</summary>
    public readonly int GuardianTransformID;
}
