/*
 * Checks which tables describe a world when it is entered, and how story mode lays a dungeon over
 * the field. The constructor fills small tables whose rows refer to one another by id, with some
 * references leading nowhere on purpose. Each test then calls OnTransitionIngameBattleScene on
 * Main and reads the result from IngameSetting without running a frame.
 */
using MultiGame;
using Protocol.Tests.Tables;
using TBL.DungeonTable;
using TBL.GameModeTable;
using TBL.GuildTable;
using TBL.PathInfoTable;
using TBL.PveChallengeTower;
using TBL.PveDailyDungeon;
using TBL.WorldMap;

namespace Game.Tests.Frame;

public class WorldEntranceTests : GameHost
{
    public WorldEntranceTests()
    {
        Rows.Set<AreaPath>("Path_ID=1 BGM=one", "Path_ID=2 BGM=two", "Path_ID=3 BGM=three");
        // Zone 11 names path 99, which has no row, and there is no zone 12 at all: the two ways in
        // which a lookup can come to nothing.
        Rows.Set<Zone>("ZoneID=10 ScenePathID=1 GameModeID=100 MonsterLevel=5 IsPvP=true", "ZoneID=11 ScenePathID=99 GameModeID=100");
        Rows.Set<GuildZone>("ID=20 ScenePathID=2 GameModeID=101");
        // LevelInfoID is a list indexed by the level asked for. Dungeon 33 has entries, but they
        // lead to no row.
        Rows.Set<DungeonInfo>("DungeonID=30 GameModeID=102 LevelInfoID=31|32", "DungeonID=33 GameModeID=102 LevelInfoID=0|0");
        Rows.Set<DungeonLevelInfo>("ID=31 ScenePathID=1 MonsterLevel=7", "ID=32 ScenePathID=2 MonsterLevel=8");
        Rows.Set<GameMode>(
            "ID=100 WorldType=Town", "ID=101 WorldType=Guild", "ID=102 WorldType=Dungeon", "ID=103 WorldType=Preview ScenePathID=3",
            "ID=104 WorldType=ChallengeTower ScenePathID=2", "ID=105 WorldType=PVPHonor", "ID=20001 WorldType=BattleTest ScenePathID=1");
        Rows.Set<EntryInfo>("GameModeTableID=104");
        Rows.Set<DungeonPlayInfo>("ID=40 ScenePathID=3 MonsterLevel=9", "ID=41 ScenePathID=99");
        Rows.Set<BaseValue>("ID=1 GameModeID=102");
        new SceneObject("Main").AddComponent<Main>();
    }

    /// <summary>
    /// Dungeon 30 at level 1 takes the second entry of 31|32, and row 32 gives path 2, music two
    /// and monster level 8. Level 2 is past the end: the music is empty and the monster level 0,
    /// but mode 102 is still found. The tower takes the level asked for, 44, as its monster level,
    /// and PVPHonor uses the id 3 itself as the path.
    /// </summary>
    [Theory]
    [InlineData(eWorldType.Town, 10, -1, "one", 5, true, 100)]
    [InlineData(eWorldType.Town, 11, -1, "", 0, false, 100)]
    [InlineData(eWorldType.Town, 12, -1, "", -1, false, 0)]
    [InlineData(eWorldType.HuntingField, 12, -1, "", 0, false, 0)]
    [InlineData(eWorldType.Guild, 20, -1, "two", 0, false, 101)]
    [InlineData(eWorldType.Dungeon, 30, 0, "one", 7, false, 102)]
    [InlineData(eWorldType.Raid, 30, 1, "two", 8, false, 102)]
    [InlineData(eWorldType.Dungeon, 33, 1, "", 0, false, 102)]
    [InlineData(eWorldType.Dungeon, 30, 2, "", 0, false, 102)]
    [InlineData(eWorldType.PVPHonor, 3, 0, "three", 0, true, 105)]
    [InlineData(eWorldType.ChallengeTower, 0, 44, "two", 44, false, 104)]
    [InlineData(eWorldType.DailyDungeon, 40, 0, "three", 9, false, 102)]
    [InlineData(eWorldType.Preview, 0, 0, "three", 0, false, 103)]
    [InlineData(eWorldType.BattleTest, 5, 0, "one", 0, false, 20001)]
    public void Each_kind_of_world_is_found_in_its_own_tables(
        eWorldType type, int id, int level, string music, short monsterLevel, bool isPvp, int mode)
    {
        Main.Instance.OnTransitionIngameBattleScene(type, id, level, 6);
        var ingame = Global.GameManager.IngameSetting;
        // A mode that was not found is compared as 0, as for zone 12.
        Assert.Equal((type, id, level, music, monsterLevel, isPvp, mode, (ChannelUid)6),
            (ingame.WorldType, ingame.IngameID, ingame.IngameLevelType, ingame.DungeonBgm, ingame.MonsterLevel, ingame.IsPvp,
                ingame.TblGameMode?.ID ?? 0, ingame.ChannelUid));
    }

    /// <summary>
    /// Daily dungeon 41 has a row whose path is missing, 42 has no row, and no game mode is set for
    /// GuardianRun.
    /// </summary>
    [Theory]
    [InlineData(eWorldType.DailyDungeon, 41)]
    [InlineData(eWorldType.DailyDungeon, 42)]
    [InlineData(eWorldType.GuardianRun, 0)]
    public void What_cannot_be_entered_changes_nothing(eWorldType type, int id)
    {
        // A valid world comes first, so that a refused entrance has something it could wrongly
        // overwrite.
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.Town, 10, -1, 6);
        Main.Instance.OnTransitionIngameBattleScene(type, id, 0, 7);
        Assert.Equal((eWorldType.Town, 10), (Global.GameManager.IngameSetting.WorldType, Global.GameManager.IngameSetting.IngameID));
    }

    [Fact]
    public void A_story_dungeon_brings_its_own_rules_into_the_field()
    {
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.HuntingField, 10, -1, 6);
        var ingame = Global.GameManager.IngameSetting;
        ingame.SetStoryMode(true, 30);
        // A second story dungeon asked for while one is running is ignored, so 30 stays.
        ingame.SetStoryMode(true, 33);
        Assert.Equal((eWorldType.Dungeon, 30, Sides.AgainstMonsters), (ingame.WorldType, ingame.StoryDungeonId, SceneHost.Sides));

        ingame.SetStoryMode(false, 0);
        // Leaving the story brings back the kind of world that was entered before it.
        Assert.Equal((eWorldType.HuntingField, eWorldType.HuntingField), (ingame.WorldType, SceneHost.WorldType));

        ingame.SetStoryMode(true, 30);
        // Entering a world ends a running story, even if it is the same zone.
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.HuntingField, 10, -1, 6);
        Assert.False(ingame.IsStoryMode);
    }

    /// <summary>
    /// Goes through all values of the enum, so a kind added without a description of its own fails
    /// here.
    /// </summary>
    [Fact]
    public void Each_kind_of_world_has_its_own_description() =>
        Assert.All(Enum.GetValues<eWorldType>(), static type => Assert.Equal(type, WorldKinds.Of(type).Type));
}
