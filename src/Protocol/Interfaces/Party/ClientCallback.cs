using MultiGame;
using Shared;

namespace WaitingRoomChannel;

/// <summary>What a party tells its members.</summary>
[Interface(0x5CBFD9FE)]
interface ClientCallback
{
    [OneWay]
    void OnChat(eChatType chatType, ChannelUid channel_id, CharacterUid character_uid, string name, eCharacterClassType classType,
        short character_level, string msg);
    [OneWay] void OnChangeWaitingRoomCanceled(eSERVER_ERROR errorCode);

    /// <summary>The party goes to play; <paramref name="out_client_prx"/> leads there.</summary>
    [OneWay]
    void OnCreateGameRoom(WaitingRoomChannelBase channelInfo, ChannelUid out_channelUid, int start_player_count,
        MultiGame.Server out_client_prx);

    /// <summary>The connection will be closed, and that is no failure.</summary>
    [Waiting("The client closes the room that it leaves.")]
    [OneWay] void OnNoneNotifyNetworkClosed();

    [OneWay] void OnLeave(eChatType chatType, NetworkSceneId network_scene_id);
    [OneWay] void OnBanFromOwner();

    /// <summary>The leader wants to play something else; every member may refuse.</summary>
    bool IsAcceptChangeWaitingRoomInfo(WaitingRoomChannelBase waitingRoomInfo);

    [OneWay] void OnChangeWaitingRoomChannelInfo(WaitingRoomChannelBase channelInfo);
    [OneWay] void OnJoin(eChatType chatType, NetCharacter obj);
}
