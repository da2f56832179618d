/*
 * Keeps three lists for the character in play: friends, invitations sent and requests received. A
 * request stands in two places, as an invitation row with the asker and as an accept row with the
 * one asked, so a change between two players edits both sides within one deed run by player.Do.
 * Both fetches the two change sets, Need guards the conditions, and Describe fills a row from the
 * character it is about. Rows hold copies of name, level, power and guild, which is why Shown and
 * TellNews write them anew.
 */
using DB.game.friend;
using OutGame;
using Const = TBL.ConstTable.Const;

namespace Service;

/// <summary>The friends of the character that a player has in play, and who may become one. The answers carry the own changes.</summary>
internal sealed class Friendships(Player player)
{
    private Character Me => player.Character;

    private GameService Service => player.Service;

    /// <summary>All friends and requests, with everybody as he is now.</summary>
    public Friends Shown()
    {
        // The rows are refreshed in a copy, so reading the lists leaves the character's own rows
        // as they were. A row whose character can no longer be found keeps the values it was
        // stored with.
        var shown = Me.Friends.CopyTable()!;
        foreach (var row in shown.friend_list)
            if (Service.FindPerson(row.friend_character_uid) is { } friend) Describe(row, friend);
        foreach (var row in shown.friend_invite_list)
            if (Service.FindPerson(row.invite_character_uid) is { } invited) Describe(row, invited);
        foreach (var row in shown.friend_accept_list)
            if (Service.FindPerson(row.accept_character_uid) is { } asking) Describe(row, asking);
        shown.MarkAll(eDirtyFlag.TRANSPORT);
        return shown;
    }

    /// <summary>He is a friend, or one of the two has asked the other.</summary>
    public bool Knows(CharacterUid uid) => Me.Friends.friend_list.Exists(friend => friend.friend_character_uid == uid)
        || Me.Friends.friend_invite_list.Exists(request => request.invite_character_uid == uid)
        || Me.Friends.friend_accept_list.Exists(request => request.accept_character_uid == uid);

    /// <summary>Tells the friends whether the character is there.</summary>
    public void TellPresence(bool isOnline)
    {
        // One notice serves all receivers. It goes only to friends whose character is in play;
        // people with a mere request between them hear nothing.
        var news = new NotifierInfo { character_uid = Me.Uid, state = isOnline ? eOnlineState.OnlineState_Online : eOnlineState.OnlineState_Offline };
        foreach (var friend in Online()) friend.Lobby.OnNotifier(eNotifierType.Friend, news);
    }

    /// <summary>Tells his friends, and who has asked him or was asked by him, what became of somebody: his level and power, his name, his guild.</summary>
    public static void TellNews(GameService service, Character who)
    {
        // Goes through everybody signed in, because the rows about somebody lie with those who
        // know him and not with himself. Players without a selected character, or who don't know
        // him, are passed over.
        foreach (var player in service.Online.Values)
        {
            if (player.Selected?.Friends is not { } known || !new Friendships(player).Knows(who.Uid)) continue;
            // Starts empty and takes only the rows about this one character, so the client gets a
            // change and not its whole lists. Describe writes into the stored row and returns it,
            // so the player's own table is brought up to date by the same step.
            var changes = Friends.Create();
            foreach (var row in known.friend_list.Where(row => row.friend_character_uid == who.Uid)) changes.friend_list.Add(new Friendships(player).Describe(row, who).Sent());
            foreach (var row in known.friend_invite_list.Where(row => row.invite_character_uid == who.Uid)) changes.friend_invite_list.Add(Describe(row, who).Sent());
            foreach (var row in known.friend_accept_list.Where(row => row.accept_character_uid == who.Uid)) changes.friend_accept_list.Add(Describe(row, who).Sent());
            player.Lobby.UpdateFriends(eFriendUpdateType.FriendLevelUp, changes);
        }
    }

    /// <summary>Ends the requests of both sides that nobody has answered in time.</summary>
    public void EndExpired(Action<eSERVER_ERROR, Friends> answer) => player.Do(deed =>
    {
        // Both loops work on this one change set, and it is the answer even when nothing has
        // expired.
        var mine = deed.Mine.FriendChanges(eFriendUpdateType.None);
        // Without this constant requests never expire.
        if (!Const.Map_.TryGetValue(eConstValue.FRIEND_AUTO_CANCEL_TIME, out var hours)) return mine;
        // With a value of 24, a request made 25 hours ago is ended and one made exactly 24 hours
        // ago stays, since the comparison is strict.
        var oldest = deed.Now - TimeSpan.FromHours(hours.Value);
        // FindAll builds a list of its own, so rows can be removed from the real one inside the
        // loop.
        foreach (var request in mine.Thing.friend_invite_list.FindAll(request => request.invite_date < oldest))
        {
            mine.Thing.friend_invite_list.Remove(request);
            // The counterpart of an own invitation is a row in the other's accept list, which
            // InviteCancel with isMine false selects. If the other character is gone, only the own
            // row is removed.
            if (Service.Accounts.FindCharacter(request.invite_character_uid) is { } other) Remove(deed.Of(other).FriendChanges(eFriendUpdateType.InviteCancel).Thing, Me.Uid, eFriendUpdateType.InviteCancel, isMine: false);
        }
        foreach (var request in mine.Thing.friend_accept_list.FindAll(request => request.accept_date < oldest))
        {
            mine.Thing.friend_accept_list.Remove(request);
            // Here the roles are swapped: the other one did the asking, so AcceptReject with
            // isMine false selects his invite list.
            if (Service.Accounts.FindCharacter(request.accept_character_uid) is { } other) Remove(deed.Of(other).FriendChanges(eFriendUpdateType.InviteCancel).Thing, Me.Uid, eFriendUpdateType.AcceptReject, isMine: false);
        }
        return mine;
    }, answer);

