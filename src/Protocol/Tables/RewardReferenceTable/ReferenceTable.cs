namespace TBL.RewardReferenceTable;

/// <summary>Where something is obtained.</summary>
[Sheet]
public sealed partial class ReferenceTable
{
    [Key] public readonly int ID;
    /// <summary>The item that can be obtained.</summary>
    public readonly int ItemID;
    /// <summary>Kind of world where it is obtained.</summary>
    public readonly eWorldType WorldType;
    /// <summary>Zone or dungeon id, as WorldType says.</summary>
    public readonly int ZoneID;
    /// <summary>Level of the place.</summary>
    public readonly short Level;
    /// <summary>Monsters there that drop the item.</summary>
    [Length(24)] public readonly int[] MonsterID;
}
