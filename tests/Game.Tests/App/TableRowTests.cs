/*
 * Checks two lookups that pass through several tables: the battle power of a mercenary and the
 * path row of a body. Each test first fills its tables with rows written as Column=value pairs,
 * then asks Utility, which finds one row by a number held in another. The host is made anew for
 * each test.
 */
using MultiGame;
using Protocol.Tests.Tables;
using TBL.EnumStat;
using TBL.Mercenary;
using TBL.MonsterTable;
using TBL.PathInfoTable;

namespace Game.Tests.App;

public class TableRowTests : IDisposable
{
    private readonly Host _host = new(new HostSettings());

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_mercenary_is_worth_its_weighed_stats()
    {
        Rows.Set<Info>(
            "Type=AttackPower BattlePowerCoefficientRatio=2", "Type=DefensePower BattlePowerCoefficientRatio=1",
            "Type=Max_Hp BattlePowerCoefficientRatio=0.1", "Type=Critical_Rate BattlePowerCoefficientRatio=100",
            "Type=Critical_Damage_Ratio BattlePowerCoefficientRatio=10");
        Rows.Set<TBL.Mercenary.Mercenary>("ID=7 MercenaryTypeID=3 Level=5", "ID=8 MercenaryTypeID=3 Level=6");
        // Level 6 has no row here, so mercenary 8 exists but has no stats, while 9 has no row of
        // its own. Both are worth 0.
        Rows.Set<MercenaryLevelType>(
            "index=1 MercenaryTypeID=3 Level=4 HP=1",
            "index=2 MercenaryTypeID=3 Level=5 HP=125 AttackPower=50 DefensePower=30 CriticalAttackPossibility=0.25 CriticalAttackDamageIncreaseRatio=1.5");
        // Each stat is multiplied by its ratio: 50 * 2, 30 * 1, 125 * 0.1, 0.25 * 100 and 1.5 *
        // 10. The half of 12.5 is lost in the whole number 182.
        Assert.Equal(100 + 30 + 12 + 25 + 15, Utility.CalculateMercenaryBattlePower(7));
        Assert.Equal((0, 0), (Utility.CalculateMercenaryBattlePower(8), Utility.CalculateMercenaryBattlePower(9)));
    }

    [Fact]
    public void A_body_is_found_through_the_row_of_its_kind()
    {
        Rows.Set<CharacterPath>("Path_ID=4 Height=2");
        Rows.Set<TBL.MonsterTable.Monster>("Monster_ID=1 Resource_Path_ID=4", "Monster_ID=2 Resource_Path_ID=-1");
        // A summon is looked up among the monsters: row 1 names path 4, whose height is 2.
        Assert.Equal(2, Utility.GetCommanderPath(eObjectType.SUMMON, 1)!.Height);
        // Null comes back for a monster with path -1, for a monster without a row, and for a prop,
        // even though a monster with the number 1 exists.
        foreach (var (kind, id) in (ReadOnlySpan<(eObjectType, int)>)[(eObjectType.MONSTER, 2), (eObjectType.MONSTER, 3), (eObjectType.PROP, 1)])
            Assert.Null(Utility.GetCommanderPath(kind, id));
    }
}