    /// <summary>
    /// Tests what needs no change set first, then branches: a person without a player becomes a
    /// friend at once, while a player gets a request that he must accept.
    /// </summary>
    public void Invite(Character? invited, Action<eSERVER_ERROR, Friends> answer) => player.Do(deed =>
    {
        var other = Need(invited, eSERVER_ERROR.INVITE_NO_EXIST_CHARACTER_NAME);
        Need(other != Me, eSERVER_ERROR.INVITE_NO_SELF);
        Need(!Me.Friends.friend_list.Exists(friend => friend.friend_character_uid == other.Uid), eSERVER_ERROR.INVITE_ALREADY_FRIEND);
        // If the other has already asked, the way to friendship is Accept; a second request in the
        // opposite direction is refused.
        Need(!Me.Friends.friend_accept_list.Exists(request => request.accept_character_uid == other.Uid), eSERVER_ERROR.INVITE_ALREADY_ACCEPT_LIST);
        if (People.IsOne(other.Uid)) return Befriend(deed, other);
        var (mine, theirs) = Both(deed, other, eFriendUpdateType.InviteRequest);
        // Inviting the same character again succeeds without adding a second row, and the first
        // invite_date goes on counting towards expiry.
        if (mine.Thing.friend_invite_list.Exists(row => row.invite_character_uid == other.Uid)) return mine;
        // Both sides need a free place, because each gets one row: the sender in his invitations,
        // the receiver in his requests.
        Need(HasRoom(eConstValue.FRIEND_INVITE_MAX, mine.Thing.friend_invite_list) && HasRoom(eConstValue.FRIEND_ACCEPT_MAX, theirs.friend_accept_list),
            eSERVER_ERROR.INVITE_ALREADY_FULL);
        mine.Thing.friend_invite_list.Add(Describe(new t_friend_invite { invite_date = deed.Now }, other));
        theirs.friend_accept_list.Add(Describe(new t_friend_accept { accept_date = deed.Now }, Me));
        return mine;
    }, answer);

    /// <summary>
    /// Only characters of accounts are looked up, since people without a player never send
    /// requests.
    /// </summary>
    public void Accept(CharacterUid uid, Action<eSERVER_ERROR, Friends> answer) => player.Do(deed =>
    {
        var other = Need(Service.Accounts.FindCharacter(uid), eSERVER_ERROR.FRIEND_NO_EXIST);
        var (mine, theirs) = Both(deed, other, eFriendUpdateType.AcceptApproval);
        // The number of removed rows doubles as the test that there was a request; without one
        // nobody can make himself a friend.
        Need(mine.Thing.friend_accept_list.RemoveAll(request => request.accept_character_uid == uid) > 0, eSERVER_ERROR.INVITE_CANCEL_FRIEND_ACCEPT_NO_EXIST);
        Need(HasRoom(eConstValue.FRIEND_MAX, mine.Thing.friend_list) && HasRoom(eConstValue.FRIEND_MAX, theirs.friend_list), eSERVER_ERROR.FRIEND_ALREADY_FULL);
        // The asker's invitation goes as well, or it would stay beside the finished friendship
        // until it expired.
        theirs.friend_invite_list.RemoveAll(row => row.invite_character_uid == Me.Uid);
        mine.Thing.friend_list.Add(Describe(new t_friend { friend_date = deed.Now }, other));
        theirs.friend_list.Add(Describe(new t_friend { friend_date = deed.Now }, Me));
        return mine;
    }, answer);

    /// <summary>Ends what was between two characters: an invitation, a request or a friendship.</summary>
    public void End(CharacterUid uid, eFriendUpdateType how, Action<eSERVER_ERROR, Friends> answer) => player.Do(deed =>
    {
        // FindPerson also finds people without a player, so a friendship made through Befriend can
        // be ended too.
        var (mine, theirs) = Both(deed, Need(Service.FindPerson(uid), eSERVER_ERROR.FRIEND_NO_EXIST), how);
        Remove(mine.Thing, uid, how, isMine: true);
        Remove(theirs, Me.Uid, how, isMine: false);
        return mine;
    }, answer);

