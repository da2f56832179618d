/*
 * Sends a typed coupon code to the lobby server and tells how it went. The OK button and the
 * field's submit both go through OnClick_RegistCouponOK, which trims the text and starts
 * RegistCoupon unless a request is under way. RegistCoupon holds networkVerifying while it waits,
 * and a message for success or failure opens before the popup closes.
 */
using Engine.UI;

namespace Game;

/// <summary>Takes a code, which brings a letter.</summary>
public sealed partial class UICouponRegistPopup : UIPopup
{
    private const int Accepted = 9001020, NoAnswer = 934000004;

    [Authored] private InputField _couponPopup_Input = null!;
    [Authored] private Button _couponPopup_ButtonOK = null!;
    [Authored] private Button _couponPopup_ButtonCancel = null!;

    private bool networkVerifying;

    public void OnClick_RegistCouponOK()
    {
        if (!networkVerifying) RegistCoupon(_couponPopup_Input.Text.Trim()).LeaveRunning();
    }

    public void OnClick_RegistCouponCancel() => OnClose(true);

    /// <summary>Closes when there is an answer, whichever it is.</summary>
    public async Task RegistCoupon(string _couponId)
    {
        networkVerifying = true;
        await Requests.AskLobby(
            server => server.UseCoupon(_couponId), static _ => Global.UIManager.OpenMsgPopup(Accepted), quiet: true, onFailure: static () => Global.UIManager.OpenMsgPopup(NoAnswer));
        // The popup can be gone by the time the wait ends, and then there is nothing left to
        // unlock or close.
        if (!this) return;
        networkVerifying = false;
        OnClose(true);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _couponPopup_ButtonOK.OnClick.Set(OnClick_RegistCouponOK);
        _couponPopup_ButtonCancel.OnClick.Set(OnClick_RegistCouponCancel);
        _couponPopup_Input.OnSubmit.Set(_ => OnClick_RegistCouponOK());
        _couponPopup_Input.Activate();
    }
}
