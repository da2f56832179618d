/*
 * Fills the one list that the four tabs of the page share. Each Update method takes its entries
 * from FriendManager and gives them to Show, which fills the rows and switches the controls around
 * them to fit the tab; all but the recommended then write their count. Recommended players may
 * have to be fetched, so that tab is emptied first and filled when the answer comes.
 */
using DB.game.friend;
using UIExtension;

namespace Game;

public partial class UIFriendPage
{
    private const int NewSuggestions = 52000010;

    public void UpdateFriendList()
    {
        // Before the lobby has sent the friends there is no list, and the page stays as it was.
        if (FriendManager.FriendList is not { } friends) return;
        // Sorted as a copy, since FriendList is the list that FriendManager itself keeps and
        // changes.
        var sorted = new List<t_friend>(friends);
        sorted.SortStably(Compare);
        Show(Friends, sorted, static (row, friend) => row.ShowFriend(friend));
        WriteCount(50000001, sorted.Count, _friendMax);
    }

    /// <summary>Shows others who play, and asks for new ones from time to time.</summary>
    public void UpdateRecommendList(bool forceUpdate)
    {
        Show<MultiGame.FriendInfo>(Recommended, [], static (_, _) => { });
        // Show has just turned this message on for the empty list, but nobody knows yet whether
        // there is anyone to recommend.
        _recommendEmptyMessage.SetActive(false);
        _recommendRefreshMessage.SetText(NewSuggestions, FriendManager.RecommendInterval);
        (_countTitle.Text, _count.Text) = ("", "");
        FriendManager.RecommendFriend(_ =>
        {
            // The answer may find the page destroyed or another tab open, whose rows must not be
            // overwritten.
            if (this == null || !_tabs[Recommended].IsOn || FriendManager.RecommendFriendList is not { } others) return;
            Show(Recommended, others.FindAll(IsStranger), static (row, other) => row.ShowStranger(other));
        });
    }

    /// <summary>Those whom the player asked.</summary>
    public void UpdateRequestList()
    {
        if (FriendManager.RequestWaitList is not { } requests) return;
        Show(Sent, requests, static (row, request) => row.ShowSent(request));
        WriteCount(50000007, requests.Count, _requestMax);
    }

    /// <summary>Those who asked the player.</summary>
    public void UpdateInviteList()
    {
        if (FriendManager.AcceptWaitList is not { } requests) return;
        Show(Received, requests, static (row, request) => row.ShowReceived(request));
        WriteCount(50000008, requests.Count, _inviteMax);
    }

    private void Show<T>(int tab, List<T> entries, Action<UIFriendContainer, T> fill)
    {
        using (var rows = new PooledRows<UIFriendContainer>(_friendList))
            foreach (var entry in entries)
            {
                var row = rows.Next();
                row.ParentUI = this;
                fill(row, entry);
            }
        // Everything below depends on the tab alone or on the tab and an empty list, so nothing of
        // the tab before is left standing.
        _sortObject.SetActive(tab == Friends);
        _countTitle.Show(tab != Recommended);
        _count.Show(tab != Recommended);
        _refreshBtn.Show(tab == Recommended);
        _recommendRefreshMessage.Show(tab == Recommended);
        _friendEmptyMessage.SetActive(tab == Friends && entries.Count == 0);
        _recommendEmptyMessage.SetActive(tab == Recommended && entries.Count == 0);
        _requestEmptyMessage.SetActive(tab == Sent && entries.Count == 0);
        _inviteEmptyMessage.SetActive(tab == Received && entries.Count == 0);
    }

    private void WriteCount(int title, int count, int most)
    {
        _countTitle.SetText(title);
        _count.Text = $"{count} / {most}";
    }

    /// <summary>
    /// The descending orders swap the two arguments, which turns the whole order round: with
    /// OnlineTimeDsc those offline come first, the longest absent at the top.
    /// </summary>
    private int Compare(t_friend one, t_friend other) => _sortType switch
    {
        FriendListSortType.CharacterAsc => CompareNames(one, other),
        FriendListSortType.CharacterDsc => CompareNames(other, one),
        FriendListSortType.OnlineTimeAsc => CompareTimes(one, other),
        _ => CompareTimes(other, one),
    };

    private static int CompareNames(t_friend one, t_friend other) =>
        string.Compare(one.friend_character_name, other.friend_character_name, StringComparison.InvariantCulture);

    /// <summary>
    /// If only one is online, false compared with true gives -1 and puts him first. Two online are
    /// equal and keep their order, as the sort is stable. Of two offline, the later time comes
    /// first.
    /// </summary>
    private static int CompareTimes(t_friend one, t_friend other) =>
        one.is_online || other.is_online ? other.is_online.CompareTo(one.is_online) : other.friend_last_online_time.CompareTo(one.friend_last_online_time);

    /// <summary>
    /// Recommendations are kept for minutes, and meanwhile somebody among them may have become a
    /// friend or have a request open. Entries with uid 0 are dropped.
    /// </summary>
    private static bool IsStranger(MultiGame.FriendInfo other) => other.character_uid != 0 && !FriendManager.IsFriend(other.character_uid)
        && !FriendManager.IsFriendAcceptWait(other.character_uid) && !FriendManager.IsFriendRequestWait(other.character_uid);
}
