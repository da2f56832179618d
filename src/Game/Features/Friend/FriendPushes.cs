/*
 * Hears what the lobby sends about friends and hands it to FriendManager: the first lists, later
 * changes, and who comes or goes. HearLobby ties or unties all three handlers, depending on its
 * flag. A new request from somebody also puts a short notice on the screen.
 */
using DB.game.friend;
using Engine.Text;
using OutGame;
using UIExtension;
using ZozivuVIR;

namespace Game;

internal sealed class FriendPushes : FeaturePushes
{
    private const int Asks = 920000017;
    private const float SecondsToRead = 5;

    public override void HearLobby(ClientCallbackOverride_ lobby, bool on)
    {
        Pushes.Hear(on, ref lobby.InitFriends_Callback__, OnFriends);
        Pushes.Hear(on, ref lobby.UpdateFriends_Callback__, OnFriendsChanged);
        Pushes.Hear(on, ref lobby.OnNotifier_Callback__, OnNotifier);
    }

    private static void OnFriends(Friends friends, Current _) => FriendManager.InitFriend(friends);

    private static void OnFriendsChanged(eFriendUpdateType updateType, Friends friends, Current _)
    {
        FriendManager.UpdateFriend(friends, updateType);
        // Only the last entry of the list is named, even if several came together; an empty list
        // gives no notice.
        if (updateType != eFriendUpdateType.InviteRequest || friends.friend_accept_list is not [.., var request]) return;
        BaseNetworkManager.Notice(TextExtension.GetText(Asks, Markup.Plain(request.accept_character_name)), SecondsToRead);
    }

    private static void OnNotifier(eNotifierType type, NotifierInfo info, Current _)
    {
        if (type == eNotifierType.Friend) FriendManager.UpdateFriendOnlineState(info.character_uid, info.state != eOnlineState.OnlineState_Offline);
    }
}
