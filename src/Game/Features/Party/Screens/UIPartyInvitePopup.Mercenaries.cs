/*
 * Lists the mercenaries that can be hired for the current dungeon and party level, and hires them.
 * The player's VIP level decides whether the list is filled or a note names the level needed. A
 * successful hire rebuilds the popup's lists.
 */
using DB;
using Engine.UI;
using TBL.VIP;
using UIExtension;

namespace Game;

// Hired help, for whom the table says that it follows.
public sealed partial class UIPartyInvitePopup
{
    private const int FromVipLevel = 700000028, NoConnection = 1002;

    [Authored] private SceneObject _mercenaryUseDescObj = null!;
    [Authored] private TextGraphic _mercenaryUseDescText = null!;

    public void UpdateInviteListMercenary(bool initScroll)
    {
        // A VIP level without a row in the table counts as not allowed.
        var mayHire = Array.Find(VIPInfo.Array_, static row => row.VIPLevel == RecordHost.Player.vipInfo.level) is { FreeMercenary: true };
        using (var rows = new PooledRows<PartyInviteRow>(_invite_list))
            foreach (var mercenary in mayHire ? TBL.Mercenary.Mercenary.Array_ : [])
            {
                if (!mercenary.GoesTo(_tblDungeonInfo!, Party.GetLevel())) continue;
                var row = rows.Next();
                Show(row, mercenary);
                row.Offer(Hire, () => BuyMercenary(mercenary.ID));
            }
        _mercenaryUseDescObj.SetActive(!mayHire);
        // Names the first row in table order that grants mercenaries, or 0 if none does.
        if (!mayHire) _mercenaryUseDescText.Text = TextExtension.GetMessageText(FromVipLevel, Array.Find(VIPInfo.Array_, static row => row.FreeMercenary)?.VIPLevel ?? 0);
        // Moves the list when its tab is opened; a refresh leaves the player's place alone.
        if (initScroll) _invite_scroll.VerticalPosition = 1;
    }

    public void BuyMercenary(int mercenaryId)
    {
        // A missing free place is reported before the connection is looked at. Without a party
        // connection the player is sent out of the scene instead of a request being made.
        if (Party.GetEmptySlotIndex() == -1) Screens.OpenMsgPopup(NoFreePlace);
        else if (Global.NetworkDevice.GetPartyPrx().Value is null) Main.Instance.Live()?.ExceptionTransitionScene(NoConnection, true);
        else Hired(mercenaryId).LeaveRunning();
    }

    private async Task Hired(int mercenaryId)
    {
        // The popup may be destroyed while the request is under way, so it is checked again after
        // the await, before its widgets are touched.
        if (await Requests.AskParty(room => room.BuyMercenary(mercenaryId)) && this) Rebuild();
    }
}
