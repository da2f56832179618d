/*
 * Keeps rooms by channelUid from Open until PartyRoom.Leave closes one that has no player left or
 * awaited; after that Find gives null.
 */
namespace Service;

/// <summary>All rooms in which parties gather.</summary>
internal sealed class PartyRooms
{
    private readonly Dictionary<ChannelUid, PartyRoom> _rooms = [];
    private ulong _lastUid;

    public PartyRoom Open(eWorldType world, int content, short level)
    {
        // Counting up first makes the first uid 1, so the 0 sent when creating fails names no
        // room.
        var room = new PartyRoom(this, ++_lastUid, world, content, level);
        return _rooms[room.Info.channelUid] = room;
    }

    public PartyRoom? Find(ChannelUid uid) => _rooms.GetValueOrDefault(uid);

    public void Close(PartyRoom room) => _rooms.Remove(room.Info.channelUid);
}
