/*
 * Keeps one handler for each button and closes the popup once one is answered. Configure lets the
 * derived class lay out its buttons and then stores the request's handlers; the derived class
 * wires clicks to OnLeftButton and OnRightButton, which both end in Answer.
 */
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>A message that the player answers.</summary>
public abstract partial class UIMsgPopupWithButtons : UIMsgPopupBase
{
    public RichText TextLeftButton = null!;

    [Authored] protected Button _btnLeft = null!;
    [Authored] protected Button _btnRight = null!;
    [Authored] protected Button _btnClose = null!;

    private readonly Action?[] ButtonEvent = new Action?[(int)EUIMsgPopupButton.Max];

    /// <summary>Sets what a button does, or nothing.</summary>
    public void AddBtnEventHandler(EUIMsgPopupButton ButtonType, Action? action) => ButtonEvent[(int)ButtonType] = action;

    public void OnLeftButton() => Answer(EUIMsgPopupButton.Left);

    public void OnRightButton() => Answer(EUIMsgPopupButton.Right);

    public abstract void SetButtonGroup(EUIMsgPopupButtonGroup ButtonType);

    internal override void Configure(MsgPopupRequest request)
    {
        SetButtonGroup(request.ButtonGroup);
        AddBtnEventHandler(EUIMsgPopupButton.Left, request.OnLeft);
        AddBtnEventHandler(EUIMsgPopupButton.Right, request.OnRight);
    }

    protected static void Wire(Button? button, Action handler)
    {
        // A template may leave a button out; it is then skipped.
        if (button) button.OnClick.Set(handler);
    }

    protected static void Write(RichText? label, string text)
    {
        if (label) label.Text = text;
    }

    /// <summary>Only the first answer counts.</summary>
    private void Answer(EUIMsgPopupButton button)
    {
        // Outside the opening and opened states a click is dropped, handler and all.
        if (!IsOpen) return;
        try
        {
            ButtonEvent[(int)button]?.Invoke();
        }
        finally
        {
            // Closes even when the handler throws, and the exception still reaches the caller.
            // DestroySelf checks the id first, so a handler may close the popup itself.
            DestroySelf();
        }
    }
}
