/*
 * Walks from connecting to entering the town with LocalServer set, where the lobby and the channel
 * answer inside the client. Refused calls are mixed into the path and must come back as error
 * codes, leaving the following steps possible. Now reads each result at once, as the local servers
 * do not leave a task pending.
 */
using DB.game;
using MultiGame;
using OutGame;
using Protocol.Tests.Tables;
using Shared;
using TBL.PlayerTable;
using TBL.WorldMap;

namespace Game.Tests.Net;

public sealed class OfflineTests : GameHost
{
    [Fact]
    public void Without_a_service_the_own_servers_lead_into_the_town()
    {
        Rows.Set<EquipInfo>("ClassType=Varnoth");
        Rows.Set<Zone>("ZoneID=1 WorldType=Town", "ZoneID=9 WorldType=Dungeon");
        var lobby = Now(Global.NetworkDevice.OutGameServerConnect(new Region(), new DevelopAuth(), LocalServer: true))!;
        PCTables? selected = null;
        // Subscribed before the selection, because the tables are pushed while
        // SelectCharacterAsync runs.
        Global.NetworkDevice.GetOutGameServer().Value!.RequestCallBack!.InitPCTables_Callback__ += (tables, _) => selected = tables;

        Assert.Equal(eSERVER_ERROR.STRING_IS_EMPTY, Now(lobby.CreateCharacter(eCharacterClassType.Varnoth, "", new t_customizing()).AsTask()).ret__);
        // No character exists yet, so there is none to select.
        Assert.Equal(eSERVER_ERROR.FAILURE, Now(lobby.SelectCharacterAsync(1, 0, "").AsTask()).ret__);
        var uid = Now(lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new t_customizing()).AsTask()).out_character_uid;
        Assert.Equal(eSERVER_ERROR.FAILURE, Now(lobby.CreateCharacter(eCharacterClassType.Kesso, "Other", new t_customizing()).AsTask()).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, Now(lobby.SelectCharacterAsync(uid, 0, "").AsTask()).ret__);
        Assert.Equal((1_000_000_001UL, "Hero"), (selected!.character_uid, selected.name));

        // Zone 9 has a row but is a dungeon; the town in zone 1 is let in.
        Assert.Equal(eSERVER_ERROR.FAILURE, Now(lobby.JoinZoneChannelAsync(9, 0, 0, Position.MinValue, 0).AsTask()).ret__);
        var town = Now(lobby.JoinZoneChannelAsync(1, 0, 0, Position.MinValue, 0).AsTask()).outClientPrx;
        Assert.IsType<LocalTownServerPrx>(Now(Global.NetworkDevice.SetGameChannelRoomPrx(town, localServer: true)));
        AnimStateInfo? heard = null;
        Global.NetworkDevice.GetMultiGameServer().Value!.RequestCallBack!.AnimState_Callback__ += (state, _) => heard = state;
        // The local town hands the state back to the caller's own callback before the call
        // returns.
        town.AnimState(new AnimStateInfo { stateHash = 5 });
        Assert.Equal(5, heard?.stateHash);
    }

    private static T Now<T>(Task<T> task)
    {
        Assert.True(task.IsCompleted);
        return task.Result;
    }
}
