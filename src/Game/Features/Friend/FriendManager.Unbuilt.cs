using DB.game.friend;

namespace Game;

/// <summary>The player's friends and those who may become some.</summary>
public static partial class FriendManager
{
    public static void InitFriend(Friends friendsInfos) => Unbuilt.Tell();

    public static void UpdateFriend(Friends friends, eFriendUpdateType updateType) => Unbuilt.Tell();

    public static void UpdateFriendOnlineState(CharacterUid uid, bool isOnline) => Unbuilt.Tell();

    /// <summary>Those who asked to become friends.</summary>
    public static List<t_friend_accept>? AcceptWaitList => Unbuilt.Answer<List<t_friend_accept>?>(null);

    public static t_friend? GetFriend(CharacterUid uid) => Unbuilt.Answer<t_friend?>(null);

    public static bool IsFriend(CharacterUid uid) => Unbuilt.Answer(false);

    /// <summary>The player asked, and waits for the answer.</summary>
    public static bool IsFriendRequestWait(CharacterUid uid) => Unbuilt.Answer(false);

    /// <summary>The other one asked, and waits for the answer.</summary>
    public static bool IsFriendAcceptWait(CharacterUid uid) => Unbuilt.Answer(false);

    public static void RequestFriend(string friendName, Action<bool>? onResult) => Unbuilt.Tell();

    /// <summary>Something of friends waits to be seen.</summary>
    public static bool IsNeedNotification() => Unbuilt.Answer(false);
}
