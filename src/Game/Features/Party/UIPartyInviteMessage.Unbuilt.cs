using MultiGame;
using WaitingRoomChannel;

namespace Game;

/// <summary>Asks the player to join somebody's party.</summary>
public partial class UIPartyInviteMessage : UIWidget
{
    /// <summary>The player wants no invitations for a while.</summary>
    public static bool IsInviteBlock() => Unbuilt.Answer(true);

    public void SetInviteInfo(string guid, WaitingRoomChannelBase party_info, OutGame.ClientCallbackDisp_.Delegate_OnInviteWaitingRoom__out__? resultAction)
    {
        Unbuilt.Tell();
        resultAction?.Invoke(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, eInviteReason.Reject);
    }

    /// <summary>The inviter has changed his mind.</summary>
    public void OnCancelInviteParty(string guid) => Unbuilt.Tell();
}
