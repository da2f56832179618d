using DB.game.friend;
using MultiGame;

namespace Game;

/// <summary>The friends of the character in play, and who may become one.</summary>
public static partial class FriendManager
{
    /// <summary>Minutes until new characters are recommended.</summary>
    public const int RecommendInterval = 5;

    /// <summary>None before the lobby has told.</summary>
    public static List<t_friend>? FriendList => State.Friends?.friend_list;

    /// <summary>Those who asked to become friends.</summary>
    public static List<t_friend_accept>? AcceptWaitList => State.Friends?.friend_accept_list;

    /// <summary>Those whom the player asked.</summary>
    public static List<t_friend_invite>? RequestWaitList => State.Friends?.friend_invite_list;

    /// <summary>None before they were asked for.</summary>
    public static List<FriendInfo>? RecommendFriendList => State.Recommended;

    /// <summary>Hours that a request may wait for its answer.</summary>
    public static float AutoCancelTime
    {
        get => State.AutoCancelTime;
        set => State.AutoCancelTime = value;
    }

    private static FriendState State => InPlay.Of<FriendState>();

    public static void InitFriend(Friends friendsInfos)
    {
        State.Friends = friendsInfos;
        State.Recommended?.Clear();
        if (TBL.ConstTable.Const.Find(eConstValue.FRIEND_AUTO_CANCEL_TIME) is { } hours) AutoCancelTime = hours.Value;
    }

    public static void UpdateFriend(Friends friends, eFriendUpdateType updateType)
    {
        var known = State.Friends ??= Friends.Create();
        known.AffectedTables(friends);
        known.ArrangeTables();
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.FriendsInfoChange, updateType);
    }

    public static void UpdateFriendOnlineState(CharacterUid uid, bool isOnline)
    {
        if (GetFriend(uid) is not { } friend) return;
        // He was there until now.
        if (friend.is_online && !isOnline) friend.friend_last_online_time = NetworkDevice.Now;
        friend.is_online = isOnline;
    }

    public static t_friend? GetFriend(CharacterUid uid) => FriendList?.Find(friend => friend.friend_character_uid == uid);

    public static bool IsFriend(CharacterUid uid) => GetFriend(uid) is not null;

    /// <summary>The player asked, and waits for the answer.</summary>
    public static bool IsFriendRequestWait(CharacterUid uid) => RequestWaitList?.Exists(request => request.invite_character_uid == uid) == true;

    /// <summary>The other one asked, and waits for the answer.</summary>
    public static bool IsFriendAcceptWait(CharacterUid uid) => AcceptWaitList?.Exists(request => request.accept_character_uid == uid) == true;
}
