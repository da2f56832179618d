namespace TBL.Guardian;

/// <summary>A guardian at one grade; its id is that of its group plus the grade.</summary>
[Sheet]
public sealed partial class Guardian
{
    [Key] public readonly int ID; // guardian id: GroupID + grade
    public readonly int GroupID;
    public readonly int Name; // text id of the name
    public readonly int Desc; // text id of the description
    public readonly int GrowthTypeID; // base of the guardian's BaseGrowth row ids (row id = GrowthTypeID + level)
    public readonly eInvenItemType InvenType; // item kind of the guardian (the guardian kinds 31 to 37)
    public readonly eGuardianGradeType GuardianGrade;
    public readonly short Quality;
    public readonly short MaxLevel;
    public readonly bool Tradeable; // the guardian may be sold on the trade market
    public readonly bool ComposeAutoSelection; // automatic selection may add the guardian as compose material
    public readonly bool GrowrhAutoSelection; // automatic selection may add the guardian as growth material
    public readonly bool UseChange; // the guardian may be used in the change feature
    public readonly int ActiveID; // active row of the guardian's active skill
    [Length(2)] public readonly int[] PassiveGroupID; // passive group of each passive slot
    public readonly string IconResourcePath; // icon sprite name
    public readonly int ResourcePathID; // character-path row of the guardian's model
    public readonly string MaxLevelResourcePath;
    public readonly string MaxEnchantResourcePath;
    public readonly float UIPositionX; // x of the model in screen previews
    public readonly float UIPositionY; // y of the model in screen previews
    public readonly float UIPositionZ; // z of the model in screen previews
    public readonly float UIScale; // scale of the model in screen previews
    public readonly float UITransformPositionY; // y offset of the transformed form in the preview scene
    public readonly float UITransformScale; // scale of the transformed form in the preview scene
    public readonly int GuardianTransformID; // GuardianTransform row of the guardian's transformed form
}
