namespace TBL.ReferenceMonsterTable;

/// <summary>The monsters of a zone, to load them ahead.</summary>
[Sheet]
public sealed partial class ReferenceTable
{
    [Key] public readonly int ID;
    public readonly eWorldType WorldType;
    public readonly int ZoneID; // zone (in-game id) the row describes
    public readonly short Level; // level type of the scene the row describes
    public readonly int MonsterTotalCount;
    [Length(24)] public readonly int[] MonsterID; // Monster_IDs of the monsters that appear
    [Length(24)] public readonly int[] MonsterCount;
}
