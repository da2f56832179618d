/*
 * A party room is reached through the proxy that the lobby returns. A member registers a callback,
 * gets the room's state in the answer and later changes through the callback, then reports ready.
 * The start call sends the party to play, and OnCreateGameRoom brings the members the proxy for
 * it.
 */
using DB.game;
using DB.game.friend;
using MultiGame;
using OutGame;
using Shared;

namespace WaitingRoomChannel;

/// <summary>The room in which a party gathers.</summary>
[Interface(0xCDCAB823)]
interface Server
{
    eSERVER_ERROR Chat(string msg);
    eSERVER_ERROR BuyMercenary(int MercenaryID);
    [Waiting("The records of the character hold it.")]
    eSERVER_ERROR GetForceTutorial(out int tutorialID, out bool isCompleted);
    eSERVER_ERROR GetConnectCondition(List<CharacterUid> characterUids, out List<WaitingRoomPingTime> pingTimes);

    /// <summary>The party pushes to <paramref name="room_client_callback"/> from now on.</summary>
    eSERVER_ERROR RegistClientCallbackAsync(ClientCallback room_client_callback, out WaitingRoomChannelBase outWaitingRoomInfo,
        out eChatType outChatType);

    eSERVER_ERROR RequestWaitingRoomPlayers(out List<NetCharacter> outNetCharacters, out WaitingRoomChannelBase outWaitingRoomInfo);
    eSERVER_ERROR FriendInviteName(string invite_character_name, out Friends out_friends);
    eSERVER_ERROR SetForceTutorial(int tutorialID, bool isCompleted);
    /// <summary>
    /// Members are named by scene id here, while invitations use the CharacterUid.
    /// </summary>
    eSERVER_ERROR BanPlayerAsync(NetworkSceneId network_scene_id);
    [OneWay] void RequestReadyAsync();
    /// <summary>
    /// A member who is not ready can hold up the start, and is then named in
    /// out_not_ready_character_name.
    /// </summary>
    eSERVER_ERROR RequestWaitingRoomGameStartAsync(out PCTables out_pc_tables, out string out_not_ready_character_name);
    eSERVER_ERROR MultiGameInviteAsync(CharacterUid character_uid, eInviteType invite_type, out string out_character_name);
    eSERVER_ERROR FriendInviteUid(CharacterUid invite_character_uid, out Friends out_friends);
    /// <summary>
    /// Members are asked through IsAcceptChangeWaitingRoomInfo; out_not_allow_character names one
    /// who refused.
    /// </summary>
    eSERVER_ERROR RequestChangeChannelAsync(WaitingRoomChannelBase waitingRoomInfo, out string out_not_allow_character);
    eSERVER_ERROR LeaveAsync();
    eSERVER_ERROR MultiGameOfflineInviteAsync(CharacterUid character_uid, eInviteType invite_type, out RewardInfo out_reward_info);
}
