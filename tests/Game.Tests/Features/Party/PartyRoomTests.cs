/*
 * Follows a party room on a real service from its making to its end, with the game as leader and a
 * second client as guest. It is one long sequence in which each step needs the one before: sign
 * in, choose a character, make the room, let the guest in, hire a mercenary, send the guest away
 * and leave. Changes that the service reports by itself are awaited by running frames, while
 * requests of the game are awaited directly.
 */
using Channel;
using Game.Tests.Net;
using MultiGame;
using Protocol.Tests.Tables;
using Service.Tests;
using Shared;

namespace Game.Tests.Features.Party;

/// <summary>The game and another client in one party's room of the real service.</summary>
public sealed class PartyRoomTests : ServiceHost
{
    private static QXPartyManager Party => Global.PartyManager;

    [Fact]
    public void The_room_is_followed_from_its_making_to_its_end()
    {
        using var other = Await(TestClient.Play(Service, "b"));
        var lobby = Await(SignIn("a"))!;
        // Sets the size of a room to four, which is where the four slots checked below come from.
        Rows.Set<TBL.ConstTable.Const>("ID=MAX_DUNGEON_WAITINGROOM_USERS Value=4");
        var selection = new SceneObject("Selection").AddComponent<BaseNetworkManager>();
        selection.Init(Global.NetworkDevice.GetOutGameServer(), default);
        var uid = Await(lobby.CreateCharacter(eCharacterClassType.Varnoth, "Hero", new DB.game.t_customizing()).AsTask()).out_character_uid;
        Await(lobby.SelectCharacterAsync(uid, 11, "").AsTask());
        // The party code needs the player's record, which is filled some time after the selection
        // was answered.
        FramesUntil(() => DB.RecordHost.Player.character_uid == uid);

        Assert.True(Await(Party.RequestCreatePartyAsync(eWorldType.Dungeon, eWaitingRoomMode.Invite, 0, 0)));
        // Making the room prepares the slots, but the player is in the party only after the list
        // of players has been fetched.
        Assert.Equal((4, false), (Party.PartySlots.Count, Party.IsInParty()));
        Await(Party.RequestWaitingRoomPlayers());
        // The leader sits in slot 0, so the first empty one is 1.
        Assert.Equal((true, true, 1, 1), (Party.IsInParty(), Party.IsMeLeader(), Party.GetPartyUserCount(), Party.GetEmptySlotIndex()));
        Assert.True(Global.ChatManager.IsPartyServer);

        Await(Join(other, Party.PartyInfo!.channelUid));
        FramesUntil(() => Party.GetPartyUserCount() == 2);
        Assert.Equal(other.Uid, Party.PartySlots[1].character_uid);
        Assert.True(Await(Requests.AskParty(room => room.BuyMercenary(SmallWorld.Mercenary))));
        // A mercenary counts as a member and not as a user: three in the party, two of them
        // players.
        FramesUntil(() => Party.GetPartyCount() == 3);
        Assert.Equal(2, Party.GetPartyUserCount());
        Await(Party.RequestWaitRoomConnectCondition());
        // Index 5 lies beyond the four slots and must give zero instead of failing.
        Assert.Equal(0ul, Party.GetPingTime(5));

        // Who was sent away leaves his place; with the last player the party ends.
        Assert.True(Await(Party.RequestBanPlayer(1)));
        // The guest sat in slot 1, and that place must be free again although the mercenary is
        // still there.
        FramesUntil(() => Party.GetEmptySlotIndex() == 1);
        var room = Party.PartyInfo!.channelUid;
        Party.RequestPartyLeave();
        // Asked twice on purpose: a second leave, when the party is already gone, must do no harm.
        Party.RequestPartyLeave();
        Assert.Equal((false, false), (Party.IsInParty(), Global.ChatManager.IsPartyServer));
        // The service answers in turn, so it knows of the leaving by then. Who asks before is let in, and the room stays open for him.
        Await(lobby.GetCharacterListAsync().AsTask());
        Assert.Equal(eSERVER_ERROR.GAME_ROOM_NOT_EXIST, Await(other.Lobby.JoinWaitingRoomChannelAsync(room).AsTask()).ret__);
    }

    private static async Task<bool> Join(TestClient client, ChannelUid room)
    {
        // The join only hands out the channel's proxy, and the client has to enter it to become a
        // member.
        await client.Enter((await client.Lobby.JoinWaitingRoomChannelAsync(room)).out_channel_prx);
        return true;
    }
}
