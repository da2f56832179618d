/*
 * Brings the real game up to the moment a new player stands in town, using the servers inside the
 * client. Preferences, tables and login UI are made ready first, then Main is created and Enter
 * goes through connecting, making a character and joining a channel. Build ticks the host until
 * loading is over, so a caller can open windows over the town as soon as it returns.
 */
using DB.game;
using Engine;
using Game;
using Game.Tests.World.Commanders;
using Gallery.Bodies;
using MultiGame;
using OutGame;
using Shared;

namespace Gallery.Places;

[Exhibit("arrival", "A new player in Lantern Quay, with the page over it and nobody else")]
internal static class Arrival
{
    private const int LanternQuay = 1001;

    public static void Build(Stage stage)
    {
        // Both are set before Main exists, so nothing that it starts can meet an older value.
        Preferences.SetInt(TutorialInfoManager.PreferencesKey, 0);
        Preferences.SetInt(QXQuestManager.OpeningKey, 0);
        Troupe.Gather();
        Townsfolk.Finish(Meadow.ReadTables());
        Global.UIManager.InitLogin();
        new SceneObject("Main").AddComponent<Main>();
        Global.Instance.LocalServer = true;
        Enter();
        while (Level.Instance.Live()?.BaseGameMgr.Live() is not { IsChannelLoadingComplete: true } || Global.UIManager.IsLoadingProgress()) Host.Current.Tick();
    }

    /// <summary>Goes the way of every player, by the servers that the client has in itself.</summary>
    private static void Enter()
    {
        var device = Global.NetworkDevice;
        // Each call is waited for before the next, since each needs what came before: the lobby
        // makes the character, whose id is then used to select it.
        var lobby = device.OutGameServerConnect(new Region(), new DevelopAuth(), LocalServer: true).Result!;
        // Subscribed ahead of the calls below, so that tables sent during them reach the data
        // manager.
        device.GetOutGameServer().Value!.RequestCallBack!.InitPCTables_Callback__ += (tables, _) => Global.DataManager.SetGameDataTables(tables);
        var uid = lobby.CreateCharacter(eCharacterClassType.Varnoth, "Mira", new t_customizing()).Result.out_character_uid;
        lobby.SelectCharacterAsync(uid, 0, "").AsTask().Wait();
        var town = lobby.JoinZoneChannelAsync(LanternQuay, 0, 0, Position.MinValue, 0).Result.outClientPrx;
        device.SetGameChannelRoomPrx(town, localServer: true).Wait();
        Main.Instance.OnTransitionIngameBattleScene(eWorldType.Town, LanternQuay, -1, 0);
    }
}
