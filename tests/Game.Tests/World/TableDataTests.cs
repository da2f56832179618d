/*
 * Fills small tables through Rows and checks what CharacterInfoHelper copies from them into a
 * player or a monster. The rows are set before the component is added, and the expected numbers
 * come from those rows or from defaults.
 */
using Protocol.Tests.Tables;
using TBL.MonsterLevelTable;
using TBL.PlayerTable;
using LevelRow = TBL.PlayerLevelTable.Character;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game.Tests.World;

public class TableDataTests : GameHost
{
    [Theory]
    [InlineData(0, 1, 100)]
    [InlineData(2, 2, 200)]
    [InlineData(9, 3, 300)] // Above the last level.
    public void A_level_replaces_the_numbers_of_the_last_one(short level, short expectedLevel, float expectedHealth)
    {
        Rows.Set<Character>("index=10000 ClassType=Varnoth ReviveDistance=4 isFixture=1");
        Rows.Set<EvadeInfo>("ClassType=Varnoth UseEvadePoint=25 MaxEvadePoint=80");
        // The Quenlor row has the same level 1 but HP=1, so a search that ignored the class would
        // show.
        Rows.Set<LevelRow>("index=1 ClassType=Quenlor Level=1 HP=1", "index=2 ClassType=Varnoth Level=1 HP=100 MovingMotionSpeed=1",
            "index=3 ClassType=Varnoth Level=2 HP=200 MovingMotionSpeed=1", "index=4 ClassType=Varnoth Level=3 HP=300 MovingMotionSpeed=1");
        var player = new SceneObject().AddComponent<Player>();
        // Level 3 is applied first so that leftovers would be seen: going on to level 2 must give
        // 200 health, not 500, and a speed ratio of 1, not 2.
        CharacterInfoHelper.SetPlayerLevelFromDataTable(player, Character.Map_[10000], 3);
        CharacterInfoHelper.SetPlayerLevelFromDataTable(player, Character.Map_[10000], level);
        Assert.Equal((expectedLevel, expectedHealth, 1f, 80f, 25f),
            (player.Stat.level, player.Stat.CalculateMaxHP, player.Stat.MovingSpeedRatio, player.Stat.EvadeMaxPoint, player.Stat.EvadeUsePoint));
        Assert.Equal((10000, 4f, true), (player.tableIDX, player.Battle.reviveDistance, player.Movement.IsFixture));
    }

    [Fact]
    public void A_monster_without_its_level_is_told_of_and_not_set_up()
    {
        Rows.Set<MonsterRow>("Monster_ID=5 MonsterType_ID=1 WanderRange=0 SearchRange=12", "Monster_ID=6 MonsterType_ID=9");
        Rows.Set<MonsterType>("id=1");
        Rows.Set<MonsterBaseLevel>("Level=3");
        var monster = new SceneObject().AddComponent<Monster>();
        Assert.True(CharacterInfoHelper.SetMonsterInfo(monster, MonsterRow.Map_[5], 3));
        // WanderRange=0 in the row becomes 10, while SearchRange=12 is taken as it is.
        Assert.Equal((10f, 12f, 1f), (monster.Battle.WanderRange, monster.Battle.SearchRange, monster.Stat.AttackSpeedRatio));

        Assert.False(CharacterInfoHelper.SetMonsterInfo(monster, MonsterRow.Map_[5], 4));
        Assert.False(CharacterInfoHelper.SetMonsterInfo(monster, MonsterRow.Map_[6], 3));
        Assert.Equal(["MonsterLevelTable.MonsterBaseLevel Level_ID = 4 not found", "MonsterLevelTable.MonsterType MonsterType_ID = 9 not found"],
            Logged.Where(line => line.Kind == LogKind.Error && line.Text.StartsWith("MonsterLevel")).Select(line => line.Text));
        // The index is already that of row 6 although the call returned false, so a failed set-up
        // still leaves its mark on the monster.
        Assert.Equal((6, true), (monster.tableIDX, monster.IsMonster));
    }
}
