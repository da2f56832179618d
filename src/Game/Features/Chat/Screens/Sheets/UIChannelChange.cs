/*
 * Pages through a list of channels with a fixed set of rows. Open stores the list, the current
 * channel and the action, and picks the first page to show; Turn moves _pageIndex, and RefreshPage
 * redraws the rows from it. A press in a row comes back through OnChangeChannel, which closes the
 * sheet, puts up the loading sheet and then runs the action. At least one row must be authored,
 * since the page sums divide by their number.
 */
using Engine.UI;

namespace Game;

/// <summary>Lists the channels of a kind, some on each page.</summary>
public sealed partial class UIChannelChange : ChatSheet
{
    [Authored] private TextGraphic linkTitle = null!;
    [Authored] private Button linkPrevChannelButton = null!;
    [Authored] private Button linkNextChannelButton = null!;
    [Authored] private Button linkChannelClose = null!;
    [Authored] private UIChannelChangeList[] linkChannelChangeLists = [];
    private List<Chat.Channel> _channelList = [];
    private Action<ulong>? _changeChannelAction;
    private ulong _currentChannelId;
    private int _pageIndex;

    /// <summary>
    /// Counted from 0. With 4 rows, 8 channels give 7 / 4 = 1 and 9 give 8 / 4 = 2. An empty list
    /// would give -1 with a single row, so the result is held at 0 or above.
    /// </summary>
    private int LastPage => Math.Max(0, (_channelList.Count - 1) / linkChannelChangeLists.Length);

    /// <param name="id">The channel that the player is in; its page is shown first.</param>
    /// <param name="action">Moves the player to a channel.</param>
    public void Open(string name, ulong id, List<Chat.Channel> list, Action<ulong> action)
    {
        (linkTitle.Text, _currentChannelId, _channelList, _changeChannelAction) = (name, id, list, action);
        linkPrevChannelButton.OnClick.Set(() => Turn(-1));
        linkNextChannelButton.OnClick.Set(() => Turn(1));
        linkChannelClose.OnClick.Set(Close);
        // With 4 rows, a channel at index 5 opens page 1. One that is not in the list gives -1,
        // which becomes 0 and so the first page.
        _pageIndex = Math.Max(0, list.FindIndex(channel => channel.ChannelUid == id)) / linkChannelChangeLists.Length;
        Show();
        RefreshPage();
    }

    private void Turn(int pages)
    {
        // Held within the pages there are, so that a turn too many redraws the same page.
        _pageIndex = Math.Clamp(_pageIndex + pages, 0, LastPage);
        RefreshPage();
    }

    private void RefreshPage()
    {
        for (var i = 0; i < linkChannelChangeLists.Length; i++)
        {
            var place = i + _pageIndex * linkChannelChangeLists.Length;
            // The last page may have places left over; they get a default channel, whose number 0
            // makes SetChannel hide the row.
            var channel = place < _channelList.Count ? _channelList[place] : default;
            linkChannelChangeLists[i].SetChannel(linkTitle.Text, channel.ChannelUid == _currentChannelId, channel.ChannelUid, channel.State, OnChangeChannel);
        }
        linkPrevChannelButton.Interactable = _pageIndex > 0;
        linkNextChannelButton.Interactable = _pageIndex < LastPage;
    }

    private void OnChangeChannel(ulong index)
    {
        Close();
        Global.UIManager.GetUI<UIChattingWidget>()?.ChannelChangeLoading();
        _changeChannelAction?.Invoke(index);
    }
}
