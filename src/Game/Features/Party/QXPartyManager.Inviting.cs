using DB;
using Engine.Text;
using MultiGame;
using TBL.ConstTable;

namespace Game;

// Invitations to the own party, and whether the player wants any to others'.
public sealed partial class QXPartyManager
{
    private const int NoConnection = 1002, TooLow = 915000001;

    /// <summary>Who wants none, and since when. Another character of the player hears of them all the same.</summary>
    private (CharacterUid Uid, DateTime Since)? _inviteBlock;

    /// <summary>Asks somebody who is online.</summary>
    public void InviteParty(CharacterUid uid, eInviteType inviteType)
    {
        if (HasRoom()) Invite(uid, inviteType).LeaveRunning();
    }

    /// <summary>Has somebody's character come along while its player is away.</summary>
    public void InvitePartyOffline(CharacterUid uid, eInviteType inviteType)
    {
        if (HasRoom()) InviteOffline(uid, inviteType).LeaveRunning();
    }

    internal void BlockInvitations() => _inviteBlock = (RecordHost.Player.character_uid, NetworkDevice.Now);

    internal bool AreInvitationsBlocked() => _inviteBlock is { } block && block.Uid == RecordHost.Player.character_uid
        && NetworkDevice.Now <= block.Since.AddSeconds(eConstValue.INVITE_REFUSE_TIME.GetConstFloatValue() * 60);

    private static bool HasRoom()
    {
        if (Network.GetPartyPrx().Value is not null) return true;
        Main.Instance.Live()?.ExceptionTransitionScene(NoConnection, true);
        return false;
    }

    private static async Task Invite(CharacterUid uid, eInviteType inviteType)
    {
        State.Invited.Add(uid);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.InvitePartyWaiting);
        var hasAnswered = true;
        var hasAccepted = await Requests.AskParty(
            room => room.MultiGameInviteAsync(uid, inviteType), quiet: true,
            // Who has left the party meanwhile does not care any more.
            refused: static reply => State.Info is null || TellWhoIsTooLow(reply.ret__, reply.out_character_name) || TellWhoIsNotFit(reply.ret__, reply.out_character_name, isStart: false), onFailure: () => hasAnswered = false);
        if (hasAnswered) TellResult(uid, hasAccepted);
    }

    /// <summary>The answer's own words are meant for somebody in the party.</summary>
    private static bool TellWhoIsTooLow(eSERVER_ERROR code, string? invited)
    {
        if (code != eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_REQUIRE_LEVEL) return false;
        Global.UIManager.OpenMsgPopup(TooLow, null, null, Markup.Plain(invited ?? ""));
        return true;
    }

    private async Task InviteOffline(CharacterUid uid, eInviteType inviteType)
    {
        State.Invited.Add(uid);
        var (place, hasAnswered) = (GetEmptySlotIndex(), true);
        var isThere = await Requests.AskParty(room => room.MultiGameOfflineInviteAsync(uid, inviteType), onFailure: () => hasAnswered = false);
        if (hasAnswered) TellResult(uid, isThere, place);
    }

    private static void TellResult(CharacterUid uid, bool isSuccess, params object[] place)
    {
        State.Invited.Remove(uid);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.InvitePartyResult, [isSuccess, uid, .. place]);
    }
}
