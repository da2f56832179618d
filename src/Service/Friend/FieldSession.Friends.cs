/*
 * Handles a client's requests about friends and measures the delays to companions. Invitations,
 * approvals and endings go on to Friendships, where withdrawing, rejecting and unfriending share
 * the method End and differ in their eFriendUpdateType. Two requests are worked out here:
 * FriendRecommend ranks characters that the player doesn't know yet, and GetConnectCondition
 * measures members of the channel and waits for all of them.
 */
using DB.game.friend;
using MultiGame;

namespace Service;

internal sealed partial class FieldSession
{
    private const int Recommended = 10;

    /// <summary>
    /// Made anew at each use around the same _player, so a value stored in the object itself would
    /// not last until the next request.
    /// </summary>
    private Friendships Friendships => new(_player);

    /// <summary>
    /// Blanks around the typed name are cut off before the search.
    /// </summary>
    public override void FriendInviteName(string invite_character_name, Delegate_FriendInviteName__out__ return_action__, Current current__) =>
        Friendships.Invite(Service.FindPerson(invite_character_name.Trim()), return_action__.Invoke);

    public override void FriendInviteUid(CharacterUid invite_character_uid, Delegate_FriendInviteUid__out__ return_action__, Current current__) =>
        Friendships.Invite(Service.FindPerson(invite_character_uid), return_action__.Invoke);

    public override void FriendInviteCancel(CharacterUid invite_character_uid, Delegate_FriendInviteCancel__out__ return_action__, Current current__) =>
        Friendships.End(invite_character_uid, eFriendUpdateType.InviteCancel, return_action__.Invoke);

    public override void FriendAcceptApproval(CharacterUid accept_character_uid, Delegate_FriendAcceptApproval__out__ return_action__, Current current__) =>
        Friendships.Accept(accept_character_uid, return_action__.Invoke);

    public override void FriendAcceptReject(CharacterUid accept_character_uid, Delegate_FriendAcceptReject__out__ return_action__, Current current__) =>
        Friendships.End(accept_character_uid, eFriendUpdateType.AcceptReject, return_action__.Invoke);

    public override void FriendCancel(CharacterUid friend_character_uid, Delegate_FriendCancel__out__ return_action__, Current current__) =>
        Friendships.End(friend_character_uid, eFriendUpdateType.FriendCancel, return_action__.Invoke);

    public override void FriendTimeoutAutoCancel(Delegate_FriendTimeoutAutoCancel__out__ return_action__, Current current__) =>
        Friendships.EndExpired(return_action__.Invoke);

    /// <summary>
    /// Leaves out the characters of the player's own account and those that Friendships knows.
    /// Being online outweighs the level: for a player of level 30, somebody online at level 50
    /// stands before somebody absent at level 30.
    /// </summary>
    public override void FriendRecommend(Delegate_FriendRecommend__out__ return_action__, Current current__)
    {
        // Players who are there, and of about the same level, first.
        var strangers = Service.Accounts.Characters.Concat(Service.People.All)
            .Where(other => other.Account != Me.Account && !Friendships.Knows(other.Uid))
            .OrderByDescending(other => Service.FindPlayer(other.Uid) != null)
            .ThenBy(other => Math.Abs(other.Tables.character.level - Tables.character.level));
        // The query runs only here, when the list is built. With fewer strangers than Recommended,
        // all of them are sent.
        return_action__(eSERVER_ERROR.SUCCESS, [.. strangers.Take(Recommended).Select(Describe)], Friends.Create());
    }

    /// <summary>How long a message to each companion takes, and back.</summary>
    public override async void GetConnectCondition(List<CharacterUid> characterUids, Delegate_GetConnectCondition__out__ return_action__, Current current__)
    {
        // ToArray settles who is asked before the wait begins. Uids of characters outside the
        // channel are left out without an error.
        var asked = _channel.Members.Where(member => characterUids.Contains(member.Player.Character.Uid)).ToArray();
        // The measurements run side by side, so the answer waits for the slowest and not for the
        // sum.
        return_action__(eSERVER_ERROR.SUCCESS, [.. await Task.WhenAll(asked.Select(static member => member.Measure()))]);
    }

    private async Task<PingTime> Measure() => new(Me.Uid, await Pings.Measure(Client!));

    private FriendInfo Describe(Character character) => new()
    {
        character_uid = character.Uid,
        class_type = character.Tables.class_type,
        character_level = character.Tables.character.level,
        battle_power = character.Tables.battlePower.value,
        character_name = character.Name,
        guild_uid = character.Guild.guild_info.guild_uid,
        guild_name = character.Guild.guild_info.guild_name,
        is_online = Service.IsThere(character.Uid),
        last_online_date = character.Tables.recent_play_zone.update_date,
    };
}
