/*
 * Sets up a client that plays against servers in its own process, so that tests can raise the
 * channel's pushes themselves. The constructor connects to the local lobby, creates and selects a
 * character, joins the town channel and then builds a SmallLevel; the steps build on each other
 * and must keep this order. Derived tests add characters with Add and call the callback fields of
 * Field and Lobby.
 */
using System.Collections;
using MultiGame;
using OutGame;
using Protocol.Tests.Tables;
using TBL.PlayerTable;
using TBL.WorldMap;

namespace Game.Tests.Net;

/// <summary>A client in offline play, where the test says what the channel tells.</summary>
public abstract class ChannelHost : GameHost
{
    protected const int OwnId = SmallLevel.OwnId;

    private readonly SmallLevel _level;

    protected ChannelHost(string contentFolder = "", eWorldType world = eWorldType.Town)
        : base(contentFolder)
    {
        // Both rows must stand before the calls below, which create a Varnoth and join zone 1. The
        // channel is that town whatever world says; world goes to the level alone.
        Rows.Set<EquipInfo>("ClassType=Varnoth");
        Rows.Set<Zone>("ZoneID=1 WorldType=Town");
        Now(Global.NetworkDevice.OutGameServerConnect(new Region(), new DevelopAuth(), LocalServer: true));
        var lobby = Global.NetworkDevice.GetOutGameServerPrx().Value!;
        var uid = Now(lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new DB.game.t_customizing()).AsTask()).out_character_uid;
        Now(lobby.SelectCharacterAsync(uid, 0, "").AsTask());
        Now(Global.NetworkDevice.SetGameChannelRoomPrx(Now(lobby.JoinZoneChannelAsync(1, 0, 0, Position.MinValue, 0).AsTask()).outClientPrx, localServer: true));
        _level = new SmallLevel(world, 1);
        Level.BaseGameMgr!.IsChannelLoadingComplete = true;
    }

    protected Level Level => _level.Level;

    protected BaseNetworkManager Network => _level.Network;

    /// <summary>What the channel tells is said through this.</summary>
    protected static MultiGame.ClientCallbackOverride_ Field => Global.NetworkDevice.GetMultiGameServer().Value!.RequestCallBack!;

    protected static OutGame.ClientCallbackOverride_ Lobby => Global.NetworkDevice.GetOutGameServer().Value!.RequestCallBack!;

    protected T Add<T>(int id, NetCharacter record) where T : Commander, new() => _level.Add<T>(id, record);

    /// <summary>
    /// Does not wait: the local servers finish within the call, so a task still pending fails the
    /// test. A faulted task counts as completed and throws from Result.
    /// </summary>
    protected static T Now<T>(Task<T> task)
    {
        Assert.True(task.IsCompleted);
        return task.Result;
    }

    /// <summary>Tells everything that the scene hears of a character that has just left.</summary>
    protected void TellOfSomebodyGone()
    {
        // 50 is also the id that Example puts into the arguments, so the pushes name this
        // character.
        var gone = Add<Monster>(50, new NetMonster());
        EngineObject.Destroy(gone.Owner);
        string[] leaving = [nameof(Field.OnMoveTargetZoneNotify), nameof(Field.OnNoneNotifyNetworkClosed), nameof(Field.OnQuestCompleted), nameof(Field.UpdatePCTables)];
        foreach (var push in Heard(Field))
        {
            if (leaving.Any(name => push.GetType().Name == $"Delegate_{name}__")) continue;
            push.DynamicInvoke([.. push.Method.GetParameters().Select(parameter => Example(parameter.ParameterType))]);
        }
        // Work that a push puts off to the next frames can fail too, so it runs before the log is
        // read.
        Frames(2);
        Assert.DoesNotContain(Logged, line => line.Kind == LogKind.Exception);
    }

    /// <summary>
    /// OfType drops null fields, which leaves out callbacks that nobody has subscribed to.
    /// </summary>
    protected static IEnumerable<Delegate> Heard(object servant) =>
        servant.GetType().GetFields().Where(field => field.Name.EndsWith("_Callback__", StringComparison.Ordinal)).Select(field => field.GetValue(servant)).OfType<Delegate>();

    /// <summary>A value of the type that names nobody who is there; a list has one.</summary>
    private static object? Example(Type type)
    {
        if (type == typeof(NetworkSceneId)) return (NetworkSceneId)50;
        if (type == typeof(string)) return "";
        if (typeof(Delegate).IsAssignableFrom(type)) return null;
        if (type.IsArray) return Array.CreateInstance(type.GetElementType()!, 1);
        var example = Activator.CreateInstance(type, nonPublic: true);
        if (example is IList list) list.Add(Example(type.GetGenericArguments()[0]));
        if (example is NetObject joining) joining.networkSceneID = 50;
        return example;
    }
}
