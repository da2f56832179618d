/*
 * Connects the lobby's party messages to the party manager and the invitation popup. HearLobby
 * adds or removes the same three handlers, depending on its flag. An invitation is either handed
 * to the popup together with its answer callback, or rejected on the spot.
 */
using OutGame;
using WaitingRoomChannel;
using ZozivuVIR;

namespace Game;

internal sealed class PartyPushes : FeaturePushes
{
    public override void HearLobby(OutGame.ClientCallbackOverride_ lobby, bool on)
    {
        // Passed by ref, because adding or removing a handler puts a new delegate into the field.
        Pushes.Hear(on, ref lobby.OnReJoinWaitingRoom_Callback__, OnRejoin);
        Pushes.Hear(on, ref lobby.OnInviteWaitingRoom_Callback__, OnInvitation);
        Pushes.Hear(on, ref lobby.OnCancelInviteWaitingRoom_Callback__, OnInvitationCancelled);
    }

    private static void OnRejoin(WaitingRoomChannelBase party, ServerPrx room, Current _) => Global.PartyManager.SetRejoinParty(party, room);

    private static void OnInvitation(
        string guid, WaitingRoomChannelBase party, OutGame.ClientCallbackDisp_.Delegate_OnInviteWaitingRoom__out__? answer, Current _)
    {
        // An invitation that nobody can see would keep the inviter waiting.
        if (!UIPartyInviteMessage.IsInviteBlock() && Global.UIManager.OpenUI<UIPartyInviteMessage>(false).Live() is { } message)
            message.SetInviteInfo(guid, party, answer);
        else answer?.Invoke(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, MultiGame.eInviteReason.Reject);
    }

    /// <summary>
    /// The guid finds the message of just this invitation; if none is open, nothing happens.
    /// </summary>
    private static void OnInvitationCancelled(string guid, Current _) => UIPartyInviteMessage.Find(guid)?.OnCancelInviteParty(guid);
}
