/*
 * Checks what a Level sets up when it wakes and what it answers afterwards: its managers, the
 * scene objects it switches, ground colours, effect detail and boundary walls. Settings in Global
 * are written first, because the level reads them as it starts. Most tests build the level through
 * Add, which fills its fields while it is still inactive.
 */
using System.Numerics;
using Maths;
using Shared;

namespace Game.Tests.World;

/// <summary>A scene's root without a world around it.</summary>
public sealed class LevelTests : GameHost
{
    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <summary>
    /// BattleTest has a game manager of its own but shares the dungeon's network manager; Preview
    /// gets the two base classes.
    /// </summary>
    [Theory]
    [InlineData(eWorldType.Town, nameof(TownManager), nameof(BaseNetworkManager))]
    [InlineData(eWorldType.Raid, nameof(DungeonGameManager), nameof(DungeonNetworkManager))]
    [InlineData(eWorldType.BattleTest, nameof(BattleFieldTestGameManager), nameof(DungeonNetworkManager))]
    [InlineData(eWorldType.Preview, nameof(BaseGameManager), nameof(BaseNetworkManager))]
    public void TheWorldChoosesTheManagers(eWorldType world, string game, string network)
    {
        Ingame.WorldType = world;
        var level = new SceneObject("Level").AddComponent<Level>();
        Frames(1);
        Assert.Equal((game, network), (level.BaseGameMgr!.GetType().Name, level.BaseNetworkMgr!.GetType().Name));
        // Destruction is completed by the next frame, and only then are the global flag and the
        // instance checked.
        EngineObject.Destroy(level.Owner);
        Frames(1);
        Assert.False(Global.IsInGame);
        Assert.Null(Level.Instance);
    }

    [Fact]
    public void ASceneOutsideTheWorldOnlyHearsTheServers()
    {
        // With levelStart off the network manager is still made, but no game manager appears and
        // the game does not count as begun, even after three frames.
        var level = Add(level => level.levelStart = false);
        Frames(3);
        Assert.False(Global.IsInGame);
        Assert.Null(level.BaseGameMgr);
        Assert.NotNull(level.BaseNetworkMgr);
    }

    [Fact]
    public void AScenesThingsDependOnTheWorldThatItServes()
    {
        var (first, second, hidden) = (new SceneObject("Snow"), new SceneObject("Sand"), new SceneObject("Boat"));
        // Snow and Sand are switched off beforehand, so that being active can only come from the
        // list.
        first.SetActive(false);
        second.SetActive(false);
        (Ingame.WorldType, Ingame.IngameLevelType) = (eWorldType.Dungeon, 2);
        Add(level => level.levelObjectActivateInfo =
        [
            new() { levelType = 1, activateList = [second] },
            new() { levelType = 2, activateList = [first], deactivateList = [hidden] },
            new() { levelType = 2, activateList = [second] },
        ]);
        // The level type is 2, so the first entry is passed over. The second one applies and the
        // third, which also has type 2, does not: Sand stays off. No frame is run, so the
        // switching must happen during activation itself.
        Assert.Equal((true, false, false), (first.Active, second.Active, hidden.Active));
    }

    [Fact]
    public void TheGroundTellsItsColour()
    {
        // Two rows of two pixels, the northern first.
        var ground = new Texture(2, 2, [255, 0, 0, 255, 0, 255, 0, 255, 0, 0, 255, 255, 9, 9, 9, 255]);
        var level = Add(level =>
        {
            level.levelStart = false;
            level.footStepTexture = ground;
            (level.MinimapSettingData.Center, level.MinimapSettingData.Size) = (new Vector3(10, 0, 0), new Vector3(20, 0, 20));
        });
        // No frame has run yet, so there is no colour to tell.
        Assert.Equal("", level.GetFootStepColorToString(Vector3.Zero));
        Frames(2);
        (float X, float Z, string Color)[] cases = [(5, 5, "FF0000"), (15, 5, "00FF00"), (5, -5, "0000FF"), (15, -5, "090909"), (25, 5, "000000"), (5, 15, "000000")];
        foreach (var (x, z, color) in cases) Assert.Equal(color, level.GetFootStepColorToString(new Vector3(x, 3, z)));
    }

    /// <summary>
    /// A forced value of -1 leaves the choice to the option, which counts the other way round: 2
    /// gives 0 and 0 gives 2. Any other forced value here wins over the option, with 5 cut down to
    /// 2.
    /// </summary>
    [Theory]
    [InlineData(-1, 2, 0)]
    [InlineData(-1, 0, 2)]
    [InlineData(1, 0, 1)]
    [InlineData(5, 0, 2)]
    public void EffectsFollowTheOption(int forced, int option, int expected)
    {
        (Global.Instance.FixedParticleLOD, Global.Instance.ParticleLOD) = (forced, option);
        Assert.Equal(expected, Add(_ => { }).GetParticleLOD(null));
    }

    /// <summary>
    /// Three points get a fourth corner, four and five stay as they are. The lower ring comes first
    /// in the vertices, so the top of corner i is i + corners. With four corners the last side
    /// joins 3 to 0 as 3, 7, 4 and 3, 4, 0; flipping swaps the last two indices of each triangle.
    /// </summary>
    [Theory]
    [InlineData(3, false, 4, new[] { 3, 7, 4, 3, 4, 0 })]
    [InlineData(4, true, 4, new[] { 3, 4, 7, 3, 0, 4 })]
    [InlineData(5, false, 5, new[] { 4, 9, 5, 4, 5, 0 })]
    public void AWallStandsOnItsCorners(int points, bool flipped, int corners, int[] last)
    {
        var holder = new SceneObject("Wall");
        // Kept inactive until points, direction and height are set, so the wall is first built
        // from them.
        holder.SetActive(false);
        var collider = holder.AddComponent<MeshCollider>();
        var wall = holder.AddComponent<LevelBoundary>();
        // The points lie at height 9, which the wall must ignore: its vertices run from 0 to the
        // wall's own height.
        wall.pointList = [.. Enumerable.Range(0, points).Select(i => new Vector3(i, 9, i * i))];
        (wall.isflippedNormal, wall.height) = (flipped, 6);
        holder.SetActive(true);
        Frames(1);
        Assert.Equal((2 * corners, 0, 6), (collider.Mesh!.Vertices.Length, collider.Mesh.Vertices[0].Y, collider.Mesh.Vertices[^1].Y));
        Assert.Equal(last, collider.Mesh.Triangles[0][^6..]);
        // A height changed while the wall stands must reach the mesh within a frame.
        wall.height = 8;
        Frames(1);
        Assert.Equal(8, collider.Mesh.Vertices[^1].Y);
    }

    /// <summary>
    /// Activates the level only after prepare has run, since waking reads the fields. Runs no
    /// frame; a test that needs one asks for it.
    /// </summary>
    private static Level Add(Action<Level> prepare)
    {
        var holder = new SceneObject("Level");
        holder.SetActive(false);
        var level = holder.AddComponent<Level>();
        level.startUIScene = "";
        prepare(level);
        holder.SetActive(true);
        return level;
    }
}
