/*
 * Writes a handful of level files to a temporary folder, fills the tables that refer to them, and
 * checks what the level manager makes of both. The folder is made once and handed to the base
 * class as its data root; the constructor then sets the rows and reads the levels anew for each
 * test. The tests ask for scenes, portals and spawners by world type, id and level. Damaged or
 * absent levels are mixed in on purpose, so each query also runs beside bad data.
 */
using System.Numerics;
using LevelDesign;
using MultiGame;
using Protocol.Tests.Tables;
using Shared;
using TBL.DungeonTable;
using TBL.GameModeTable;
using TBL.PathInfoTable;
using TBL.WorldMap;
using ZozivuVIR;

namespace Game.Tests.World;

public sealed class LevelDesignTests : GameHost
{
    /// <summary>
    /// Shared by prop 1 and trigger 5, which makes them a pair. It must stay above s_folder: static
    /// fields are initialised in the order of the text, and Make reads this value through Quay.
    /// </summary>
    private static readonly Vector3 s_gate = new(3, 0, 0.1f);

    private static readonly string s_folder = Make();

    private static LevelDesignDataManager Levels => Global.DataManager.LevelDesignData;

    public LevelDesignTests() : base(s_folder)
    {
        // Paths 1, 2 and 4 lead to readable levels. Path 3 names no level, 5 has damaged content,
        // 6 has no file and 7 has a file without bytes.
        Rows.Set<AreaPath>("Path_ID=1 LevelPath=Quay", "Path_ID=2 LevelPath=Belfry", "Path_ID=3", "Path_ID=4 LevelPath=Double", "Path_ID=5 LevelPath=Broken", "Path_ID=6 LevelPath=Lost", "Path_ID=7 LevelPath=Empty");
        // Zone 11 leads to the damaged level on path 5, for the queries that must find nothing.
        Rows.Set<Zone>("ZoneID=10 WorldType=Town ScenePathID=1", "ZoneID=11 WorldType=Town ScenePathID=5");
        Rows.Set<DungeonInfo>("DungeonID=20 LevelInfoID=21|22");
        // Level 21 has different scenes in its two columns, so a result tells which one was read.
        Rows.Set<DungeonLevelInfo>("ID=21 ScenePathID=2 FieldScenePathID=1", "ID=22 ScenePathID=9 FieldScenePathID=9");
        Rows.Set<GameMode>("ID=30 WorldType=Town ScenePathID=1", "ID=31 WorldType=ChallengeTower ScenePathID=2");
        // Reading reports success even though some of the levels cannot be loaded.
        Assert.True(Levels.ReadData(DeviceLanguage.English, isResourceLoad: true));
    }

    [Fact]
    public void ADamagedLevelIsNamedAndLeavesTheOthers()
    {
        // Seven rows leave three scenes: Quay, Belfry and Double.
        Assert.Equal(3, Levels.LDList!._SceneList.Count);
        // Of two levels for one scene the first is taken.
        Assert.Equal(0, Levels.GetLDScene(1)!._tbl_id);
        // Only one level may log an exception; the missing name, the missing file and the empty
        // file must not add others.
        Assert.Single(Logged, entry => entry.Kind == LogKind.Exception);
        // A zone whose level failed to load answers with false and an empty list instead of
        // throwing.
        Assert.False(Levels.GetSpawnPostion(eWorldType.Town, 11, 0, out _));
        Assert.Empty(Levels.GetPortalList(eWorldType.Town, 11, 0));
    }

    /// <summary>
    /// Town 10 goes through its zone row to scene 1. Dungeon 20 takes level 0, or -1, as the first
    /// entry of 21|22 and so reaches scene 2, or field scene 1 when party is 0; level 7 lies beyond
    /// the two entries and gives null. ChallengeTower finds its GameMode row by world type, so the
    /// id 12345 does not matter.
    /// </summary>
    [Theory]
    [InlineData(eWorldType.Town, 10, 0, 1, 1)]
    [InlineData(eWorldType.Town, 99, 0, 1, null)]
    [InlineData(eWorldType.Dungeon, 20, 0, 1, 2)]
    [InlineData(eWorldType.Dungeon, 20, -1, 1, 2)]
    [InlineData(eWorldType.Dungeon, 20, 0, 0, 1)]
    [InlineData(eWorldType.Dungeon, 20, 7, 1, null)]
    [InlineData(eWorldType.ChallengeTower, 12345, 0, 1, 2)]
    [InlineData(eWorldType.BattleTest, 10, 0, 1, null)]
    public void EachWorldFindsItsLevel(eWorldType world, int id, int level, int party, int? scene)
    {
        // Must be set before the lookup, because the choice between a dungeon's two scenes depends
        // on it.
        Global.GameManager.IngameSetting.WorldTypeArg = party;
        Assert.Equal(scene, Levels.GetLDGroup(world, id, level)?._Scene_Path_ID[0]);
    }

