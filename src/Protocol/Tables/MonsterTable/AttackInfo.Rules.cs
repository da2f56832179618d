/*
 * Links an attack row to its mapper object.
 */
using TBL.Mapper;

namespace TBL.MonsterTable;

public sealed partial class AttackInfo
{
    /// <summary>
    /// Built from this row on first read, then reused.
    /// </summary>
    public MapperAttackInfo MapperAttackInfo__ => field ??= new MapperAttackInfo(this);
}
