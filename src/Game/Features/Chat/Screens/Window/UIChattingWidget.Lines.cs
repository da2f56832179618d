using System.Numerics;
using DB;
using Engine.UI;
using UIExtension;

namespace Game;

// What was said. However many lines come, they are drawn once a frame.
public sealed partial class UIChattingWidget
{
    private const float ScrolledAway = 0.1f;
    private const string Line = "UIP_ChatBlock", Partner = "UIP_WhisperList";
    private const int NobodyWhispered = 170010, NothingSaid = 170160, RoomIsEmpty = 170170, NoNews = 170180;

    [Authored] private ScrollView linkChatScrollView = null!;
    [Authored] private ListView linkLoopListView = null!;
    [Authored] private Button linkChatScrollDownButton = null!;
    [Authored] private SceneObject linkChatEmptyListObject = null!;
    [Authored] private TextGraphic linkTextReasonDes = null!;
    private bool _isStale, _hasNews, _isEmptied;

    /// <summary>The player looks at older lines, which new ones must not push away.</summary>
    private bool _isUseScroll;

    /// <summary>The lines on show; none while the partners are listed.</summary>
    private List<ChatMessage>? NowChat => _selectedChatType != eChatType.Whisper ? Chat.MessagesOf(_selectedChatType)
        : Chat.SelectedWhisperUser is { } partner ? Chat.AddChatMessageWhisper(partner).chatMessages : null;

    private bool IsListingPartners => _selectedChatType == eChatType.Whisper && Chat.SelectedWhisperUser == null;

    private void RefreshLines()
    {
        if (_isEmptied) OpenChattingTab(Chat.SelectedTab);
        else if (_isStale)
        {
            // What was filled in before has not been seen yet: who came here may have gone on to another tab at once.
            if (NowChat is { } lines) ReadMessages(lines);
            RefreshChattingArea();
        }
        else if (_hasNews)
        {
            RefreshNewIcon();
        }
        _isEmptied = _hasNews = false;
    }

    private void RefreshChattingArea()
    {
        _isStale = false;
        var count = NowChat?.Count ?? Chat.Whispers.Count;
        RefreshNewIcon();
        linkLoopListView.SetCount(count, resetPosition: NowChat == null);
        if (!_isUseScroll) ScrollToEnd();
        linkChatEmptyListObject.Show(count == 0);
        linkTextReasonDes.SetText(_selectedChatType switch
        {
            eChatType.Invite => RoomIsEmpty,
            eChatType.System => NoNews,
            eChatType.Whisper when NowChat == null => NobodyWhispered,
            _ => NothingSaid,
        });
    }

    private void ReadMessages(List<ChatMessage> lines)
    {
        var (options, isAll, hasNews, hasWhispers) = (Chat.GetChatOption(), _selectedChatType == eChatType.All, false, false);
        foreach (var line in lines)
        {
            if (line.IsRead || isAll && !options[(int)line.chatType]) continue;
            line.IsRead = hasNews = true;
            hasWhispers |= line.chatType == eChatType.Whisper;
        }
        if (hasNews) CountUnread();
        if (hasWhispers) Chat.SaveChatContainer();
    }

    private void RefreshNewIcon()
    {
        for (var i = 0; i < linkTabs.Length; i++) linkTabs[i].SetNotify(Chat.GetNotReadingCount(GetIndexToChatType(i), 0) > 0);
    }

    private ListItem? OnChatByIndex(ListView listView, int index)
    {
        // The lines may be gone while their rows still stand.
        if (index < 0 || index >= (NowChat?.Count ?? Chat.Whispers.Count)) return null;
        if (NowChat is not { } lines)
        {
            var (partner, conversation) = Chat.Whispers[index];
            var row = listView.NewItem(Partner)!;
            row.GetComponent<UIWhisperList>()!.SetWhisper(partner, conversation.chatMessages.FirstOrDefault());
            return row;
        }
        var block = listView.NewItem(Line)!;
        block.GetComponent<ChattingBlock>()!.SetChattingBlock(lines[index], OpenInfomation, RefreshSelectedChattingArea);
        return block;
    }

    private void AddChattingMessage(ChatMessage chat)
    {
        // What comes while everything is on show has been seen, whatever the options say.
        if (_selectedChatType == eChatType.All && Owner.ActiveSelf) chat.IsRead = true;
        // Partners' rows take what they whisper themselves. Filled anew, the list would jump back to its beginning.
        _isStale |= !IsListingPartners || Chat.Whispers.Count != linkLoopListView.Count;
        _hasNews = true;
        if (!chat.IsChannelNotice) return;
        linkChannelLoading.Close();
        if (chat.chatType == _selectedChatType) ChangeChannelName(chat.chatType);
    }

    private void ForgetLines(long speaker) => _isEmptied = true;

    private void ScrollChatView(Vector2 position)
    {
        var isLong = linkChatScrollView.Content.Height > linkChatScrollView.Viewport.Height;
        _isUseScroll = isLong && NowChat != null && position.Y > ScrolledAway;
        linkChatScrollDownButton.Show(_isUseScroll);
    }

    private void ScrollDownView()
    {
        _isUseScroll = false;
        ScrollToEnd();
    }

    private void ScrollToEnd()
    {
        linkChatScrollDownButton.Show(false);
        if (NowChat is not { Count: > 0 and var count }) return;
        linkLoopListView.MoveTo(count - 1);
        linkChatScrollView.VerticalPosition = 0;
    }
}
