/*
 * Creates the row's mapper on first access, then reuses that instance.
 */
using TBL.Mapper;

namespace TBL.PlayerTable;

public sealed partial class AttackInfo
{
    public MapperAttackInfo MapperAttackInfo__ => field ??= new MapperAttackInfo(this);
}
