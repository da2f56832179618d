/*
 * Checks the friend lists without a page: when they count as news, and how changes made by others
 * reach them and their listeners. FriendManager keeps its state in static members, so each test
 * begins with InitFriend or with a look at the untouched state, and the constructor sets the clock
 * that the dates are compared with.
 */
using DB.game.friend;
using ZozivuVIR;

namespace Game.Tests.Features.Friend;

public sealed class FriendNewsTests : GameHost
{
    private static readonly DateTime s_now = new(2031, 5, 6, 12, 0, 0, DateTimeKind.Utc);

    public FriendNewsTests()
    {
        NetworkDevice.SetNow(s_now);
        FriendManager.AutoCancelTime = 72;
    }

    [Fact]
    public void A_list_has_news_until_it_was_seen()
    {
        Assert.False(FriendManager.IsNeedNotification());
        var friends = Friends.Create();
        friends.friend_list.Add(new t_friend { friend_character_uid = 5, friend_date = s_now });
        FriendManager.InitFriend(friends);
        Assert.True(FriendManager.IsNeedNotification());
        // The clock moves on 2 seconds, so the moment saved as seen lies after the friend_date of
        // the new friend.
        NetworkDevice.SetNow(s_now.AddSeconds(2));
        FriendManager.SaveFriendNotification();
        Assert.False(FriendManager.IsNeedNotification());

        // What cannot be read counts as seen now.
        Preferences.SetString("when", "yesterday");
        // A key that was never written gives DateTime.MinValue, so everything is news; the
        // unreadable text gives the current time, 2 seconds after s_now.
        Assert.Equal((DateTime.MinValue, true), (FriendManager.LoadDateTime("never"), FriendManager.LoadDateTime("when") > s_now));
    }

    [Fact]
    public void What_others_do_changes_the_lists()
    {
        var heard = new List<object>();
        Global.EventTriggerManager.AddListener(args => heard.Add(args[0]), QXEventTriggerType.FriendsInfoChange);
        var request = Friends.Create();
        request.friend_accept_list.Add(new t_friend_accept { accept_character_uid = 7, eflag = eDirtyFlag.INSERT });
        FriendManager.InitFriend(Friends.Create());
        FriendManager.UpdateFriend(request, eFriendUpdateType.InviteRequest);
        Assert.Equal((true, false, false), (FriendManager.IsFriendAcceptWait(7), FriendManager.IsFriendRequestWait(7), FriendManager.IsFriend(7)));
        Assert.Equal([eFriendUpdateType.InviteRequest], heard);
        // Character 7 has only asked so far; news of being online must not turn an asker into a
        // friend.
        FriendManager.UpdateFriendOnlineState(7, true);
        Assert.Null(FriendManager.GetFriend(7));
    }
}
