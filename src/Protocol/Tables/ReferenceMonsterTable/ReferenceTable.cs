namespace TBL.ReferenceMonsterTable;

/// <summary>The monsters of a zone, to load them ahead.</summary>
[Sheet]
public sealed partial class ReferenceTable
{
    [Key] public readonly int ID;
    public readonly eWorldType WorldType;
    /// <summary>Zone (in-game id) the row describes.</summary>
    public readonly int ZoneID;
    /// <summary>Level type of the scene the row describes.</summary>
    public readonly short Level;
    public readonly int MonsterTotalCount;
    /// <summary>Monster_IDs of the monsters that appear.</summary>
    [Length(24)] public readonly int[] MonsterID;
    [Length(24)] public readonly int[] MonsterCount;
}
