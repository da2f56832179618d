using DB.game.friend;

namespace Game;

/// <summary>The player's friends and those who may become some.</summary>
public static partial class FriendManager
{
    public static void InitFriend(Friends friendsInfos) => Unbuilt.Tell();

    public static void UpdateFriend(Friends friends, eFriendUpdateType updateType) => Unbuilt.Tell();

    public static void UpdateFriendOnlineState(CharacterUid uid, bool isOnline) => Unbuilt.Tell();
}
