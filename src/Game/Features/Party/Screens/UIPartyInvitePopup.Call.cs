/*
 * Runs the tab that posts an invitation to the chat channel for invitations, within the limits of
 * the player's chat grade. InitializeCall prepares the button and the sentences once, and
 * UpdateCall, run from OnLateUpdate, keeps the remaining calls, the waiting time and the button up
 * to date. OpenInvite sends the party's data as a chat link with the chosen sentence.
 */
using Engine.UI;
using UIExtension;

namespace Game;

// A call to everybody who reads the channel of invitations.
public sealed partial class UIPartyInvitePopup
{
    private const int CallsLeft = 200570, WaitSeconds = 200580, PartyIsFull = 2000300, Posted = 2000320;

    [Authored] private SceneObject _openInviteContents = null!;
    [Authored] private TextGraphic _openInviteRemainTimeCount = null!;
    [Authored] private DropDown _openInviteMessageDropDown = null!;
    [Authored] private Button _openInviteSubmit = null!;

    /// <summary>The sentences that can be posted; each gets the dungeon's name.</summary>
    [Authored] private List<int> _openInviteMessageList = [];

    /// <summary>
    /// The last known result of IsOpenInviteEnable. UpdateOpenInvite copies it to the button, and
    /// UpdateCall corrects it while the tab is visible.
    /// </summary>
    private bool _openInviteEnable;
    private int _openInviteMessageSelectedIndex;
    /// <summary>
    /// Starts with values that cannot occur, since the wait is never below 0, so the first known
    /// grade gets written.
    /// </summary>
    private (int Left, int Wait) _shownCalls = (-1, -1);

    private static ChatGrade? Grade => Global.ChatManager.GetChatGrade(eChatType.Invite);

    /// <summary>
    /// Without a chat grade a call is allowed. Otherwise one call must be left and more than the
    /// cool time must have passed: with 60 seconds, exactly 60 is still too early.
    /// </summary>
    public static bool IsOpenInviteEnable() => Grade is not { } grade
        || (CallsLeftOf(grade) >= 1 && (NetworkDevice.Now - grade.ChatLastSendTime).TotalSeconds > grade.ChatUseCoolTime);

    /// <summary>
    /// Gives the list's space to the call and hides the notes that belong to the other tabs.
    /// </summary>
    public void UpdateOpenInvite()
    {
        _invite_scroll.Show(false);
        _openInviteContents.SetActive(true);
        _openInviteSubmit.Interactable = _openInviteEnable;
        _objEmptyItemListReason.SetActive(false);
        _mercenaryUseDescObj.SetActive(false);
    }

    public void OpenInvite(int messageID)
    {
        // Without a party there is nothing to invite to, and the press is ignored.
        if (Party.PartyInfo is not { } room) return;
        // The party may have filled up while the popup was open, so the places are counted again
        // at the press.
        if (Party.GetPartyCount() >= QXPartyManager.PlacesOf(room.world_type))
        {
            Screens.OpenMsgPopup(PartyIsFull);
            return;
        }
        var link = new ChatHyperlinkDungeonInvite
        {
            _channelUid = room.channelUid.Value,
            _worldType = room.world_type,
            _dungeonTblId = room.tblIDX,
            _dungeonLevel = room.level,
            _partyLeaderName = room.owner_character_name,
            _inviteMessageId = messageID,
        };
        Global.ChatManager.SendChattingMessage(link.GetJsonMessage(), eChatType.Invite);
        Screens.OpenMsgPopup(Posted);
        UpdateOpenInvite();
    }

    /// <summary>
    /// Once the reset time has passed, the used count is out of date and counts as 0. With 5 calls
    /// in total and 5 used, 0 are left before the reset and 5 after it.
    /// </summary>
    private static int CallsLeftOf(ChatGrade grade) => grade.ChatTotalUseCount - (grade.ChatResetData < NetworkDevice.Now ? 0 : grade.ChatUsedCount);

    private void InitializeCall()
    {
        // Taken before the tab can be shown, so the button does not start from the default of
        // false.
        _openInviteEnable = IsOpenInviteEnable();
        _openInviteSubmit.OnClick.Set(() => OpenInvite(_openInviteMessageList[_openInviteMessageSelectedIndex]));
        // The sentences contain the dungeon's name, so without a dungeon the drop-down is left
        // unfilled.
        if (_tblDungeonInfo is not { } dungeon) return;
        var name = TextExtension.GetText(dungeon.Title);
        _openInviteMessageDropDown.SetOptions(_openInviteMessageList.Select(id => TextExtension.GetText(id, name)).Where(static text => text.Length > 0));
        _openInviteMessageDropDown.OnValueChanged.Set(option => _openInviteMessageSelectedIndex = option);
    }

    private void UpdateCall()
    {
        if (Grade is { } grade)
        {
            // Rounded up: a cool time of 60 with 12.3 seconds gone gives 48. Once the time is over
            // the value goes negative, and is cut to 0 below.
            var wait = (int)Math.Ceiling(grade.ChatUseCoolTime - (NetworkDevice.Now - grade.ChatLastSendTime).TotalSeconds);
            var calls = (CallsLeftOf(grade), Math.Max(0, wait));
            if (calls != _shownCalls) Write(calls);
        }
        // While the tab is hidden the flag may be stale; the first update after it is shown puts
        // it right. The two values differ past this point, so flipping the flag gives the current
        // one.
        if (!_openInviteContents.ActiveSelf || _openInviteEnable == IsOpenInviteEnable()) return;
        _openInviteEnable = !_openInviteEnable;
        UpdateOpenInvite();
    }

    private void Write((int Left, int Wait) calls)
    {
        _shownCalls = calls;
        var text = TextExtension.GetText(CallsLeft, calls.Left);
        // The wait is left out when no calls are left, because waiting for the cool time would not
        // allow another.
        _openInviteRemainTimeCount.Text = calls is { Left: > 0, Wait: > 0 } ? $"{text} {TextExtension.GetText(WaitSeconds, calls.Wait)}" : text;
    }
}
