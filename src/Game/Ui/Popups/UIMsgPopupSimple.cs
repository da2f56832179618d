/*
 * Fits its height to the text and offers the buttons that a button group asks for.
 * InitializeWidget wires the buttons and shows them; Configure then applies the group, stores the
 * handlers through the base class and may cut off touches beside the box. It has to come in that
 * order, since wiring again would bring those touches back. The group is remembered because it
 * decides what the back key answers.
 */
using Engine.Text;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A box with a text and up to three buttons, as high as its text needs.</summary>
public partial class UIMsgPopupSimple : UIMsgPopupWithButtons
{
    /// <summary>
    /// Ids of texts. SetButtonGroup uses 0 for a button that is not offered, so no label may have
    /// that id.
    /// </summary>
    private const int ConfirmText = 1017;
    private const int YesText = 100072;
    private const int NoText = 100073;

    public RichText TextRightButton = null!;

    [Authored] protected Button _btnBGDim = null!;
    [Authored] protected Rect _rectPopup = null!;
    [Authored] protected bool _autoSizeEnable;
    [Authored] protected float _textMinHeight = 200;
    /// <summary>
    /// Added to the text's height for the box: with the default values a text 260 high gives a box
    /// of 400, while one of 200 or less leaves the box as it is.
    /// </summary>
    [Authored] protected float _autoSizeVerticalPadding = 140;
    private EUIMsgPopupButtonGroup buttonGroup;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        Wire(_btnLeft, OnLeftButton);
        Wire(_btnRight, OnRightButton);
        Wire(_btnClose, OnCancelButton);
        Wire(_btnBGDim, OnBackButton);
        // All start visible; SetButtonGroup hides what the group lacks.
        _btnLeft.Show(true);
        _btnRight.Show(true);
        _btnClose.Show(true);
    }

    public override void SetContents(string InText)
    {
        // The text goes in first, because the preferred height below is measured from it.
        base.SetContents(InText);
        if (!_autoSizeEnable || _rectPopup == null || _textContents == null) return;
        var height = _textContents.PreferredHeight;
        if (height > _textMinHeight) _rectPopup.SizeDelta = _rectPopup.SizeDelta with { Y = height + _autoSizeVerticalPadding };
    }

    /// <summary>
    /// Left and right are switched only when they have a label; the close button needs none.
    /// </summary>
    public void ShowButton(EUIMsgPopupButton ButtonType, bool bShow)
    {
        if (ButtonType == EUIMsgPopupButton.Left && TextLeftButton) _btnLeft.Show(bShow);
        if (ButtonType == EUIMsgPopupButton.Right && TextRightButton) _btnRight.Show(bShow);
        if (ButtonType == EUIMsgPopupButton.Cancel) _btnClose.Show(bShow);
    }

    public void SetButtonText(EUIMsgPopupButton ButtonType, string InText)
    {
        if (ButtonType == EUIMsgPopupButton.Left) Write(TextLeftButton, InText);
        else if (ButtonType == EUIMsgPopupButton.Right) Write(TextRightButton, InText);
        else Log.Error("버튼 텍스트는 Left, Right만 사용 가능");
    }

    public override void SetButtonGroup(EUIMsgPopupButtonGroup ButtonType)
    {
        buttonGroup = ButtonType;
        // Text ids for left and right, then whether the close button shows. CancelorYes gives (0,
        // YesText, true): no left button, Yes at the right, and the close button. Any group not
        // named here gets a single confirm button at the left.
        var (left, right, hasClose) = ButtonType switch
        {
            EUIMsgPopupButtonGroup.None => (0, 0, true),
            EUIMsgPopupButtonGroup.NoOrYes => (NoText, YesText, false),
            EUIMsgPopupButtonGroup.CancelorYes => (0, YesText, true),
            _ => (ConfirmText, 0, false),
        };
        Offer(EUIMsgPopupButton.Left, left);
        Offer(EUIMsgPopupButton.Right, right);
        // A left button that stands alone is the main one; beside a right button it steps back to
        // secondary.
        Paint(_btnLeft, right == 0 ? ButtonKind.Main : ButtonKind.Secondary);
        ShowButton(EUIMsgPopupButton.Cancel, hasClose);
    }

    /// <summary>Whether a touch beside the box closes it.</summary>
    public void SetOutsideTouchClose(bool isOutsideTouchClose)
    {
        // True only leaves the wiring of InitializeWidget in place; it does not restore a handler
        // that was removed.
        if (!isOutsideTouchClose && _btnBGDim) _btnBGDim.OnClick.RemoveAll();
    }

    /// <summary>Closes without an answer, where there is a button for that.</summary>
    public void OnCancelButton()
    {
        // Runs no handler. Where the group hides the close button, this does nothing.
        if (_btnClose && _btnClose.Owner.ActiveSelf) DestroySelf();
    }

    /// <summary>The back key and touches beside the box: the careful answer, or none.</summary>
    public void OnBackButton()
    {
        // These two groups have no left button, so closing is the way out. For NoOrYes the left
        // button is No, and for the rest it is the confirm button, whose handler runs.
        if (buttonGroup is EUIMsgPopupButtonGroup.None or EUIMsgPopupButtonGroup.CancelorYes) OnCancelButton();
        else OnLeftButton();
    }

    internal override void Configure(MsgPopupRequest request)
    {
        base.Configure(request);
        SetOutsideTouchClose(request.IsOutsideTouchClose);
    }

    private static void Paint(Button? button, ButtonKind kind)
    {
        if (button.Live()?.GetComponent<ButtonLook>() is { } look) look.Kind = kind;
    }

    private void Offer(EUIMsgPopupButton button, int textId)
    {
        ShowButton(button, textId != 0);
        if (textId != 0) SetButtonText(button, TextExtension.GetText(textId));
    }
}
