using System.Globalization;
using System.Numerics;
using Xunit.Abstractions;

namespace Game.Tests.World.Towns;

/// <summary>
/// The shipped town, in which a character walks by itself. With WALK_MINUTES=60 in the environment it does so for an hour of the game's time.
/// </summary>
public sealed class TownWalkTests(ITestOutputHelper output) : TownHost(ShippedContent)
{
    /// <summary>More of them in a round come from something that warns in every frame.</summary>
    private const int MostWarnings = 100;

    private static readonly double s_minutes =
        double.Parse(Environment.GetEnvironmentVariable("WALK_MINUTES") ?? "2", CultureInfo.InvariantCulture);

    [Fact]
    public void WhoWalksBackAndForthNeitherGetsStuckNorLeavesAnythingBehind()
    {
        Enter();
        var walk = new TownWalk(Host);
        Census? known = null;
        for (var round = 1; known is null || walk.Seconds < s_minutes * 60; round++)
        {
            Logged.Clear();
            walk.Round();
            Frames(60);
            Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
            Assert.InRange(Logged.Count, 0, MostWarnings);
            var now = new Census();
            output.WriteLine($"round {round}, {walk.Seconds / 60:F1} minutes: {now.Bytes / 1024} KB");
            // The first round loads what later ones use again.
            if (round > 1) known ??= now;
            Assert.Empty(now.GrownSince(known ?? now));
        }
    }

    [Fact]
    public void WhomTheMapLedToTheFerryIsAskedWhereTo()
    {
        Enter();
        var ferry = Scenes.FindComponents<QXPortalProp>().Single(portal => portal.IsWarpPortal);
        ZoneTravel.WalkToPortal(TownWalk.Harbour, ferry.Transform.Position, PlaceNames.AnyZone, eWorldType.Town);
        Assert.True(Global.AutoMoveManager.IsAutoMove);
        for (var frame = 0; Global.AutoMoveManager.IsAutoMove && frame < 1800; frame++) Host.Tick();
        var actions = Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!;
        Assert.Same(ferry, actions.InteractObject);

        // Finch strolls by.
        var finch = Global.ObjectManager.FindByNID<NonPlayer>(1007)!;
        finch.SetPosition(Own.Transform.Position - new Vector3(1, 0, 0));
        Frames(10);
        Assert.Same(finch, actions.InteractObject);
        finch.SetPosition(new Vector3(14, 0, 0));
        Frames(10);
        Assert.Same(ferry, actions.InteractObject);
    }

    /// <summary>From every point of the paths the character runs off in eight directions, and on along what it meets.</summary>
    [Theory]
    [InlineData(TownWalk.Harbour)]
    [InlineData(TownWalk.UpperTown)]
    public void NobodyRunsOutOfTheTown(int zone)
    {
        Enter();
        Main.Instance.RequestJoinWorld(eWorldType.Town, zone, 0, 0);
        var left = Town;
        FramesUntil(() => !left && OfflineLogin.IsInTown);
        EngineObject.Destroy(Town.BaseGameMgr!.PlayerController);
        foreach (var portal in Scenes.FindComponents<QXPortalProp>()) portal.Owner.SetActive(false);
        foreach (var point in Global.DataManager.LevelDesignData.GetLDGroup(eWorldType.Town, zone, 0)!._nodes.Where(node => node._specialNodeID < 1))
            for (var degrees = 20; degrees < 360; degrees += 45)
            {
                Own.SetPosition(point._position);
                for (var frame = 0; frame < 150; frame++)
                {
                    Own.Movement.Move(Vector3.Transform(Vector3.UnitZ, Rotation.FromEuler(0, degrees)));
                    Host.Tick(6);
                    var place = Own.Transform.Position;
                    if (!Navigation.Nearest(place, 1, out _)) Assert.Fail($"From {point._position} at {degrees}° one comes to {place}, where nobody can walk.");
                }
            }
    }
}
