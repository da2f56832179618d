/*
 * Signs in to a running service, enters and leaves channels, and checks what NetworkDevice holds
 * after each step. The order is that of play: SignIn yields the lobby proxy, a character is
 * created and selected there, JoinZoneChannelAsync names a channel, and SetGameChannelRoomPrx
 * connects to it. Two further tests cut this path short, by a refused or closed sign-in and by
 * leaving while the channel is still being reached; both attempts must end in null and not hang.
 */
using System.Text.Json;
using MultiGame;
using OutGame;
using Service.Tests;
using ZozivuVIR;

namespace Game.Tests.Net;

/// <summary>The client's connections against the real service.</summary>
public sealed class ConnectionTests : ServiceHost
{
    [Fact]
    public void A_player_signs_in_enters_a_channel_and_leaves_it()
    {
        var device = Global.NetworkDevice;
        var seen = new CheckIPResponseDto(JsonDocument.Parse("""{"ip":"7.7.7.7"}""").RootElement);
        // Set by reflection and before signing in, because the adapter's local endpoint is
        // expected to carry this address afterwards.
        typeof(AppVerifying).GetProperty(nameof(AppVerifying.CheckIPResponseDto))!.SetValue(Global.AppVerifying, seen);
        var lobby = Await(SignIn("a"))!;
        Assert.Equal("7.7.7.7", device.Adapter!.LocalTransceiver.Endpoint.IP);
        Assert.Same(lobby, device.GetOutGameServerPrx().Value);
        Assert.True((NetworkDevice.Now - DateTime.Now).Duration() < TimeSpan.FromSeconds(2));

        var uid = Await(lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new DB.game.t_customizing()).AsTask()).out_character_uid;
        Await(lobby.SelectCharacterAsync(uid, 11, "").AsTask());
        var joined = Await(lobby.JoinZoneChannelAsync(SmallWorld.Town, 0, 0, Position.MinValue, 0).AsTask());
        Assert.NotNull(Await(device.SetGameChannelRoomPrx(joined.outClientPrx, false)));
        Assert.Equal(uid, device.GetMultiGameServer().Value!.MyPeerInfo!.CharacterUID);

        string name = "";
        Assert.True(Await(Requests.Ask(server => server.GetMyNetPlayer(), reply => name = reply.outMyNetPlayer.name)));
        Assert.Equal("Hero", name);
        // A refused request gives false and does not run the reply action, so name keeps "Hero"
        // and is not emptied.
        Assert.False(Await(Requests.Ask(server => server.QuestGroupAbandon(77), _ => name = "")));
        Assert.Equal("Hero", name);

        device.CloseMultiServerSafe();
        Assert.Null(device.GetMultiGameServerPrx().Value);
        // With the channel closed a channel request gives false at once, while the lobby
        // connection stays and still answers.
        Assert.False(Await(Requests.Ask(server => server.GetMyNetPlayer())));
        Assert.True(Await(Requests.AskLobby(server => server.GetNow())));
    }

    [Fact]
    public void A_sign_in_with_a_wrong_password_is_refused_at_once_and_a_closed_one_ends()
    {
        var refused = Global.NetworkDevice.OutGameServerConnect(Region(), new DevelopAuth { OTP = "wrong" }, false);
        Assert.Null(Await(refused));
        Assert.Equal(eAuthResult.NeedReSignIn, Global.FirebaseManager.authResult);

        // Nothing is expected to listen on this port, so the attempt cannot succeed and is still
        // pending when the connection is closed.
        var nowhere = new Region { region_index = 1, server_list_url = "http://127.0.0.1:1/" };
        // Puts back the NeedReSignIn that the refused attempt left, so the second attempt starts
        // without it.
        Global.FirebaseManager.SetAccountResult(eAuthResult.None);
        var pending = Global.NetworkDevice.OutGameServerConnect(nowhere, new DevelopAuth(), false);
        // A few frames let the attempt get under way; closing must then complete its task with
        // null.
        Frames(3);
        Global.NetworkDevice.CloseOutGameServer();
        Assert.Null(Await(pending));
    }

    [Fact]
    public void Who_leaves_while_a_channel_is_being_reached_is_in_none()
    {
        var device = Global.NetworkDevice;
        var lobby = Await(SignIn("a"))!;
        var uid = Await(lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new DB.game.t_customizing()).AsTask()).out_character_uid;
        Await(lobby.SelectCharacterAsync(uid, 11, "").AsTask());
        var channel = Await(lobby.JoinZoneChannelAsync(SmallWorld.Town, 0, 0, Position.MinValue, 0).AsTask()).outClientPrx;
        // Under another name of the machine it is another host, to which there is no connection yet.
        var there = new Endpoint(channel.Endpoint.ServantId, "localhost", "", channel.Endpoint.Port, channel.Endpoint.Key);
        var elsewhere = ServerPrxHelper.Cast(device.Adapter!.CreateProxyNoConnect(there))!;
        var joining = device.SetGameChannelRoomPrx(elsewhere, false);
        // Closes while joining is still on its way. The late connection must not be stored, or the
        // client would be in a channel it has left.
        device.CloseMultiServerSafe();
        Assert.Null(Await(joining));
        Assert.Null(device.GetMultiGameServerPrx().Value);
    }
}