    [Fact]
    public void APortalHasItsTriggerAtItsVeryPlaceAndAWay()
    {
        // Prop 2 is no portal, since its trigger lies 0.001 away in z. Trigger 5 has two
        // conditions, and the warp is the second operation of the later one, so the search must go
        // past the waits.
        var portal = Assert.Single(Levels.GetPortalList(eWorldType.Town, 10, 0));
        Assert.Equal((1, 4), (portal._spawner._networkSceneID.Value, portal._operateTeleportWarp!._warpGateIDs[0]));
        Assert.Null(portal._operateLoadScene);
        Assert.Equal(3, Assert.Single(Levels.GetSpawnerList(eWorldType.Town, 10, 0, eObjectType.NPC))._networkSceneID.Value);
        // Quay holds groups 1 and 2, yet neither is returned.
        Assert.Empty(Levels.GetSpawnGroupList(eWorldType.Town, 10, 0));
    }

    /// <summary>
    /// Returns the root and not the folder with the files, because the manager adds the rest of the
    /// path itself. The files carry lower-case names although the rows write them with a capital.
    /// </summary>
    private static string Make()
    {
        var root = Directory.CreateTempSubdirectory("game-levels-").FullName;
        // The folder serves every test of the class, so it can go only when the process ends.
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(root, recursive: true);
        var folder = Directory.CreateDirectory(Path.Combine(root, "scripttable/english/leveldesign")).FullName;
        Save("quay", BytesOf(Quay()));
        Save("belfry", BytesOf(new LDScene { _Scene_Path_ID = [2] }));
        Save("double", BytesOf(new LDScene { _Scene_Path_ID = [1], _tbl_id = 4 }));
        Save("empty", []);
        // The first list claims more elements than there are bytes.
        Save("broken", [0x65, 0x1C, 0x29, 0x93, 1, 0xFF, 0xFF, 0xFF, 0x7F]);
        return root;

        void Save(string name, byte[] content) => File.WriteAllBytes(Path.Combine(folder, name + ".bytes"), content);
    }

    /// <summary>
    /// Scene 1, the one level with content. Its ids tie the parts together: conditions name
    /// triggers 5 and 6, and group 1 names object 3.
    /// </summary>
    private static LDScene Quay() => new()
    {
        _Scene_Path_ID = [1],
        _objects =
        [
            new LDSpawnObject { _objectType = eObjectType.PROP, _networkSceneID = 1, _position = s_gate },
            new LDSpawnObject { _objectType = eObjectType.PROP, _networkSceneID = 2, _position = new Vector3(9, 0, 9) },
            new LDSpawnObject { _objectType = eObjectType.NPC, _networkSceneID = 3 },
            new LDObjectTriggerBox { _networkSceneID = 5, _position = s_gate },
            new LDObjectTriggerBox { _networkSceneID = 6, _position = new Vector3(9, 0, 9.001f) },
        ],
        _conditions =
        [
            new LDConditionTrigger { _triggerObject = 5, _operates = [new LDOperateWait()] },
            new LDConditionTrigger { _triggerObject = 6, _operates = [new LDOperateLoadScene()] },
            new LDConditionTrigger { _triggerObject = 5, _operates = [new LDOperateWait(), new LDOperateTeleportWarp { _warpGateIDs = [4] }] },
        ],
        _spawn_groups = [new LDSpawnGroup { _groupID = 1, _spawnObjectList = [3] }, new LDSpawnGroup { _groupID = 2 }],
    };

    /// <summary>
    /// The level's own Write makes the bytes, so the reader is tested against the layout the writer
    /// really produces.
    /// </summary>
    private static byte[] BytesOf(LDScene level)
    {
        var writer = new BinaryWriter();
        level.Write(writer);
        return writer.Written.ToArray();
    }
}
