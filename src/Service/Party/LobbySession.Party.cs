/*
 * Lets a player open a party room or enter one by its channelUid, and hands back the Proxy of a
 * new PartySession. Making that session already books a place through PartyRoom.Await; the player
 * is seated only when his client registers its callback. So a session is made only once nothing
 * refuses him.
 */
using Channel;
using DB.game;

namespace Service;

internal sealed partial class LobbySession
{
    public override void CreateWaitingRoomChannelAsync(eWaitingRoomMode waitingroom_mode, eWorldType world_type, int tblIdx, short level,
        Delegate_CreateWaitingRoomChannelAsync__out__ return_action__, Current current__)
    {
        if (PartyRoom.PlacesFor(world_type) == 0)
        {
            return_action__(eSERVER_ERROR.FAILURE, 0, new WaitingRoomChannel.ServerPrx());
            return;
        }
        var session = new PartySession(player, Service.Parties.Open(world_type, tblIdx, level));
        return_action__(eSERVER_ERROR.SUCCESS, session.Room.Info.channelUid, session.Proxy);
    }

    public override void JoinWaitingRoomChannelAsync(ChannelUid channelUid, Delegate_JoinWaitingRoomChannelAsync__out__ return_action__, Current current__)
    {
        var room = Service.Parties.Find(channelUid);
        // The first hindrance found decides, so the null test has to stay in front. Booked places
        // count as taken: with 4 places, 2 seated and 2 awaited, a newcomer is refused, but one of
        // the awaited may ask again.
        var refusal = room == null ? eSERVER_ERROR.GAME_ROOM_NOT_EXIST
            : room.IsFull && !room.Awaits(player) ? eSERVER_ERROR.ROOM_IS_FULL
            : room.IsOut ? eSERVER_ERROR.WAITINGROOM_JOIN_ALREADY_STARTED
            : DungeonRules.FindHindrance(room, player.Character.Tables) switch
            {
                eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_REQUIRE_LEVEL => eSERVER_ERROR.WAITINGROOM_JOIN_REQUIRE_LEVEL,
                eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_REQUIRE_ITEM_LEVEL => eSERVER_ERROR.WAITINGROOM_JOIN_REQUIRE_ITEM_LEVEL,
                var other => other,
            };
        return_action__(refusal, refusal == eSERVER_ERROR.SUCCESS ? new PartySession(player, room!).Proxy : new WaitingRoomChannel.ServerPrx());
    }
}
