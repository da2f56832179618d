using Channel;
using MultiGame;
using Shared;

namespace Service.Tests;

/// <summary>Clients who gather in a room and begin a dungeon together.</summary>
internal static class Band
{
    /// <summary>The first one leads. Tells each one's way in, which nobody has gone yet.</summary>
    public static Task<Dictionary<TestClient, ServerPrx>> Begin(int dungeon, params TestClient[] party) => Begin(dungeon, 0, party);

    /// <inheritdoc cref="Begin(int, TestClient[])"/>
    public static Task<Dictionary<TestClient, ServerPrx>> Begin(int dungeon, short level, params TestClient[] party) => Begin(dungeon, level, [], party);

    /// <inheritdoc cref="Begin(int, TestClient[])"/>
    /// <param name="hired">Who is hired and comes along.</param>
    public static async Task<Dictionary<TestClient, ServerPrx>> Begin(int dungeon, short level, int[] hired, params TestClient[] party)
    {
        var room = await party[0].Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, dungeon, level);
        await party[0].Enter(room.out_channel_prx);
        var ways = new Dictionary<TestClient, ServerPrx>();
        foreach (var one in party)
        {
            if (one != party[0]) await one.Enter((await one.Lobby.JoinWaitingRoomChannelAsync(room.out_channelUid)).out_channel_prx);
            one.PartyPushes.OnCreateGameRoom_Callback__ += (_, _, _, way, _) => ways[one] = way;
            one.Party.RequestReadyAsync();
            await one.Party.Chat("ready");
        }
        foreach (var helper in hired)
            if ((await party[0].Party.BuyMercenary(helper)).ret__ != eSERVER_ERROR.SUCCESS) throw new InvalidOperationException("Nobody is for hire.");
        if ((await party[0].Party.RequestWaitingRoomGameStartAsync()).ret__ != eSERVER_ERROR.SUCCESS) throw new InvalidOperationException("The party may not begin.");
        await Until.True(() => ways.Count == party.Length);
        return ways;
    }
}
