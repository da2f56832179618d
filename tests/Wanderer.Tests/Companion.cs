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

    /// <summary>Does something that the player sees or is asked about, if they have met.</summary>
    public void Do(Func<TestClient, Task> what)
    {
        if (_client is { } client) player.Await(what(client));
    }

    public void Leave() => Dispose();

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
