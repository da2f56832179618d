/*
 * Checks an invitation and carries out changes that touch two characters. Invite settles the
 * refusals and hands the actual change to Edit, which collects it in one FriendChanges for each
 * side, marks the accounts, tells the other player and answers the caller.
 */
using DB.game.friend;

namespace Service;

/// <summary>The friends of the character that a player has in play, and who may become one.</summary>
internal sealed class Friendships(Player player)
{
    private Character Me => player.Character;

    public void Invite(Character? other, Action<eSERVER_ERROR, Friends> answer)
    {
        // The first case that fits decides. Null has to come first, because the later ones read
        // other.Uid.
        var refusal = other == null ? eSERVER_ERROR.FAILURE
            : other == Me ? eSERVER_ERROR.INVITE_ALREADY_CHARACTER
            : Me.Friends.friend_list.Exists(friend => friend.friend_character_uid == other.Uid) ? eSERVER_ERROR.INVITE_ALREADY_FRIEND
            : Me.Friends.friend_accept_list.Exists(request => request.accept_character_uid == other.Uid) ? eSERVER_ERROR.INVITE_ALREADY_ACCEPT_LIST
            : eSERVER_ERROR.SUCCESS;
        if (refusal != eSERVER_ERROR.SUCCESS)
        {
            answer(refusal, Friends.Create());
            return;
        }
        Edit(other!.Uid, eFriendUpdateType.InviteRequest, answer, static (mine, theirs, me, other) =>
        {
            mine.AddInvitation(me, other);
            theirs.AddRequest(other, me);
        });
    }

    /// <summary>Changes the friends of two characters, tells the other one and answers this one.</summary>
    public void Edit(CharacterUid uid, eFriendUpdateType type, Action<eSERVER_ERROR, Friends> answer, Action<FriendChanges, FriendChanges, Character, Character> edit)
    {
        // Looks the character up by uid among the accounts; if it isn't there, the edit never runs
        // and nothing is marked.
        if (player.Service.Accounts.FindCharacter(uid) is not { } other)
        {
            answer(eSERVER_ERROR.FAILURE, Friends.Create());
            return;
        }
        var (mine, theirs) = (new FriendChanges(), new FriendChanges());
        edit(mine, theirs, Me, other);
        // Marks each account that holds either character, as both sides were edited.
        foreach (var account in player.Service.Accounts.All.Where(account => account.Characters.Contains(Me) || account.Characters.Contains(other))) account.IsChanged = true;
        // Somebody who isn't in play gets no message; his side has been edited all the same.
        player.Service.FindPlayer(uid)?.Lobby.UpdateFriends(type, theirs.Rows);
        answer(eSERVER_ERROR.SUCCESS, mine.Rows);
    }
}
