/*
 * Enters the small town and checks three things there: what stands in it at the start, whom the
 * action button offers, and that frames with company allocate nothing. Each test calls Enter
 * itself, then finds people and props by their network ids in the global managers. Frames must run
 * after a change of place before the widget is read.
 */
using System.Numerics;
using Game.Tests.World.Commanders;
using MultiGame;
using Shared;

namespace Game.Tests.World.Towns;

/// <summary>A player in a small town, from its file to leaving it.</summary>
public sealed class TownTests() : TownHost(SmallTown.Folder)
{
    [Fact]
    public void TheTownBeginsWithAllThatStandsInIt()
    {
        Enter();
        Assert.Equal(SmallTown.Zone, Zone);
        Assert.InRange(Vector3.Distance(Own.Transform.Position, SmallTown.Arrival), 0, 0.1f);
        Assert.Equal(["TownManager", "BaseNetworkManager"], [Town.BaseGameMgr!.GetType().Name, Town.BaseNetworkMgr!.GetType().Name]);
        Assert.Equal(["Maud Tallow", "Osk Brannick"], new[] { SmallTown.Maud, SmallTown.Osk }.Select(id => Global.ObjectManager.FindByNID<NonPlayer>(id)!.displayName!));
        Assert.NotNull(Global.ObjectManager.FindByNID<QXPortalProp>(SmallTown.Gate));
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
    }

    [Theory]
    [InlineData(-1.2f, SmallTown.Maud)]
    [InlineData(-1.8f, SmallTown.Osk)]
    public void BetweenTwoPeopleTheNearerIsOffered(float x, int nearer)
    {
        Enter();
        // With Osk at (-3, 6) and the player at z = 5, Osk is about 2.06 away for x = -1.2 and
        // about 1.56 for x = -1.8, which tips the choice.
        Global.ObjectManager.FindByNID<NonPlayer>(SmallTown.Osk)!.SetPosition(new Vector3(-3, 0, 6));
        Own.SetPosition(new Vector3(x, 0, 5));
        Frames(60);
        var actions = Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)!;
        Assert.Equal((nearer, 1), (actions.InteractObject!.GetNetworkSceneID(), actions.GetComponentInChildren<Engine.UI.CanvasGroup>()!.Alpha));
    }

    [Fact]
    public void AFrameInCompanyTakesNoMemory()
    {
        Enter();
        var newcomers = new Newcomers(lastId: 500_000);
        for (var i = 0; i < 5; i++) Town.BaseGameMgr!.OnNetJoinPlayer(newcomers.PlayerOf(eCharacterClassType.Varnoth, new Vector3(i, 0, 3)));
        Assert.Equal(8, Town.CommanderMgr!.GetCommanders().Count);
        // In ten minutes the people have said all that they have to say.
        for (var i = 0; i < 6000; i++) Host.Tick(ticks: 6);
        // Only this thread's allocations count, and the warm-up has to be over: a single byte in
        // the 1800 frames fails the test.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(1800);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
