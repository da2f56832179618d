/*
 * Declares the requests for invitations, friendships and recommendations. Those that change
 * something hand back a Friends value, so a caller can take the result from the answer without
 * asking again. People are named by CharacterUid, except in FriendInviteName.
 */
using DB.game.friend;
using Shared;

namespace MultiGame;

/// <summary>Friends.</summary>
partial interface Server
{
    eSERVER_ERROR FriendInviteUid(CharacterUid invite_character_uid, out Friends out_friends);
    /// <summary>
    /// Serves a player who knows only the name; the server has to find the character for it.
    /// </summary>
    eSERVER_ERROR FriendInviteName(string invite_character_name, out Friends out_friends);
    eSERVER_ERROR FriendInviteCancel(CharacterUid invite_character_uid, out Friends out_friends);
    eSERVER_ERROR FriendAcceptApproval(CharacterUid accept_character_uid, out Friends out_friends);
    eSERVER_ERROR FriendAcceptReject(CharacterUid accept_character_uid, out Friends out_friends);
    eSERVER_ERROR FriendCancel(CharacterUid friend_character_uid, out Friends out_friends);
    [Waiting("Who shall not whisper is blocked in the chat.")]
    eSERVER_ERROR FriendWhisperToggle(CharacterUid friend_character_uid, out Friends out_friends);
    /// <summary>
    /// Takes no uid, so the server decides which entries have run out of time.
    /// </summary>
    eSERVER_ERROR FriendTimeoutAutoCancel(out Friends out_friends);
    eSERVER_ERROR FriendRecommend(out List<FriendInfo> out_recommend_list, out Friends out_friends);
    eSERVER_ERROR GetConnectCondition(List<CharacterUid> characterUids, out List<PingTime> pingTimes);
    [Waiting("GetConnectCondition tells who is there.")]
    eSERVER_ERROR SearchOnlinePlayer(CharacterUid searchCharacterUid, [StartsAs(eWorldType.NONE)] out eWorldType outWorldType,
        out int outChannelID, out ChannelUid outChannelUid);
}
