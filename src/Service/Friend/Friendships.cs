using DB.game.friend;
using TBL.ConstTable;

namespace Service;

/// <summary>The friends of the character that a player has in play, and who may become one. The answers carry the own changes.</summary>
internal sealed class Friendships(Player player)
{
    private Character Me => player.Character;

    public void Invite(Character? invited, Action<eSERVER_ERROR, Friends> answer) => player.Do(deed =>
    {
        var other = Need(invited);
        Need(other != Me, eSERVER_ERROR.INVITE_ALREADY_CHARACTER);
        Need(!Me.Friends.friend_list.Exists(friend => friend.friend_character_uid == other.Uid), eSERVER_ERROR.INVITE_ALREADY_FRIEND);
        Need(!Me.Friends.friend_accept_list.Exists(request => request.accept_character_uid == other.Uid), eSERVER_ERROR.INVITE_ALREADY_ACCEPT_LIST);
        var (mine, theirs) = Both(deed, other, eFriendUpdateType.InviteRequest);
        if (mine.Thing.friend_invite_list.Exists(row => row.invite_character_uid == other.Uid)) return mine;
        Need(HasRoom(eConstValue.FRIEND_INVITE_MAX, mine.Thing.friend_invite_list) && HasRoom(eConstValue.FRIEND_ACCEPT_MAX, theirs.friend_accept_list),
            eSERVER_ERROR.INVITE_ALREADY_FULL);
        mine.Thing.friend_invite_list.Add(new t_friend_invite
        {
            invite_character_uid = other.Uid,
            invite_class_type = other.Tables.class_type,
            invite_character_level = other.Tables.character.level,
            invite_battle_power = other.Tables.battlePower.value,
            invite_character_name = other.Name,
            invite_date = deed.Now,
        });
        theirs.friend_accept_list.Add(new t_friend_accept
        {
            accept_character_uid = Me.Uid,
            accept_class_type = Me.Tables.class_type,
            accept_character_level = Me.Tables.character.level,
            accept_battle_power = Me.Tables.battlePower.value,
            accept_character_name = Me.Name,
            accept_date = deed.Now,
        });
        return mine;
    }, answer);

    public void Accept(CharacterUid uid, Action<eSERVER_ERROR, Friends> answer) => player.Do(deed =>
    {
        var other = Need(player.Service.Accounts.FindCharacter(uid));
        var (mine, theirs) = Both(deed, other, eFriendUpdateType.AcceptApproval);
        Need(mine.Thing.friend_accept_list.RemoveAll(request => request.accept_character_uid == uid) > 0);
        Need(HasRoom(eConstValue.FRIEND_MAX, mine.Thing.friend_list) && HasRoom(eConstValue.FRIEND_MAX, theirs.friend_list), eSERVER_ERROR.FRIEND_ALREADY_FULL);
        theirs.friend_invite_list.RemoveAll(row => row.invite_character_uid == Me.Uid);
        mine.Thing.friend_list.Add(Describe(other, deed.Now, isOnline: player.Service.FindPlayer(uid) != null));
        theirs.friend_list.Add(Describe(Me, deed.Now, isOnline: true));
        return mine;
    }, answer);

    /// <summary>Ends what was between two characters: an invitation, a request or a friendship.</summary>
    public void End(CharacterUid uid, eFriendUpdateType how, Action<eSERVER_ERROR, Friends> answer) => player.Do(deed =>
    {
        var (mine, theirs) = Both(deed, Need(player.Service.Accounts.FindCharacter(uid)), how);
        Remove(mine.Thing, uid, how, isMine: true);
        Remove(theirs, Me.Uid, how, isMine: false);
        return mine;
    }, answer);

    private static void Remove(Friends from, CharacterUid uid, eFriendUpdateType how, bool isMine)
    {
        if (how == eFriendUpdateType.FriendCancel) from.friend_list.RemoveAll(row => row.friend_character_uid == uid);
        else if (how == eFriendUpdateType.InviteCancel == isMine) from.friend_invite_list.RemoveAll(row => row.invite_character_uid == uid);
        else from.friend_accept_list.RemoveAll(row => row.accept_character_uid == uid);
    }

    private static (TouchedSet<Friends> Mine, Friends Theirs) Both(Deed deed, Character other, eFriendUpdateType what) =>
        (deed.Mine.FriendChanges(what), deed.Of(other).FriendChanges(what).Thing);

    private static bool HasRoom<T>(eConstValue most, List<T> rows) => !Const.Map_.TryGetValue(most, out var row) || rows.Count < row.Value;

    private static t_friend Describe(Character friend, DateTime now, bool isOnline) => new()
    {
        friend_character_uid = friend.Uid,
        friend_date = now,
        friend_class_type = friend.Tables.class_type,
        friend_character_level = friend.Tables.character.level,
        friend_battle_power = friend.Tables.battlePower.value,
        friend_character_name = friend.Name,
        friend_last_online_time = friend.Tables.recent_play_zone.update_date,
        is_online = isOnline,
    };
}
