/*
 * Compares the shipped scenes, level data and table rows, which refer to each other by path and
 * ID. One test loads the scenes one after another and examines ground, walls and colliders, and
 * the others work on level data and rows alone. Private helpers yield a text for each fault, and
 * the tests expect none, so a failure lists what is wrong and where. Monsters is the common source
 * of spawn places for the field test and the wander check.
 */
using System.Numerics;
using Game.Tests.World.Towns;
using LevelDesign;
using MultiGame;
using TBL.Mission;
using TBL.PathInfoTable;
using TBL.Quest;
using TBL.ReferenceMonsterTable;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game.Tests.Data;

/// <summary>Scenes, levels and rows are written apart. These hold the shipped ones against each other.</summary>
public sealed class PlacesTests() : TownHost(ShippedContent)
{
    /// <summary>
    /// Steps of 22.5 degrees. In each direction the straight line from a monster's place to the end
    /// of its wander range has to be free.
    /// </summary>
    private const int Directions = 16;

    private static LevelDesignDataManager Levels => Global.DataManager.LevelDesignData;

    [Fact]
    public void WhoArrivesCanWalkToEveryPointSeesHimselfEverywhereAndMeetsMonstersOnFreeGround()
    {
        var faults = new List<string>();
        // Areas may share a scene and a level, and such a pair is examined once. A scene with two
        // different levels is loaded for each of them.
        foreach (var area in AreaPath.Array_.DistinctBy(area => (area.ScenePath, area.LevelPath)))
        {
            var loading = Scenes.LoadAsync(area.ScenePath);
            FramesUntil(() => loading.Done);
            var level = Levels.GetLDScene(area.Path_ID)!;
            // The helpers are lazy and look at the scene that is loaded now. AddRange runs them to
            // the end before the next round replaces it.
            faults.AddRange(Unreachable(level).Concat(Hindered(level)).Concat(Covering()).Select(fault => $"{area.LevelPath}: {fault}"));
        }
        // Faults are gathered over all areas, so that one run names them all.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Fact]
    public void FieldsHoldTheMonstersThatTheirRowsCountAndNoneThatAttacksWhoArrives()
    {
        foreach (var zone in TBL.WorldMap.Zone.Array_.Where(zone => zone.WorldType == eWorldType.HuntingField))
        {
            var level = Levels.GetLDScene(zone.ScenePathID)!;
            // Single also demands that a hunting field has exactly one reference row.
            var counted = ReferenceTable.Array_.Single(row => row.ZoneID == zone.ZoneID);
            // IDs and counts are parallel lists, and entries without a positive ID are unused
            // places. Both sides become sorted pairs of ID and number, so neither the order of the
            // columns nor that of the spawns matters.
            Assert.Equal(
                counted.MonsterID.Zip(counted.MonsterCount, (id, count) => (id, (int)count)).Where(kind => kind.id > 0).Order(),
                Monsters(level).CountBy(monster => monster.Row.Monster_ID).Select(kind => (kind.Key, kind.Value)).Order());
            // An offensive monster may wander towards the arrival and notice from there. With a
            // wander range of 5 and a search range of 10 it has to stand at least 15 away.
            Assert.Empty(
                from monster in Monsters(level)
                from arrival in level._playerSpawnPoints
                where monster.Row.IsOffensive && Vector3.Distance(monster.Place, arrival.Position) < monster.Row.WanderRange + monster.Row.SearchRange
                select $"{monster.Row.Monster_ID} at {monster.Place} in {zone.ZoneID}");
        }
    }

    /// <summary>
    /// Tasks without a positive target are skipped. Comparing with true makes a missing group a
    /// fault too, because the result is then null.
    /// </summary>
    [Fact]
    public void QuestsLeadToPointsOfTheirZones() =>
        Assert.Empty(
            from task in QuestTask.Array_
            where task.TargetPos > 0 && Levels.GetLDGroup(task.TargetWorldType, task.TargetZoneID, 0)?._nodes.Any(node => node._specialNodeID == task.TargetPos) != true
            select task.TaskID);

    /// <summary>
    /// Mission rows hold only the zone ID, so the world type for the group lookup comes from the
    /// zone row.
    /// </summary>
    [Fact]
    public void MissionsLeadToPointsOfTheirZones() =>
        Assert.Empty(
            from place in DailyMissionList.Array_.Select(static row => (row.WorldMapID, row.SpecialNodeID)).Concat(RepeatMissionList.Array_.Select(static row => (row.WorldMapID, row.SpecialNodeID)))
            where place.SpecialNodeID > 0 && Levels.GetLDGroup(TBL.WorldMap.Zone.Map_[place.WorldMapID].WorldType, place.WorldMapID, 0)?._nodes.Any(node => node._specialNodeID == place.SpecialNodeID) != true
            select place);

    /// <summary>
    /// Areas without a level or conditions add nothing. Of the operations only those that show a
    /// text are checked.
    /// </summary>
    [Fact]
    public void LevelsSayOnlyWhatStandsAmongTheMessages() =>
        Assert.Empty(
            from area in AreaPath.Array_
            from happening in Levels.GetLDScene(area.Path_ID)?._conditions ?? []
            from line in happening._operates.OfType<LDOperateHudText>()
            where !TextExtension.GetMessageText(line._textID, out string _)
            select (area.LevelPath, line._textID));

    /// <summary>
    /// Pairs the row of each monster with the place where it spawns, and leaves out spawn objects
    /// of other types.
    /// </summary>
    private static IEnumerable<(MonsterRow Row, Vector3 Place)> Monsters(LDScene level) =>
        from spawn in level._objects.OfType<LDSpawnObject>()
        where spawn._objectType == eObjectType.MONSTER
        select (MonsterRow.Map_[spawn._tblID], spawn._position);

    private static IEnumerable<string> Unreachable(LDScene level)
    {
        // One path object serves all the searches, and its status is read right after each.
        var path = new NavigationPath();
        var arrivals = level._playerSpawnPoints.Select(arrival => arrival.Position).ToArray();
        foreach (var arrival in arrivals)
            if (!Navigation.Nearest(arrival, 0.1f, out _)) yield return $"no ground at the arrival {arrival}";
        // Ways start at the first arrival only. The other arrivals are goals as well, so they are
        // tied to the same connected ground. A path that ends short of its goal is not Complete
        // and counts as no way.
        foreach (var goal in level._nodes.Select(node => node._position).Concat(arrivals))
            if (!Navigation.FindPath(arrivals[0], goal, path) || path.Status != PathStatus.Complete) yield return $"no way to {goal}";
    }

    /// <summary>The service moves monsters in straight lines, whatever stands there. Dangers of a place may come out of its walls.</summary>
    private static IEnumerable<string> Hindered(LDScene level) =>
        from monster in Monsters(level)
        where monster.Row.isTargetPossible
        where Enumerable.Range(0, Directions).Select(step => MathF.SinCos(step * MathF.Tau / Directions))
            .Any(way => !Navigation.IsFree(monster.Place, monster.Place + new Vector3(way.Sin, 0, way.Cos) * monster.Row.WanderRange))
        select $"{monster.Row.Monster_ID} at {monster.Place} wanders into something";

    /// <summary>The camera finds walls that hide the player by their colliders.</summary>
    private static IEnumerable<string> Covering() =>
        from renderer in Scenes.FindComponents<MeshRenderer>(includeInactive: true)
        where IsWall(renderer.Transform) && renderer.GetComponentInParent<Collider>() == null
        select $"{renderer.Transform.Parent?.Owner.Name} at {renderer.Transform.Position} would hide who stands behind it";

    /// <summary>
    /// Climbs from the object to the root, so a mesh counts as a wall when it or any parent is on
    /// the Wall layer. The climb ends with false where there is no parent.
    /// </summary>
    private static bool IsWall(Transform? thing) => thing != null && ((eObjectLayer)thing.Owner.Layer == eObjectLayer.Wall || IsWall(thing.Parent));
}
