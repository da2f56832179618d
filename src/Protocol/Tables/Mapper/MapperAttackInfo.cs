namespace TBL.Mapper;

/// <summary>The attacks of a player class or of a monster: one of the two.</summary>
public sealed class MapperAttackInfo
{
    public readonly PlayerTable.AttackInfo? table1__;
    public readonly MonsterTable.AttackInfo? table2__;

    public MapperAttackInfo(PlayerTable.AttackInfo player) => table1__ = player;
    public MapperAttackInfo(MonsterTable.AttackInfo monster) => table2__ = monster;
}
