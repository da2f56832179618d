/*
 * Shows one party invitation with a countdown and turns what the player does into an answer for
 * the inviter. SetInviteInfo stores the callback, looks up the dungeon, registers the message in
 * the shared Open list and wires the buttons; OnUpdate then runs the countdown down. Confirming
 * goes through Accept, which checks raid entries and whether the player may leave before it
 * answers and starts joining. The answers all pass through InviteAnswer, which lets one through,
 * so the closing and destroying hooks can send a refusal without knowing whether the player has
 * already chosen.
 */
using DB;
using Engine.Text;
using Engine.UI;
using MultiGame;
using TBL.ConstTable;
using TBL.DungeonTable;
using TBL.GameModeTable;
using UIExtension;
using WaitingRoomChannel;
using Answer = OutGame.ClientCallbackDisp_.Delegate_OnInviteWaitingRoom__out__;

namespace Game;

/// <summary>Asks the player to join somebody's party. However it closes, the inviter gets one answer.</summary>
public partial class UIPartyInviteMessage : UIWidget
{
    private const int Invitation = 20150016, Refuse = 200430, OffTo = 200075, SetOut = 10000072;
    private const int NoEntriesLeft = 2010000, Withdrawn = 2000270;

    [Authored] private TextGraphic _messageText = null!;

    /// <summary>Refuses, and wants no more invitations for a while.</summary>
    [Authored] private Button _alarmOptionBtn = null!;
    [Authored] private TextGraphic _alarmOptionBtnText = null!;
    [Authored] private Button _noBtn = null!;
    [Authored] private Button _yesBtn = null!;

    /// <summary>
    /// Set by the first answer. It also stops the countdown and keeps a second press on the confirm
    /// button from joining twice.
    /// </summary>
    private bool _hasAnswered;
    private Answer? _inviteAnswerCallback;
    private string _dungeonName = "";
    private string _guid = "";
    /// <summary>
    /// Stays null until SetInviteInfo has accepted the invitation; OnUpdate and OnCancelInviteParty
    /// do nothing while it is null.
    /// </summary>
    private WaitingRoomChannelBase? _party_info;
    private DungeonInfo? _tblDungeonInfo;
    private float _expireRemainTime;
    /// <summary>
    /// Starts at -1, which no countdown value equals, so the first call of UpdateInviteMessage
    /// writes the text.
    /// </summary>
    private int _shownSeconds = -1;

    /// <summary>
    /// Shared by the messages on screen and kept with the party's state in play. SetInviteInfo adds
    /// to it, and both OnCloseComplete and OnDestroyed take the message out again, so Find does not
    /// return one that is gone.
    /// </summary>
    private static List<UIPartyInviteMessage> Open => InPlay.Of<PartyState>().Invitations;

    /// <summary>The player wants no invitations for a while.</summary>
    public static bool IsInviteBlock() => Global.PartyManager.AreInvitationsBlocked();

    public static void InviteBlock() => Global.PartyManager.BlockInvitations();

    /// <summary>Finds the question that belongs to an invitation.</summary>
    internal static UIPartyInviteMessage? Find(string guid) => Open.Find(message => message._guid == guid);

    public void SetInviteInfo(string guid, WaitingRoomChannelBase party_info, Answer? resultAction)
    {
        // Stored before anything can fail, because the early close below still has to reach the
        // inviter through it.
        _inviteAnswerCallback = resultAction;
        // A dungeon or level missing from the tables ends the invitation at once. The message was
        // not added to Open and _party_info is still null, so neither a cancellation nor the
        // countdown touches it while it closes.
        if (!DungeonInfo.Map_.TryGetValue(party_info.tblIDX, out _tblDungeonInfo) || DungeonLevels.Find(party_info.tblIDX, party_info.level) is null)
        {
            OnClose(true);
            return;
        }
        (_guid, _party_info, _dungeonName) = (guid, party_info, TextExtension.GetText(_tblDungeonInfo.Title));
        // Must be set before UpdateInviteMessage, which shows the seconds left.
        _expireRemainTime = eConstValue.DUNGEON_INVITE_EXPIRE_TIME.GetConstFloatValue();
        Open.Add(this);
        UpdateInviteMessage();
        _alarmOptionBtnText.SetText(Refuse, eConstValue.INVITE_REFUSE_TIME.GetConstValue());
        // Offered when the constant is not 0. The block is set first, then the invitation is
        // refused like any other.
        _alarmOptionBtn.Offer(eConstValue.INVITE_REFUSE_FUNCTION_USE.GetConstValue() != 0, () =>
        {
            InviteBlock();
            OnClick_InviteReject();
        });
        _noBtn.OnClick.Set(OnClick_InviteReject);
        _yesBtn.OnClick.Set(OnClick_InviteConfirm);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (_party_info is null || _hasAnswered) return;
        _expireRemainTime -= deltaTime;
        // Running out of time sends no answer here; the refusal comes from OnCloseComplete.
        if (_expireRemainTime <= 0) OnClose(true);
        else UpdateInviteMessage();
    }

