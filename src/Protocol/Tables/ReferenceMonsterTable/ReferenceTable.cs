namespace TBL.ReferenceMonsterTable;

/// <summary>The monsters of a zone, to load them ahead.</summary>
[Sheet]
public sealed partial class ReferenceTable
{
    [Key] public readonly int ID;
    public readonly eWorldType WorldType;
    public readonly int ZoneID;
    public readonly short Level;
    public readonly int MonsterTotalCount;
    [Length(24)] public readonly int[] MonsterID;
    [Length(24)] public readonly int[] MonsterCount;
}
