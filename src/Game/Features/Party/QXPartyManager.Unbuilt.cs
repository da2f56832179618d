using Channel;
using WaitingRoomChannel;

namespace Game;

public sealed partial class QXPartyManager
{
    /// <summary>Opens a room in which a party gathers.</summary>
    public Task RequestCreatePartyAsync(eWorldType world_type, eWaitingRoomMode partyMode, int tblIDX, short level) => Unbuilt.Answer(Task.CompletedTask);

    /// <summary>Goes back to the room that the player was in when the connection broke.</summary>
    public void SetRejoinParty(WaitingRoomChannelBase party_info, WaitingRoomChannel.ServerPrx server_prx) => Unbuilt.Tell();

    public Task RequestWaitingRoomPlayers() => Unbuilt.Answer(Task.CompletedTask);

    /// <summary>Starts the game of the room; false when that is refused.</summary>
    public Task<bool> RequestWaitingRoomGameStartAsync() => Unbuilt.Answer(Task.FromResult(false));

    /// <summary>Milliseconds that a member's last message took; 0 for who is no member.</summary>
    public ulong GetPingTime(CharacterUid uid) => Unbuilt.Answer<ulong>(0);

    public bool IsInParty() => Unbuilt.Answer(false);

    /// <summary>The members with hired help.</summary>
    public int GetPartyCount() => Unbuilt.Answer(0);

    /// <summary>The members that are players.</summary>
    public int GetPartyUserCount() => Unbuilt.Answer(0);

    /// <summary>Enters a room; none when that is refused.</summary>
    public Task<WaitingRoomChannel.ServerPrx?> RequestJoinPartyAsync(ChannelUid channelIndex, eWorldType world_type) =>
        Unbuilt.Answer(Task.FromResult<WaitingRoomChannel.ServerPrx?>(null));

    /// <summary>Proposes another dungeon to the room.</summary>
    public Task<bool> RequestChangeChannelAsync(int DungeonID, int level) => Unbuilt.Answer(Task.FromResult(false));

    public void RequestPartyLeave() => Unbuilt.Tell();

    /// <summary>Asks how well those in the channel are connected.</summary>
    public Task RequestMultiGameConnectCondition() => Unbuilt.Answer(Task.CompletedTask);

    /// <summary>Sends a member away; true when that was done.</summary>
    public Task<bool> RequestBanPlayer(int networkSceneID) => Unbuilt.Answer(Task.FromResult(false));

    /// <summary>Asks how well those in the room are connected.</summary>
    public Task RequestWaitRoomConnectCondition() => Unbuilt.Answer(Task.CompletedTask);

    /// <summary>Opens the lobby of a kind of world on the party's room.</summary>
    public void OpenLobby(eWorldType world) => Unbuilt.Tell();
}
