/*
 * Checks that the question about removing a friend stays tied to that friend when the list changes
 * before it is answered. The request is read back from the shop host's counter.
 */
using DB.game.friend;
using Game.Tests.Features.Shop;
using ZozivuVIR;

namespace Game.Tests.Features.Friend;

public sealed class FriendPageTests : ShopHost
{
    /// <summary>Somebody whose name comes first agrees while the player still thinks about his answer.</summary>
    [Fact]
    public void Only_the_friend_that_was_asked_about_is_removed()
    {
        var friends = Friends.Create();
        friends.friend_list.Add(new t_friend { friend_character_uid = 6, friend_character_name = "Bea" });
        FriendManager.InitFriend(friends);
        var page = Global.UIManager.OpenUIScene<UIFriendPage>()!;
        Frames(5);
        Press(page, "BtnRemove");
        // Ann comes before Bea and takes her place at the top. An answer that went by the row
        // would remove 5 instead of 6.
        var news = Friends.Create();
        news.friend_list.Add(new t_friend { friend_character_uid = 5, friend_character_name = "Ann", eflag = eDirtyFlag.INSERT });
        FriendManager.UpdateFriend(news, eFriendUpdateType.AcceptApproval);
        Frames(2);
        Press(Scenes.FindComponents<UIMsgPopupSimple>().Single(), "BtnRight");
        Frames(5);
        Assert.Equal([6], Counter.Unfriended.Select(static friend => (int)friend.Value));
    }
}
