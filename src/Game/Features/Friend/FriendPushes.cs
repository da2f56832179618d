using DB.game.friend;
using OutGame;
using ZozivuVIR;

namespace Game;

internal sealed class FriendPushes : FeaturePushes
{
    public override void HearLobby(ClientCallbackOverride_ lobby, bool on)
    {
        Pushes.Hear(on, ref lobby.InitFriends_Callback__, OnFriends);
        Pushes.Hear(on, ref lobby.UpdateFriends_Callback__, OnFriendsChanged);
        Pushes.Hear(on, ref lobby.OnNotifier_Callback__, OnNotifier);
    }

    private static void OnFriends(Friends friends, Current _) => FriendManager.InitFriend(friends);

    private static void OnFriendsChanged(eFriendUpdateType updateType, Friends friends, Current _) => FriendManager.UpdateFriend(friends, updateType);

    private static void OnNotifier(eNotifierType type, NotifierInfo info, Current _)
    {
        if (type == eNotifierType.Friend) FriendManager.UpdateFriendOnlineState(info.character_uid, info.state != eOnlineState.OnlineState_Offline);
    }
}