    /// <summary>Who has no player agrees at once.</summary>
    private TouchedSet<Friends> Befriend(Deed deed, Character person)
    {
        // Only the own side is written, and it is announced as InviteRequest although the row goes
        // straight into the friend list. Invite has already ruled out that the person is a friend.
        var mine = deed.Mine.FriendChanges(eFriendUpdateType.InviteRequest);
        Need(HasRoom(eConstValue.FRIEND_MAX, mine.Thing.friend_list), eSERVER_ERROR.FRIEND_ALREADY_FULL);
        mine.Thing.friend_list.Add(Describe(new t_friend { friend_date = deed.Now }, person));
        return mine;
    }

    /// <summary>
    /// Picks the list from the kind of ending and the side. FriendCancel clears the friend list on
    /// both sides. InviteCancel clears the canceller's invite list and the other's accept list; any
    /// other kind, such as AcceptReject, clears the own accept list and the other's invite list.
    /// Nothing happens when no row matches.
    /// </summary>
    private static void Remove(Friends from, CharacterUid uid, eFriendUpdateType how, bool isMine)
    {
        if (how == eFriendUpdateType.FriendCancel) from.friend_list.RemoveAll(row => row.friend_character_uid == uid);
        else if (how == eFriendUpdateType.InviteCancel == isMine) from.friend_invite_list.RemoveAll(row => row.invite_character_uid == uid);
        else from.friend_accept_list.RemoveAll(row => row.accept_character_uid == uid);
    }

    /// <summary>
    /// Gives the own side as a whole set, since that is what a deed returns as its answer, and the
    /// other side as bare lists to edit.
    /// </summary>
    private static (TouchedSet<Friends> Mine, Friends Theirs) Both(Deed deed, Character other, eFriendUpdateType what) =>
        (deed.Mine.FriendChanges(what), deed.Of(other).FriendChanges(what).Thing);

    /// <summary>
    /// Asks for room before a row is added: with a limit of 50, 49 rows pass and 50 don't. A
    /// missing constant means no limit.
    /// </summary>
    private static bool HasRoom<T>(eConstValue most, List<T> rows) => !Const.Map_.TryGetValue(most, out var row) || rows.Count < row.Value;

    /// <summary>
    /// FindPlayer gives null for a friend who isn't in play, and OfType drops those.
    /// </summary>
    private IEnumerable<Player> Online() => Me.Friends.friend_list.Select(row => Service.FindPlayer(row.friend_character_uid)).OfType<Player>();

    /// <summary>
    /// Fills the given row in place and leaves friend_date alone, so a refresh keeps the day the
    /// friendship began. It needs the service for is_online, which is why this overload is not
    /// static.
    /// </summary>
    private t_friend Describe(t_friend row, Character friend)
    {
        row.friend_character_uid = friend.Uid;
        row.friend_class_type = friend.Tables.class_type;
        row.friend_character_level = friend.Tables.character.level;
        row.friend_battle_power = friend.Tables.battlePower.value;
        row.friend_character_name = friend.Name;
        (row.friend_guild_uid, row.friend_guild_name) = (friend.Guild.guild_info.guild_uid, friend.Guild.guild_info.guild_name);
        row.friend_last_online_time = friend.Tables.recent_play_zone.update_date;
        // IsThere is also true for people without a player, so they show as online at all times.
        row.is_online = Service.IsThere(friend.Uid);
        return row;
    }

    /// <summary>
    /// Leaves invite_date as it is, because EndExpired measures age by it and a refresh must not
    /// prolong an invitation.
    /// </summary>
    private static t_friend_invite Describe(t_friend_invite row, Character invited)
    {
        row.invite_character_uid = invited.Uid;
        row.invite_class_type = invited.Tables.class_type;
        row.invite_character_level = invited.Tables.character.level;
        row.invite_battle_power = invited.Tables.battlePower.value;
        row.invite_character_name = invited.Name;
        (row.invite_character_guild_uid, row.invite_character_guild_name) = (invited.Guild.guild_info.guild_uid, invited.Guild.guild_info.guild_name);
        return row;
    }

    /// <summary>
    /// Describes the one who asked, so Invite passes Me here for the row that goes to the other
    /// side. accept_date stays untouched for the same reason as invite_date.
    /// </summary>
    private static t_friend_accept Describe(t_friend_accept row, Character asking)
    {
        row.accept_character_uid = asking.Uid;
        row.accept_class_type = asking.Tables.class_type;
        row.accept_character_level = asking.Tables.character.level;
        row.accept_battle_power = asking.Tables.battlePower.value;
        row.accept_character_name = asking.Name;
        (row.accept_character_guild_uid, row.accept_character_guild_name) = (asking.Guild.guild_info.guild_uid, asking.Guild.guild_info.guild_name);
        return row;
    }
}
