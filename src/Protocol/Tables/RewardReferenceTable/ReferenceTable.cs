namespace TBL.RewardReferenceTable;

/// <summary>Where something is obtained.</summary>
[Sheet]
public sealed partial class ReferenceTable
{
    [Key] public readonly int ID;
    public readonly int ItemID; // the item that can be obtained
    public readonly eWorldType WorldType; // kind of world where it is obtained
    public readonly int ZoneID; // zone or dungeon id, as WorldType says
    public readonly short Level; // level of the place
    [Length(24)] public readonly int[] MonsterID; // monsters there that drop the item
}
