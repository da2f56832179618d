using System.Text.RegularExpressions;
using Engine.UI;
using MultiGame;
using RTC.Core;
using UIExtension;

namespace Game;

// The field to write in. It says why one cannot, or how much more.
public sealed partial class UIChattingWidget
{
    private const int LongestLine = 100;
    private const int SaySomething = 1600000001, LinesLeft = 1600000002, WaitForSeconds = 1600000006, NoLinesLeft = 1600000030;

    [Authored] private SceneObject linkInputWindow = null!;
    [Authored] private InputField linkInputField = null!;
    [Authored] private TextGraphic linkInputPlaceholder = null!;
    [Authored] private TextGraphic linkBlockInput = null!;
    [Authored] private SceneObject[] linkEditorDisableObject = [];
    [Authored] private RandomDiceButton linkDiceButton = null!;
    [Authored] private Button _send = null!;

    /// <summary>What the field says, so that it is written only when it changes.</summary>
    private (int Message, string Text, long First, long Second) _hint;

    /// <summary>While a channel rests one may write, but not send yet.</summary>
    private bool _maySend = true;

    /// <summary>The line in the field was sent too early.</summary>
    private bool _isRefused;

    /// <summary>Sends a line to whoever the tab in front reaches.</summary>
    /// <param name="isTag">An emoticon, which no player could write.</param>
    public void SendMsg(string inputField, bool isTag)
    {
        if (Chat.IsFlood || !_maySend) return;
        linkInputField.Text = "";
        if (string.IsNullOrWhiteSpace(inputField) || CheckGMCommand(inputField)) return;
        var text = isTag ? inputField : Prepare(inputField);
        ScrollDownView();
        if (Chat.CheckFlood(text)) return;
        if (_selectedChatType != eChatType.Whisper) Chat.SendChattingMessage(text, _selectedChatType);
        else if (Chat.SelectedWhisperUser is { } partner) Chat.SendChattingMessageWhisper(text, partner.playerUID);
    }

    /// <summary>Commands of game masters go to the console instead.</summary>
    private static bool CheckGMCommand(string chatMsg)
    {
        var text = chatMsg.Trim();
        if (!text.StartsWith('/') || OwnPlayer.Current is not { _peerInfo: NetPlayer { gm_level: > 0 } }) return false;
        RTConsole.Instance.Execute(text[1..]);
        return true;
    }

    private static bool MayWrite(eChatType kind) => kind switch
    {
        eChatType.All or eChatType.Invite or eChatType.System => false,
        eChatType.Local => Chat.IsChatLocalArea && Ingame.TblGameMode is not { IsPartyChat: true },
        eChatType.Party => IsParty,
        eChatType.Guild => GuildManager.HasGuild(),
        eChatType.Whisper => Chat.SelectedWhisperUser != null,
        _ => true,
    };

    private static int RefusalOf(eChatType kind) => kind switch
    {
        eChatType.All => 1600000000,
        eChatType.Local => 1600000026,
        eChatType.Party => 1600000003,
        eChatType.Guild => 1600000004,
        eChatType.Invite => 1600000025,
        eChatType.System => 1600000005,
        _ => 0,
    };

    private void BindWriting()
    {
        linkInputField.OnSubmit.Set(text =>
        {
            SendMsg(text, false);
            // It stays until it can be sent, and the next letters belong to it.
            _isRefused = _isAboutToWrite = linkInputField.Text.Length > 0;
        });
        _send.OnClick.Set(() => SendMsg(linkInputField.Text, false));
        (linkInputField.Text, Chat.UnfinishedLine) = (Chat.UnfinishedLine, "");
        linkChatScrollView.OnMoved.Set(ScrollChatView);
        linkChatScrollDownButton.OnClick.Set(ScrollDownView);
    }

    private void ShowEntry()
    {
        var mayWrite = MayWrite(_selectedChatType);
        linkInputWindow.Show(mayWrite);
        linkDiceButton.Show(mayWrite && _selectedChatType == eChatType.Local);
        linkBlockInput.Show(!mayWrite && RefusalOf(_selectedChatType) != 0);
        linkBlockInput.Text = TextExtension.GetMessageText(RefusalOf(_selectedChatType));
    }

    /// <summary>Shortens a line, shows tags as they were typed, and keeps it decent.</summary>
    private string Prepare(string line)
    {
        if (line.Length > LongestLine) line = line[..(LongestLine - 1)] + "...";
        line = AnyTag().Replace(line, "<noparse>$0</noparse>");
        return BannedWordsUtil.ReplacePermit(BannedWordsUtil.PermitType._CHAT, BannedWordsUtil.ReplaceBann(line));
    }

    private void RefreshInputPlaceHolder()
    {
        var now = NetworkDevice.Now;
        if (Chat.IsFlood && now >= Chat.FloodEndTime) Chat.ResetFlood();
        if (linkInputField.IsEditing && !Chat.IsFlood) Chat.FloodText = "";
        var grade = _selectedChatType is eChatType.Public or eChatType.Server ? Chat.GetChatGrade(_selectedChatType) : null;
        var wait = grade == null ? 0 : (long)(grade.GetChatUseableTime() - now).TotalSeconds;
        if (Chat.FloodText.Length > 0) Tell((0, Chat.FloodText, Math.Max(0, (long)(Chat.FloodEndTime - now).TotalSeconds), 0), maySend: !Chat.IsFlood);
        else if (grade == null) Tell((SaySomething, "", 0, 0), maySend: true);
        else if (grade.GetChatUseableTime() > now) Tell((WaitForSeconds, "", wait + 1, 0), maySend: false);
        else if (grade.ChatUsedCount < grade.ChatTotalUseCount) Tell((LinesLeft, "", grade.ChatTotalUseCount - grade.ChatUsedCount, grade.ChatResetData.Hour), maySend: true);
        else Tell((NoLinesLeft, "", 0, 0), maySend: false);
        ExplainRefusal();
    }

    private void Tell((int Message, string Text, long First, long Second) hint, bool maySend)
    {
        if (_maySend != maySend)
        {
            _maySend = maySend;
            foreach (var tool in linkEditorDisableObject) tool.Show(maySend);
        }
        if (hint == _hint) return;
        _hint = hint;
        var text = hint.Text.Length > 0 ? hint.Text : TextExtension.GetMessageText(hint.Message);
        linkInputPlaceholder.Text = StringUtil.Format(text, hint.First, $"{hint.Second:00}");
    }

    /// <summary>The line hides what the field says.</summary>
    private void ExplainRefusal()
    {
        _isRefused &= !_maySend && linkInputField.Text.Length > 0;
        if (!linkInputWindow.ActiveSelf) return;
        // It takes room from the lines.
        _isStale |= linkBlockInput.Owner.ActiveSelf != _isRefused;
        linkBlockInput.Show(_isRefused);
        if (_isRefused) linkBlockInput.Text = linkInputPlaceholder.Text;
    }

    [GeneratedRegex("<(.|\n)*?>")]
    private static partial Regex AnyTag();
}
