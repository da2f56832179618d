using System.Text.Json;
using MultiGame;
using OutGame;
using Service.Tests;

namespace Game.Tests.Net;

/// <summary>The client's connections against the real service.</summary>
public sealed class ConnectionTests : GameHost
{
    private readonly string _serviceData = Directory.CreateTempSubdirectory("service").FullName;
    private readonly ServiceProcess _service;

    public ConnectionTests() => _service = new ServiceProcess(_serviceData);

    public override void Dispose()
    {
        base.Dispose();
        _service.Dispose();
        Directory.Delete(_serviceData, recursive: true);
    }

    [Fact]
    public void A_player_signs_in_enters_a_channel_and_leaves_it()
    {
        var device = Global.NetworkDevice;
        var lobby = Await(SignIn("a"))!;
        Assert.Same(lobby, device.GetOutGameServerPrx().Value);
        Assert.True((NetworkDevice.Now - DateTime.UtcNow).Duration() < TimeSpan.FromSeconds(2));

        var uid = Await(lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new DB.game.t_customizing()).AsTask()).out_character_uid;
        Await(lobby.SelectCharacterAsync(uid, 11, "").AsTask());
        var joined = Await(lobby.JoinZoneChannelAsync(SmallWorld.Town, 0, 0, Position.MinValue, 0).AsTask());
        Assert.NotNull(Await(device.SetGameChannelRoomPrx(joined.outClientPrx, false)));
        Assert.Equal(uid, device.GetMultiGameServer().Value!.MyPeerInfo!.CharacterUID);

        string name = "";
        Assert.True(Await(Requests.Ask(server => server.GetMyNetPlayer(), reply => name = reply.outMyNetPlayer.name)));
        Assert.Equal("Hero", name);
        Assert.False(Await(Requests.Ask(server => server.QuestGroupAbandon(77), _ => name = "")));
        Assert.Equal("Hero", name);

        device.CloseMultiServerSafe();
        Assert.Null(device.GetMultiGameServerPrx().Value);
        Assert.False(Await(Requests.Ask(server => server.GetMyNetPlayer())));
        Assert.True(Await(Requests.AskLobby(server => server.GetNow())));
    }

    [Fact]
    public void A_sign_in_with_a_wrong_password_is_refused_at_once_and_a_closed_one_ends()
    {
        var refused = Global.NetworkDevice.OutGameServerConnect(Region(), new DevelopAuth { OTP = "wrong" }, false);
        Assert.Null(Await(refused));
        Assert.Equal(eAuthResult.NeedReSignIn, Global.FirebaseManager.authResult);

        var nowhere = new Region { region_index = 1, server_list_url = "http://127.0.0.1:1/" };
        Global.FirebaseManager.SetAccountResult(eAuthResult.None);
        var pending = Global.NetworkDevice.OutGameServerConnect(nowhere, new DevelopAuth(), false);
        Frames(3);
        Global.NetworkDevice.CloseOutGameServer();
        Assert.Null(Await(pending));
    }

    private Task<GameServerPrx?> SignIn(string id)
    {
        var login = Get(Information().GetProperty("login_url").GetString() + id);
        return Global.NetworkDevice.OutGameServerConnect(Region(), new DevelopAuth { OTP = login.GetProperty("otp").GetString()! }, false);
    }

    private Region Region() => new(Get(Information().GetProperty("region_list_url").GetString()!)[0]);

    private JsonElement Information() => Get(_service.ClientInfoUrl).GetProperty("client_info_list")[0];

    private T Await<T>(Task<T> task)
    {
        FramesUntil(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    private static JsonElement Get(string url)
    {
        using var web = new HttpClient();
        return JsonDocument.Parse(Task.Run(() => web.GetStringAsync(url)).Result).RootElement.GetProperty("result");
    }
}
