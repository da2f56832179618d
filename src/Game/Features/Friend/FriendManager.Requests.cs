/*
 * Sends what the player does about friends to the server and merges each reply into the known
 * lists. The public methods hand their question to Send, which first ends expired requests, then
 * asks the channel or the party's room, shows a message if granted, and last calls onResult.
 * Recommendations go the same way, but only when the kept ones are missing or too old. Every reply
 * is merged before the caller hears of it, so a caller can fill its list from FriendManager at
 * once.
 */
using DB.game.friend;
using ZozivuVIR;

namespace Game;

// Each request tells its caller whether it was granted. When the connection fails, it tells nothing.
public static partial class FriendManager
{
    private const int Requested = 5200000, Accepted = 5200010, Rejected = 5200020, Removed = 5200030, TakenBack = 5200040;

    /// <summary>Asks somebody of this name, also from a party's room.</summary>
    public static void RequestFriend(string friendName, Action<bool>? onResult) => Send(
        onResult,
        answer => Requests.Ask(server => server.FriendInviteName(friendName), reply => Merge(reply.out_friends), onFailure: answer.Fail),
        () => TellRequested(FriendList?.Find(friend => friend.friend_character_name.Equals(friendName.Trim(), StringComparison.OrdinalIgnoreCase)), friendName),
        answer => Requests.AskParty(room => room.FriendInviteName(friendName), reply => Merge(reply.out_friends), onFailure: answer.Fail)).LeaveRunning();

    /// <inheritdoc cref="RequestFriend"/>
    public static void RequestFriendByUID(CharacterUid uid, Action<bool>? onResult) => Send(
        onResult,
        answer => Requests.Ask(server => server.FriendInviteUid(uid), reply => Merge(reply.out_friends), onFailure: answer.Fail),
        () => TellRequested(GetFriend(uid), RequestWaitList?.Find(request => request.invite_character_uid == uid)?.invite_character_name ?? ""),
        answer => Requests.AskParty(room => room.FriendInviteUid(uid), reply => Merge(reply.out_friends), onFailure: answer.Fail)).LeaveRunning();

    /// <summary>
    /// No question for the party's room is given here, so this goes to the channel even when there
    /// is none. Rejecting, removing and taking back do the same.
    /// </summary>
    public static void AcceptFriend(CharacterUid uid, Action<bool>? onResult) => Send(
        onResult,
        answer => Requests.Ask(server => server.FriendAcceptApproval(uid), reply => Merge(reply.out_friends), onFailure: answer.Fail),
        () => Tell(Accepted)).LeaveRunning();

    public static void RejectFriend(CharacterUid uid, Action<bool>? onResult) => Send(
        onResult,
        answer => Requests.Ask(server => server.FriendAcceptReject(uid), reply => Merge(reply.out_friends), onFailure: answer.Fail),
        () => Tell(Rejected)).LeaveRunning();

    public static void RemoveFriend(CharacterUid uid, Action<bool>? onResult) => Send(
        onResult,
        answer => Requests.Ask(server => server.FriendCancel(uid), reply => Merge(reply.out_friends), onFailure: answer.Fail),
        () => Tell(Removed)).LeaveRunning();

    /// <summary>Takes back what the player asked.</summary>
    public static void FriendRequestCancel(CharacterUid uid, Action<bool>? onResult) => Send(
        onResult,
        answer => Requests.Ask(server => server.FriendInviteCancel(uid), reply => Merge(reply.out_friends), onFailure: answer.Fail),
        () => Tell(TakenBack)).LeaveRunning();

    /// <summary>Whether the server would be asked for others now.</summary>
    public static bool IsRecommendFriendUpdateEnable() =>
        State.Recommended is not { Count: > 0 } || NetworkDevice.Now - State.RecommendedAt > TimeSpan.FromMinutes(RecommendInterval);

    /// <summary>Looks for others who play; those of the last minutes stay as they are.</summary>
    public static void RecommendFriend(Action<bool>? onResult)
    {
        // Within the interval the kept list is good enough, so the caller hears true at once and
        // no server is asked.
        if (!IsRecommendFriendUpdateEnable()) onResult?.Invoke(true);
        else Send(onResult, answer => Requests.Ask(server => server.FriendRecommend(), reply =>
        {
            // The time is set only here, with a reply in hand. A failed request therefore doesn't
            // start the interval, and an empty list doesn't hold back the next request either.
            Merge(reply.out_friends);
            (State.Recommended, State.RecommendedAt) = (reply.out_recommend_list, NetworkDevice.Now);
        }, onFailure: answer.Fail)).LeaveRunning();
    }

    /// <summary>Has requests ended that have waited too long.</summary>
    public static void FriendAutoCancel(Action<bool>? onResult) => CancelExpired(onResult).LeaveRunning();

    /// <summary>
    /// Asks the server to end old requests only if one of either list is past its time; otherwise
    /// the caller hears true without a round trip. Before the friends are known it returns without
    /// calling onResult.
    /// </summary>
    private static async Task CancelExpired(Action<bool>? onResult = null)
    {
        if (State.Friends is not { } friends) return;
        // With a limit of 24 hours, at noon today this is noon yesterday: a request made at 11:59
        // yesterday has expired, one made at exactly noon has not.
        var oldest = NetworkDevice.Now - TimeSpan.FromHours(AutoCancelTime);
        var isDone = true;
        if (friends.friend_accept_list.Exists(request => request.accept_date < oldest) || friends.friend_invite_list.Exists(request => request.invite_date < oldest))
            isDone = await Requests.Ask(server => server.FriendTimeoutAutoCancel(), reply => Merge(reply.out_friends), refused: static _ => true);
        onResult?.Invoke(isDone);
    }

    /// <param name="askField">Asks the channel that the player is in.</param>
    /// <param name="askParty">Asks the party's room when there is no channel.</param>
    private static async Task Send(Action<bool>? onResult, Func<Answer, Task<bool>> askField, Action? onDone = null, Func<Answer, Task<bool>>? askParty = null)
    {
        // Called without onResult, so the caller hears only of its own request and not of this
        // clearing.
        await CancelExpired();
        // One for each request, so that two under way at once can't mark each other as failed.
        var answer = new Answer();
        var ask = Global.NetworkDevice.GetMultiGameServerPrx().Value is null && askParty is not null ? askParty : askField;
        var isDone = await ask(answer);
        // Must come before isDone is looked at: a broken connection is no refusal, and the caller
        // is to hear nothing of it.
        if (answer.HasFailed) return;
        if (isDone) onDone?.Invoke();
        onResult?.Invoke(isDone);
    }

    /// <summary>
    /// The type None marks changes that come from the player's own requests. UIFriendPage passes
    /// over events of this type, because it refills in onResult.
    /// </summary>
    private static void Merge(Friends changes) => UpdateFriend(changes, eFriendUpdateType.None);

    /// <summary>Some agree at once.</summary>
    private static void TellRequested(t_friend? friend, string name)
    {
        // The friend is looked up after the reply was merged, so finding one means that no answer
        // is awaited. The name is needed only for the other message.
        if (friend is null) Tell(Requested, name);
        else Tell(Accepted);
    }

    private static void Tell(int message, params object[] arguments) => Global.UIManager.OpenMsgPopup(message, null, null, arguments);

    /// <summary>
    /// Carries a failed connection out of the callback, since the bool of the request alone can't
    /// tell it from a refusal.
    /// </summary>
    private sealed class Answer
    {
        public bool HasFailed { get; private set; }

        public void Fail() => HasFailed = true;
    }
}
