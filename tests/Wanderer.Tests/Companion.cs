using Channel;
using DB;
using MultiGame;
using Service.Tests;

namespace Game.Tests.Wandering;

/// <summary>Another player, who goes where the first one is and lets him see what may change about somebody.</summary>
internal sealed class Companion(Wanderer player) : IDisposable
{
    private const string Id = "b";

    private TestClient? _client;
    private CharacterUid _uid;

    /// <summary>Comes to where the player is, if everybody may go there.</summary>
    public void Come()
    {
        if (Global.GameManager.IngameSetting is not { WorldType: eWorldType.Town or eWorldType.HuntingField, IngameID: var zone }) return;
        _client ??= player.Await(SignIn());
        player.Await(_client.Enter(zone));
    }

    /// <summary>Joins the party's room in which the player is, and goes out with him when it begins.</summary>
    public void Join()
    {
        if (InPlay.Of<PartyState>().Info is not { } room) return;
        _client ??= player.Await(SignIn());
        player.Await(Join(_client, room.channelUid));
    }

    /// <summary>Gathers a party of his own and asks the player to come along, who answers when he likes.</summary>
    public void Gather()
    {
        Come();
        Do(Gather);
    }

    /// <summary>Does something that the player sees or is asked about, if they have met.</summary>
    public void Do(Func<TestClient, Task> what)
    {
        if (_client is { } client) player.Await(what(client));
    }

    public void Leave() => Dispose();

    private static async Task Join(TestClient client, ChannelUid room)
    {
        await client.Enter((await client.Lobby.JoinWaitingRoomChannelAsync(room)).out_channel_prx);
        client.PartyPushes.OnCreateGameRoom_Callback__ += (_, _, _, way, _) => client.Enter(way).LeaveRunning();
        client.Party.RequestReadyAsync();
        await client.Party.Chat("Ready");
    }

    private static async Task Gather(TestClient client)
    {
        await client.Enter((await client.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, Beginnings.Belfry, 0)).out_channel_prx);
        _ = client.Party.MultiGameInviteAsync(RecordHost.Player.character_uid, eInviteType.Friend);
    }

    private async Task<TestClient> SignIn()
    {
        if (_uid == default)
        {
            var newcomer = await TestClient.Play(player.Service, Id);
            _uid = newcomer.Uid;
            return newcomer;
        }
        var client = await TestClient.SignIn(player.Service, Id);
        await client.Lobby.SelectCharacterAsync(_uid, 11, "");
        return client;
    }

    public void Dispose()
    {
        _client?.Dispose();
        _client = null;
    }
}
