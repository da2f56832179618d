namespace TBL.RewardReferenceTable;

/// <summary>Where something is obtained.</summary>
[Sheet]
public sealed partial class ReferenceTable
{
    [Key] public readonly int ID;
    public readonly int ItemID;
    public readonly eWorldType WorldType;
    public readonly int ZoneID;
    public readonly short Level;
    [Length(24)] public readonly int[] MonsterID;
}