    public void OnClick_InviteConfirm()
    {
        // The answer has to be given before closing, since the refusal in OnCloseComplete would
        // otherwise be the first one and win.
        if (!_hasAnswered) Accept();
        OnClose(true);
    }

    public void OnClick_InviteReject()
    {
        InviteAnswer(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, eInviteReason.Reject);
        OnClose(true);
    }

    /// <summary>The inviter has changed his mind.</summary>
    public void OnCancelInviteParty(string guid)
    {
        // The guid tells this invitation from others that are open. The owner's name is taken from
        // the stored party for the popup that explains why the question vanished.
        if (_party_info is not { } party || guid != _guid) return;
        OnClose(true);
        Global.UIManager.OpenMsgPopup(Withdrawn, null, null, Markup.Plain(party.owner_character_name));
    }

    /// <summary>Only the first answer counts.</summary>
    public void InviteAnswer(eSERVER_ERROR errorCode, eInviteReason inviteReason)
    {
        if (_hasAnswered) return;
        // Set before the callback runs, so an answer given from inside the callback is dropped
        // too.
        _hasAnswered = true;
        _inviteAnswerCallback?.Invoke(errorCode, inviteReason);
    }

    /// <summary>Raids have a number of entries a day.</summary>
    public bool IsEnterDungeonCondition(DungeonInfo dungeonInfo, int dungeonLevel)
    {
        // Dungeons whose game mode is not a raid, or is missing from the table, are not limited.
        if (GameMode.Map_.GetValueOrDefault(dungeonInfo.GameModeID) is not { WorldType: eWorldType.Raid }) return true;
        var record = RecordHost.Player.dungeon.Find(record => record.id == dungeonInfo.DungeonID);
        // No record counts as 0 entries. With a RaidEntryCount of 2, a count of 1 passes and a
        // count of 2 does not.
        return (record?.GetValidEntryCount(dungeonLevel) ?? 0) < RecordHost.Player.vipInfo.RaidEntryCount;
    }

    protected override void OnCloseComplete()
    {
        Open.Remove(this);
        // A fallback for closing without a choice; after an earlier answer it has no effect.
        InviteAnswer(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, eInviteReason.Reject);
        base.OnCloseComplete();
    }

    protected override void OnDestroyed()
    {
        // A change of scene closes nothing, and the inviter would wait.
        Open.Remove(this);
        InviteAnswer(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, eInviteReason.Reject);
        base.OnDestroyed();
    }

    /// <summary>
    /// Relies on SetInviteInfo having stored the dungeon and the party. Each of the three branches
    /// gives an answer, so the refusal sent on closing is ignored afterwards.
    /// </summary>
    private void Accept()
    {
        if (!IsEnterDungeonCondition(_tblDungeonInfo!, _party_info!.level))
        {
            Global.UIManager.OpenMsgPopup(NoEntriesLeft);
            InviteAnswer(eSERVER_ERROR.MATCHING_START_NO_MORE_TODAY_TICKET, eInviteReason.Reject);
        }
        else if (!ZoneTravel.CheckLeaving())
        {
            InviteAnswer(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, eInviteReason.Reject);
        }
        else
        {
            // The inviter hears of the acceptance before the join is started, and the join is not
            // awaited, so the message can close meanwhile.
            InviteAnswer(eSERVER_ERROR.SUCCESS, eInviteReason.Accept);
            RequestInviteConfirm(_party_info, $"{TextExtension.GetText(OffTo, _dungeonName)}\n\n{TextExtension.GetMessageText(SetOut)}").LeaveRunning();
        }
    }

    /// <summary>The next world tells what it was entered for, unless the party was reached.</summary>
    private static async Task RequestInviteConfirm(WaitingRoomChannelBase party, string message)
    {
        // Held in a local so that the object that got the message is the one cleared after the
        // await, whether the join succeeds or throws.
        var setting = Global.GameManager.IngameSetting;
        setting.OpenMessage = message;
        try
        {
            await Global.PartyManager.JoinLobby(party);
        }
        finally
        {
            setting.OpenMessage = "";
        }
    }

    private void UpdateInviteMessage()
    {
        // Rounded up, so 29.4 seconds show as 30 and the last 0.2 as 1. The text is rebuilt when
        // this whole number changes, not with each frame.
        var seconds = (int)MathF.Ceiling(_expireRemainTime);
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _messageText.Text = TextExtension.GetMessageText(Invitation, Markup.Plain(_party_info!.owner_character_name), _dungeonName, seconds);
    }
}
