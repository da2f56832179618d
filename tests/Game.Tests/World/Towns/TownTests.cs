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

    [Fact]
    public void TheGateLeadsIntoTheNextTown()
    {
        Enter();
        var left = Town;
        Own.SetPosition(new Vector3(15, 0, 0));
        FramesUntil(() => !left && OfflineLogin.IsInTown);
        Assert.Equal((SmallTown.Beyond, "UpperTown"), (Zone, Scenes.Active.Name));
        // There is no ground where the gate leads: the player is put on some and told.
        Assert.InRange(Own.Transform.Position.X, SmallTown.GroundBeyond, SmallTown.GroundBeyond + 2);
        Assert.NotNull(Scenes.FindComponent<UIMsgPopupBase>());
    }

    [Fact]
    public void WhoIsRefusedStaysInTown()
    {
        Enter();
        var town = Town;
        Main.Instance.RequestJoinWorld(eWorldType.Town, 4711, 0, 0);
        Frames(3);
        Assert.NotNull(Scenes.FindComponent<UIMsgPopupBase>());
        Assert.False(Global.UIManager.IsLoadingProgress() || Main.Instance.IsInExceptionTransitionScene);
        Assert.Same(town, Level.Instance);
        Assert.True(Own);
    }

    [Fact]
    public void AFrameInCompanyTakesNoMemory()
    {
        Enter();
        var newcomers = new Newcomers(lastId: 500_000);
        for (var i = 0; i < 5; i++) Town.BaseGameMgr!.OnNetJoinPlayer(newcomers.PlayerOf(eCharacterClassType.Varnoth, new Vector3(i, 0, 3)));
        Assert.Equal(8, Town.CommanderMgr!.GetCommanders().Count);
        Frames(300);
        var allocated = new long[101];
        for (var i = 0; i < allocated.Length; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Host.Tick();
            allocated[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // Somebody may decide in one of them where to go next.
        Array.Sort(allocated);
        Assert.Equal(0, allocated[50]);
    }
}
