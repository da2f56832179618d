/*
 * Compiles small levels together with the tables they refer to, then reads the binary results back
 * or checks the problems that were told. The constructor lays down a world of two zones before
 * each test, and a test adds or overwrites files before it compiles. Load turns a compiled level
 * into an LDScene, which the tests compare with the source. Other tests cover mistakes, changed
 * tables and the edges of a scene.
 */
using System.Numerics;
using LevelDesign;
using MultiGame;
using ZozivuVIR;

namespace ContentCompiler.Tests;

public sealed class LevelStepTests : ContentFolders
{
    /// <summary>
    /// The town level: its portal leads to gate 1 of zone 2, which is Field. Two persons share a
    /// row, so that their numbers must be told apart.
    /// </summary>
    private const string Quay = """
        <level>
          <arrival gate="0" at="0 0 -20"/>
          <arrival gate="1" at="28 0 4" turn="90"/>
          <person row="11" at="3 0 5" turn="180"/>
          <person row="11" at="9 0 5"/>
          <portal row="21" at="32 0 4" to="2" gate="1"/>
          <point name="Square" at="0 0 25"/>
          <point name="Pier" at="0 0 40" special="7"/>
          <point name="Sea" at="0 0 80" to="Square, Pier"/>
          <trigger at="0 1 25" size="4 2 4" fires="Once">
            <HudText textID="1073741825" duration="3"/>
            <Buff><buffInfo buffApplyTargetType="Enemy" buffID="1001"/></Buff>
          </trigger>
        </level>
        """;

    private const string Field = """
        <level>
          <arrival gate="0" at="0 0 0"/><arrival gate="1" at="5 0 0"/>
          <group id="3" isRespawn="true"><monster row="31" at="9 0 9"/><monster row="31" at="12 0 9"/></group>
          <when event="SpawnClearGroup" spawnGroups="3"><DropItem tblRewardID="4" rewardRange="2" at="1 0 0"/></when>
        </level>
        """;

    /// <summary>
    /// The tables chain a zone to its level: zone 1 has ScenePathID 101, whose LevelPath is Quay,
    /// and zone 2 leads by 102 to Field. Field is written here because the portals in Quay are
    /// checked against its arrivals.
    /// </summary>
    public LevelStepTests()
    {
        Put("World/PathInfoTable.AreaPath.tsv", "Path_ID\tLevelPath\n101\tQuay\n102\tField\n");
        Put("World/WorldMap.Zone.tsv", "ZoneID\tWorldType\tScenePathID\n1\tTown\t101\n2\tHuntingField\t102\n");
        Put("World/NPCTable.NPC.tsv", "NPCID\n11\n");
        Put("World/PropTable.Prop.tsv", "ID\tPropType\n21\tPortal\n22\tNormal\n");
        Put("World/MonsterTable.Monster.tsv", "Monster_ID\n31\n");
        Put("Levels/Field.level.xml", Field);
    }

    [Fact]
    public void ALevelArrivesWithAllThatStandsInIt()
    {
        Put("Levels/Quay.level.xml", Quay);
        Assert.Empty(Compile());

        var quay = Load("quay");
        // The path number comes from the AreaPath table; the world type and the zone number come
        // from the Zone row that names that path.
        Assert.Equal((101, eWorldType.Town, 1), (quay._Scene_Path_ID.Single(), quay._world_type, quay._tbl_id));
        // The source gives turns in degrees and the level holds radians, so 90 becomes half of pi.
        Assert.Equal(MathF.PI / 2, quay._playerSpawnPoints[1].radY, 5);
        // The second of a row has another number, and nobody is sent to it.
        Assert.Equal([11, 100001, 21], quay._objects.OfType<LDSpawnObject>().Select(spawn => spawn._networkSceneID.Value));

        // What notices who enters a portal stands exactly where the portal does.
        var portal = quay._objects.OfType<LDSpawnObject>().Single(spawn => spawn._objectType == eObjectType.PROP);
        var box = quay._objects.OfType<LDObjectTriggerBox>().Single(box => box._position == portal._position);
        // The box and the condition are separate entries, joined only by the number of the box.
        var way = quay._conditions.OfType<LDConditionTrigger>().Single(condition => condition._triggerObject == box._networkSceneID);
        // The pattern merely names the checked operate so that three of its fields can be compared
        // at once. The portal gives zone 2 and gate 1; the world type is that of zone 2 in the
        // table.
        Assert.Equal((eWorldType.HuntingField, 2, 1), Assert.IsType<LDOperateLoadScene>(way._operates.Single()) is var scene ? (scene._worldType, scene._zoneID, scene._targetWarpGateID) : default);

        // The written trigger is the second condition, and its operates keep the order of the
        // source.
        var trigger = Assert.IsType<LDConditionTrigger>(quay._conditions[1]);
        Assert.Equal(eLDCondtionType.Once, trigger._type);
        Assert.Equal(1073741825, Assert.IsType<LDOperateHudText>(trigger._operates[0])._textID);
        Assert.Equal(new LDBuffInfo(eBuffApplyTargetType.Enemy, 1001), Assert.IsType<LDOperateBuff>(trigger._operates[1])._buffInfo.Single());

        var field = Load("field");
        // The group is given no place in the source; it gets that of its first monster, 9 0 9, and
        // not the middle at 10.5.
        Assert.Equal((3, new Vector3(9, 0, 9), true), (field._spawn_groups[0]._groupID, field._spawn_groups[0]._groupPosition, field._spawn_groups[0]._isRespawn));
        Assert.Equal([31, 100001], field._spawn_groups[0]._spawnObjectList!);
        Assert.Equal([3], Assert.IsType<LDConditionSpawnClearGroup>(field._conditions.Single())._spawnGroups);
    }

