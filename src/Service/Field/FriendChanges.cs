/*
 * Edits the three friend lists of a character: invitations sent, requests received and friends.
 * Each change goes into the owner's own list and into Rows, and Count then brings the totals in
 * line. A call touches the owner's side only, so a matter between two characters takes one call
 * for each. Sending Rows to a client is left to the caller.
 */
using DB.game.friend;

namespace Service;

/// <summary>Changes the friends of a character and notes the changed rows.</summary>
internal sealed class FriendChanges
{
    /// <summary>
    /// Grows with each call, so an instance used for two owners holds rows of both.
    /// </summary>
    public Friends Rows { get; } = Friends.Create();

    public void AddInvitation(Character owner, Character invited)
    {
        // A second invitation to the same character changes nothing and notes nothing.
        if (owner.Friends.friend_invite_list.Exists(row => row.invite_character_uid == invited.Uid)) return;
        var row = new t_friend_invite
        {
            character_uid = owner.Uid,
            invite_character_uid = invited.Uid,
            invite_class_type = invited.Tables.class_type,
            invite_character_level = invited.Tables.character.level,
            invite_battle_power = invited.Tables.battlePower.value,
            invite_character_name = invited.Name,
            invite_date = DateTime.UtcNow,
        };
        owner.Friends.friend_invite_list.Add(row);
        Rows.friend_invite_list.Note(row);
        Count(owner);
    }

    /// <summary>
    /// The counterpart of AddInvitation: here the owner is the one who was invited.
    /// </summary>
    public void AddRequest(Character owner, Character inviter)
    {
        if (owner.Friends.friend_accept_list.Exists(row => row.accept_character_uid == inviter.Uid)) return;
        var row = new t_friend_accept
        {
            character_uid = owner.Uid,
            accept_character_uid = inviter.Uid,
            accept_class_type = inviter.Tables.class_type,
            accept_character_level = inviter.Tables.character.level,
            accept_battle_power = inviter.Tables.battlePower.value,
            accept_character_name = inviter.Name,
            accept_date = DateTime.UtcNow,
        };
        owner.Friends.friend_accept_list.Add(row);
        Rows.friend_accept_list.Note(row);
        Count(owner);
    }

    /// <summary>
    /// Unlike the other two it doesn't look for an existing row, so the caller has to know that
    /// they aren't friends yet.
    /// </summary>
    public void AddFriend(Character owner, Character friend, bool isOnline)
    {
        // Level, power and name are copied as they are now; the row doesn't follow the friend's
        // later progress by itself.
        var row = new t_friend
        {
            character_uid = owner.Uid,
            friend_character_uid = friend.Uid,
            friend_date = DateTime.UtcNow,
            friend_class_type = friend.Tables.class_type,
            friend_character_level = friend.Tables.character.level,
            friend_battle_power = friend.Tables.battlePower.value,
            friend_character_name = friend.Name,
            friend_last_online_time = friend.Tables.recent_play_zone.update_date,
            is_online = isOnline,
        };
        owner.Friends.friend_list.Add(row);
        Rows.friend_list.Note(row);
        Count(owner);
    }

    public void RemoveInvitation(Character owner, Character other) =>
        Remove(owner, owner.Friends.friend_invite_list, Rows.friend_invite_list, row => row.invite_character_uid == other.Uid);

    public void RemoveRequest(Character owner, Character other) =>
        Remove(owner, owner.Friends.friend_accept_list, Rows.friend_accept_list, row => row.accept_character_uid == other.Uid);

    public void RemoveFriend(Character owner, Character other) =>
        Remove(owner, owner.Friends.friend_list, Rows.friend_list, row => row.friend_character_uid == other.Uid);

    private void Remove<T>(Character owner, List<T> held, List<T> noted, Predicate<T> isMeant) where T : Record
    {
        // Without a matching row nothing is noted, so removing twice does no harm.
        if (held.Find(isMeant) is not { } row) return;
        noted.NoteRemoval(held, row);
        // Has to come after the removal, since the totals are read from the lists.
        Count(owner);
    }

    /// <summary>
    /// Takes the totals from the list lengths instead of adding or subtracting one, so they can't
    /// drift from the lists. The info row is noted each time, even if only one total differs.
    /// </summary>
    private void Count(Character owner)
    {
        var (friends, info) = (owner.Friends, owner.Friends.friend_info);
        info.friend_count = (short)friends.friend_list.Count;
        info.invite_count = (short)friends.friend_invite_list.Count;
        info.accept_count = (short)friends.friend_accept_list.Count;
        Rows.friend_info.Note(info);
    }
}
