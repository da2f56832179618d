/*
 * Spoils the small town's data or brings the player to a gate or an edge, runs frames, and looks
 * at where the game leaves the player. Faults that bear on arriving are planted before Enter;
 * tests that place the player call Enter first, because Own reads the player of the running level.
 * The tests for damaged levels and dead gates end in AssertToldAndStanding, which checks the
 * message and the footing together. The other two check their own outcome: a transition out, or a
 * return to the ground.
 */
using System.Numerics;
using Engine.Backend.Null;

namespace Game.Tests.World.Towns;

/// <summary>Whatever is wrong with a level or a gate: the player is told, and stands where a player can stand.</summary>
public sealed class TownFaultTests() : TownHost(SmallTown.Folder)
{
    private static readonly Vector3 s_gate = new(15, 0, 0);

    private static LevelDesignDataManager Designs => Global.DataManager.LevelDesignData;

    /// <summary>A damaged file is left out when the levels are read.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALevelIsDamagedOrHasNoArrival(bool isDamaged)
    {
        var level = Designs.GetLDGroup(eWorldType.Town, SmallTown.Zone, 0)!;
        if (isDamaged) Designs.LDList!._SceneList.Remove(level);
        else level._playerSpawnPoints = [];
        Enter();
        AssertToldAndStanding(SmallTown.Zone);
    }

    [Fact]
    public void AGateLeadsToAPlaceWithoutGround()
    {
        Enter();
        // Enter has already made IsInTown true, so the wait below would end at once without the
        // old level; it also needs this reference to turn false.
        var left = Town;
        Own.SetPosition(s_gate);
        FramesUntil(() => !left && OfflineLogin.IsInTown);
        Assert.Equal("UpperTown", Scenes.Active.Name);
        AssertToldAndStanding(SmallTown.Beyond);
    }

    [Fact]
    public void AWalkEndsAtAGateThatLeadsNowhere()
    {
        // Changed before Enter, so that the level starts with a gate whose target zone is 4711.
        Designs.GetPortalList(eWorldType.Town, SmallTown.Zone, 0)[0]._operateLoadScene!._zoneID = 4711;
        Enter();
        var town = Town;
        Global.AutoMoveManager.SetAutoMove(AutoMoveManager.TargetType.Position, SmallTown.Beyond, -1, Vector3.Zero, 2);
        FramesUntil(() => IsTold);

        // The same level object shows that no journey took place; the walk ended within 3 units of
        // the gate.
        Assert.Same(town, Level.Instance);
        Assert.InRange(Vector3.Distance(Own.Transform.Position, s_gate), 0, 3);
        Assert.False(Global.AutoMoveManager.IsAutoMove);
        AssertToldAndStanding(SmallTown.Zone);
    }

    /// <summary>The offline lobby refuses the zones that are neither town nor field.</summary>
    [Fact]
    public void WhoIsRefusedAtAGateIsLedOut()
    {
        Enter();
        typeof(TBL.WorldMap.Zone).GetField("WorldType")!.SetValue(TBL.WorldMap.Zone.Map_[SmallTown.Beyond], eWorldType.Dungeon);
        Own.SetPosition(s_gate);
        FramesUntil(() => Main.Instance.IsInExceptionTransitionScene);
        Assert.False(Global.UIManager.IsLoadingProgress());
    }

    [Fact]
    public void WhoWalksOverTheEdgeOfTheGroundComesBack()
    {
        Enter();
        var keys = (NullWindow)Host.Settings.Window;
        keys.Press(Key.S);
        FramesUntil(() => Own.Transform.Position.Z < -32);
        keys.Release(Key.S);
        Frames(240);
        // The key was let go beyond -32, so a place between -30.5 and -29 is reached only by being
        // carried back.
        Assert.InRange(Own.Transform.Position.Z, -30.5f, -29);
        Assert.InRange(Own.Transform.Position.Y, -0.5f, 0.1f);
    }

    private static bool IsTold => Scenes.FindComponent<UIMsgPopupBase>() != null;

    private void AssertToldAndStanding(int zone)
    {
        // The first 30 frames let the player settle, and over the next 30 the place may change by
        // no more than 0.01.
        Frames(30);
        var place = Own.Transform.Position;
        Frames(30);
        Assert.True(IsTold && OfflineLogin.IsInTown && !Main.Instance.IsInExceptionTransitionScene);
        Assert.Equal(zone, Zone);
        Assert.InRange(Vector3.Distance(place, Own.Transform.Position), 0, 0.01f);
        Assert.True(Navigation.Nearest(place, 0.3f, out _), $"Nobody can stand at {place}.");
        Assert.DoesNotContain(Logged, entry => entry.Kind == LogKind.Exception);
    }
}
