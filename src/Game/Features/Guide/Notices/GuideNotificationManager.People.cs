/*
 * Turns friend and guild events into notices by handing a condition to Follow, which adds or
 * removes them. Requests and invitations are judged from the managers' lists at every event,
 * whatever change it names. Answers are added only for the change that reports them, so the None
 * that FollowAll passes never brings one up.
 */
using DB.game.guild;
using static eGuideNotifyType;

namespace Game;

// What friends and guilds want of the player. An answer to the player's own request is told once.
public sealed partial class GuideNotificationManager
{
    private void OnChangeFriendsInfo(object[] args) => FollowFriends(args is [eFriendUpdateType change, ..] ? change : eFriendUpdateType.None);

    private void OnChangeGuildInfo(object[] args) =>
        FollowGuild(args is [eGuildUpdateType change, ..] ? change : eGuildUpdateType.None, args is [_, GuildTables tables, ..] ? tables : null);

    private void FollowFriends(eFriendUpdateType change)
    {
        Follow(FriendAcceptWait, FriendManager.AcceptWaitList is { Count: > 0 });
        if (change == eFriendUpdateType.AcceptReject) Follow(FriendAcceptReject, true);
    }

    private void FollowGuild(eGuildUpdateType change, GuildTables? tables)
    {
        var hasGuild = GuildManager.HasGuild();
        // The pattern takes in both ranks, so hasGuild guards the two of them.
        var isOfficer = hasGuild && GuildManager.GetAuthority() is eGuildMemberAuthority.Master or eGuildMemberAuthority.SubMaster;
        Follow(GuildJoinRequestList, isOfficer && GuildManager.GuildJoinRequestList is { Count: > 0 });
        Follow(GuildInvitedList, !hasGuild && GuildManager.InvitedList is { Count: > 0 });
        if (!hasGuild)
        {
            RemoveNotification(GuildJoinApproval, 0);
            RemoveNotification(GuildInviteApproval, 0);
        }
        if (change == eGuildUpdateType.JoinApproval)
        {
            // An approval whose event carries GuildTables as its second argument adds no notice.
            if (hasGuild && tables is null) Follow(GuildJoinApproval, true);
        }
        else if (change == eGuildUpdateType.InviteApproval && isOfficer) Follow(GuildInviteApproval, true);
    }
}
