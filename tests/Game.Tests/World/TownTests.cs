/*
 * Plays a local town from start to departure: the constructor reads the tables and creates Main,
 * Enter leads a new character through the local lobby into a zone, and the tests then move the
 * player or ask for another world. Town and Own look up the present level on each use, so after a
 * change of town they mean the new one.
 */
using System.Numerics;
using DB.game;
using MultiGame;
using OutGame;
using Shared;

namespace Game.Tests.World;

/// <summary>A player in a small town, from its file to leaving it.</summary>
public sealed class TownTests : GameHost
{
    /// <summary>
    /// The tables must be read to the end before Main is added and a test enters.
    /// </summary>
    public TownTests() : base(SmallTown.Folder)
    {
        Data.GameTables.Open(SmallTown.Folder, FramesUntil);
        var tables = new LoginTask_ReadTables();
        tables.Run();
        FramesUntil(() => tables.status == LoginTaskStatus.Succeeded);
        new SceneObject("Main").AddComponent<Main>();
        Global.Instance.LocalServer = true;
    }

    private static Level Town => Level.Instance;

    private static Player Own => Town.CommanderMgr!.m_spPlayer!;

    [Fact]
    public void TheTownBeginsWithAllThatStandsInIt()
    {
        Enter(SmallTown.Zone);
        Assert.Equal(["TownManager", "BaseNetworkManager"], [Town.BaseGameMgr!.GetType().Name, Town.BaseNetworkMgr!.GetType().Name]);
        Assert.Equal(["Maud Tallow", "Osk Brannick"], new[] { SmallTown.Maud, SmallTown.Osk }.Select(id => Global.ObjectManager.FindByNID<NonPlayer>(id)!.displayName!));
        Assert.NotNull(Global.ObjectManager.FindByNID<QXPortalProp>(SmallTown.Gate));
        Assert.True(Navigation.Nearest(Own.Transform.Position, 0.5f, out _));
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
    }

    [Fact]
    public void TheGateLeadsIntoTheNextTown()
    {
        Enter(SmallTown.Zone);
        // Kept in a variable because Town will soon return the next level.
        var left = Town;
        Own.SetPosition(new Vector3(15, 0, 0));
        // IsReady alone would be true at once, as the old town is still loaded. Waiting for the
        // old level to be destroyed first makes it speak of the new one.
        FramesUntil(() => !left && IsReady());
        Assert.Equal((SmallTown.Beyond, "UpperTown"), (Global.GameManager.IngameSetting.IngameID, Scenes.Active.Name));
        Assert.True(Navigation.Nearest(Own.Transform.Position, 0.5f, out _));
    }

    [Fact]
    public void WhoIsRefusedStaysInTown()
    {
        Enter(SmallTown.Zone);
        var town = Town;
        Main.Instance.RequestJoinWorld(eWorldType.Town, 4711, 0, 0);
        Frames(3);
        Assert.NotNull(Scenes.FindComponent<UIMsgPopupBase>());
        Assert.False(Global.UIManager.IsLoadingProgress() || Main.Instance.IsInExceptionTransitionScene);
        Assert.Same(town, Level.Instance);
        Assert.True(Own);
    }

    [Fact]
    public void WhoWouldStandNowhereIsPutOnGroundAndTold()
    {
        Enter(SmallTown.Beyond);
        // The arrivals of this town name no place, and its ground begins at x = 5; the player must
        // be put within 2 m of that edge.
        Assert.InRange(Own.Transform.Position.X, SmallTown.GroundBeyond, SmallTown.GroundBeyond + 2);
        Assert.NotNull(Scenes.FindComponent<UIMsgPopupBase>());
    }

    private static bool IsReady() =>
        Level.Instance != null && Town.BaseGameMgr is { IsChannelLoadingComplete: true } && !Global.UIManager.IsLoadingProgress();

    private void Enter(int zone)
    {
        var device = Global.NetworkDevice;
        var lobby = device.OutGameServerConnect(new Region(), new DevelopAuth(), LocalServer: true).Result!;
        // Attached before the character is created and selected, so that tables sent during either
        // call reach the DataManager.
        device.GetOutGameServer().Value!.RequestCallBack!.InitPCTables_Callback__ += (tables, _) => Global.DataManager.SetGameDataTables(tables);
        var uid = lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new t_customizing()).Result.out_character_uid;
        lobby.SelectCharacterAsync(uid, 0, "").AsTask().Wait();
        var town = lobby.JoinZoneChannelAsync(zone, 0, 0, Position.MinValue, 0).Result.outClientPrx;
        // The channel's room is set before the scene changes, so the level finds it when it loads.
        device.SetGameChannelRoomPrx(town, localServer: true).Wait();
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.Town, zone, -1, 0);
        FramesUntil(IsReady);
    }
}
