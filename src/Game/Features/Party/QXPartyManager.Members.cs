using Channel;

namespace Game;

public sealed partial class QXPartyManager
{
    /// <summary>Opens a room in which a party gathers.</summary>
    public Task RequestCreatePartyAsync(eWorldType world_type, eWaitingRoomMode partyMode, int tblIDX, short level)
    {
        Unbuilt.Tell();
        return Task.CompletedTask;
    }

    public Task RequestWaitingRoomPlayers()
    {
        Unbuilt.Tell();
        return Task.CompletedTask;
    }

    /// <summary>Starts the game of the room; false when that is refused.</summary>
    public Task<bool> RequestWaitingRoomGameStartAsync()
    {
        Unbuilt.Tell();
        return Task.FromResult(false);
    }
}