    /// <summary>
    /// Checks that written points, persons and portals end up in one net of nodes, and that each
    /// connection can be walked both ways.
    /// </summary>
    [Fact]
    public void PathsJoinEverythingThatOneCanGoTo()
    {
        Put("Levels/Quay.level.xml", Quay);
        Assert.Empty(Compile());
        var nodes = Load("quay")._nodes.ToDictionary(node => node.nodeID);
        Assert.Equal(["Square", "Pier"], nodes["Sea"]._connections!);
        // Sea names Square, so Square must lead back to it. Whether Square and Pier are joined is
        // left open here.
        Assert.Equal(["Sea", "11"], nodes["Square"]._connections!.Except(["Pier"]));
        // People are visited from their front, gates are entered.
        Assert.Equal((11, 3.5f), (nodes["11"]._specialNodeID, MathF.Round(nodes["11"]._position.Z, 3)));
        Assert.Equal((2, new Vector3(32, 0, 4)), (nodes["Gate 21"]._zoneID, nodes["Gate 21"]._position));
        Assert.All(nodes.Values, node => Assert.All(node._connections!, other => Assert.Contains(node.nodeID, nodes[other]._connections!)));
    }

    /// <summary>
    /// Each case is one faulty element and the exact message it must give. Between them they cover
    /// missing rows, numbers used twice, unknown names and portals that lead nowhere.
    /// </summary>
    [Theory]
    [InlineData("<person row=\"12\"/>", "There is no NPCTable.NPC 12.")]
    [InlineData("<person row=\"11\" id=\"5\"/><prop row=\"22\" id=\"5\"/>", "There is an object 5 already.")]
    [InlineData("<person row=\"11\" wears=\"hat\"/>", "person has no \"wears\".")]
    [InlineData("<portal row=\"21\" to=\"9\"/>", "There is no WorldMap.Zone 9.")]
    [InlineData("<portal row=\"21\"/>", "A portal leads \"to\" a zone, or \"warps\" to gates of its own.")]
    [InlineData("<portal row=\"22\" to=\"2\"/>", "The prop 22 is no portal.")]
    [InlineData("<portal row=\"21\" to=\"2\" gate=\"8\"/>", "The portal leads to gate 8 of Field, which has no such arrival.")]
    [InlineData("<portal row=\"21\" warps=\"4\"/>", "The portal leads to gate 4 of Quay, which has no such arrival.")]
    [InlineData("<point name=\"A\" to=\"B\"/>", "There is no point \"B\".")]
    [InlineData("<trigger><Dance/></trigger>", "There is no \"Dance\" here.")]
    [InlineData("<when event=\"Rain\"/>", "There is no \"Rain\" here.")]
    [InlineData("<house/>", "A level has no \"house\".")]
    public void AMistakeIsToldWithItsLine(string element, string message)
    {
        Put("Levels/Quay.level.xml", $"<level>\n<arrival gate=\"0\"/><arrival gate=\"1\"/>\n{element}</level>");
        var problem = Assert.Single(Compile());
        Assert.Equal(("Levels/Quay.level.xml", 3, true, message), (problem.File, problem.Line, problem.IsError, problem.Message));
    }

    /// <summary>
    /// Levels that name their world themselves need a row for it in the game modes, and a reference
    /// row for their map where the mode shows one.
    /// </summary>
    [Fact]
    public void AWorldNeedsRulesAndAMapThatPlayersAreToSee()
    {
        // Field and Tower share the scene Quay, while Race and Duel have scenes of their own. This
        // decides which of them the single reference row, for path 101, can serve.
        Put("World/PathInfoTable.AreaPath.tsv", "Path_ID\tLevelPath\tScenePath\n101\tField\tQuay\n102\tTower\tQuay\n103\tRace\tTrack\n104\tDuel\tJetty\n");
        Put("World/WorldMap.Zone.tsv", "ZoneID\tWorldType\tScenePathID\n2\tHuntingField\t101\n");
        Put("World/GameModeTable.GameMode.tsv", "ID\tWorldType\tUsableMinimap\n1\tHuntingField\ttrue\n2\tChallengeTower\ttrue\n3\tGuardianRun\ttrue\n");
        Put("World/ReferenceLevelTable.ReferenceTable.tsv", "ID\tPath_ID\n1\t101\n");
        foreach (var scene in new[] { "Quay", "Track", "Jetty" }) Put($"Scenes/{scene}.xml", "<scene/>");
        foreach (var (level, world) in new[] { ("Tower", "ChallengeTower"), ("Race", "GuardianRun"), ("Duel", "PVPCrimsonBattle") })
            Put($"Levels/{level}.level.xml", $"""<level world="{world}"><arrival gate="0"/></level>""");
        // Tower passes, as its scene is also that of path 101. Race has a mode with a map but no
        // reference row for 103. Duel has no mode and is told only that. Its message comes first,
        // before that of Race.
        Assert.Equal(["No row of GameModeTable.GameMode has the WorldType PVPCrimsonBattle.", "No row of ReferenceLevelTable.ReferenceTable has the Path_ID 103: players would see no map."],
            Compile().Where(problem => problem.File.StartsWith("Levels/")).Select(problem => problem.Message));
    }

    /// <summary>
    /// The first case overwrites Quay with a level that has gate 0 alone. The second leaves Quay
    /// whole and adds Moon, which no row of the path table names.
    /// </summary>
    [Theory]
    [InlineData("Quay", "There is no arrival of gate 1")]
    [InlineData("Moon", "No row of PathInfoTable.AreaPath has the LevelPath \"Moon\".")]
    public void ALevelWithoutPlaceIsRefused(string name, string message)
    {
        Put("Levels/Quay.level.xml", Quay);
        Put($"Levels/{name}.level.xml", "<level><arrival gate=\"0\"/></level>");
        Assert.StartsWith(message, Assert.Single(Compile()).Message);
    }

    /// <summary>
    /// The level is written once and stays as it is, so only the rows can change the outcome. Row
    /// 12 is missing, arrives in a table file of another folder and goes again, and the problem
    /// must follow each time.
    /// </summary>
    [Fact]
    public void RowsThatAreChangedAreCheckedAnew()
    {
        Put("Levels/Quay.level.xml", "<level><arrival gate=\"0\"/><arrival gate=\"1\"/><person row=\"12\"/></level>");
        Assert.Single(Compile());
        Put("People/NPCTable.NPC.tsv", "NPCID\n12\n");
        Assert.Empty(Compile());
        File.Delete(Source("People/NPCTable.NPC.tsv"));
        Assert.Single(Compile());
    }

    /// <summary>
    /// The box is 10 long in z and is turned by 90 degrees, so it lies along x. From its middle at
    /// x 9 it reaches from 4 to 14, at z 4, and these two ends are expected as pairs of x and z.
    /// </summary>
    [Fact]
    public void TheServiceLearnsWhereTheSceneOfALevelEnds()
    {
        Put("World/PathInfoTable.AreaPath.tsv", "Path_ID\tScenePath\tLevelPath\n101\t\tQuay\n102\tMarsh\tField\n");
        Put("Levels/Quay.level.xml", Quay);
        Put("Scenes/Marsh.xml", """<scene><o name="Edges"><o name="Edge"><Transform pos="9 2 4" rotation="0 90 0"/><BoxCollider size="0.6 4 10"/></o></o></scene>""");
        Assert.Empty(Compile());
        var ends = new Vector2[2];
        new BinaryReader(File.ReadAllBytes(Compiled("scripttable/english/field_edges.bytes"))).ReadBlock<Vector2>(ends);
        // The distances are added, so one small bound covers the rounding of both ends.
        Assert.True(Vector2.Distance(new Vector2(4, 4), ends[0]) + Vector2.Distance(new Vector2(14, 4), ends[1]) < 0.001f);
    }

    /// <summary>
    /// Reads a compiled level with the LDScene type itself. The number at the start is not part of
    /// the level and is passed over first. Nothing may remain afterwards, so a field that is
    /// written but not read, or the other way round, shows here.
    /// </summary>
    private LDScene Load(string name)
    {
        var reader = new BinaryReader(File.ReadAllBytes(Compiled($"scripttable/english/{name}.bytes")));
        reader.ReadInt32();
        var level = new LDScene();
        level.Read(ref reader);
        Assert.Equal(0, reader.Remaining);
        return level;
    }
}
