/*
 * Draws one notice as a row and hands a press on it back to its owner. OnCreated keeps the
 * authored colours and wires the button; SetData then fills the row, as often as it is given
 * another notice; OnClick_Confirm passes the held notice to OnClickCallback.
 */
using Engine.UI;
using TBL.ContentsPopup;
using UIExtension;

namespace Game;

/// <summary>One notice of the list.</summary>
public sealed partial class UIGuideNotificationSlot : UIComponent
{
    private const int Opened = 810070;

    [Authored] private Image? _imgNotificationBG;
    [Authored] private Image _imgNotificationIcon = null!;
    [Authored] private TextGraphic? _txtNotificationText;
    [Authored] private Button? _btnConfirm;

    private Color _defaultImgNotificationBGColor = Color.White;
    private Color _defaultImgNotificationTextColor = Color.White;
    private GuideNotifyBaseData? _notifyData;

    public Action<GuideNotifyBaseData>? OnClickCallback { get; set; }

    public void SetData(GuideNotifyBaseData? data)
    {
        _notifyData = data;
        if (data?.tblGuideNotification is not { } row) return;
        var announced = (data as GuideNotifyContentsPopupData)?.tblContentsPopup;
        // An announcement puts its own name into the shared text; other notices bring their text
        // in NotifyDescID.
        if (announced is null) _txtNotificationText.SetText(row.NotifyDescID);
        else _txtNotificationText.SetText(Opened, TextExtension.GetText(announced.ContentsName));
        _imgNotificationIcon.Sprite = Global.UIManager.GetIconSprite(announced?.IconResourcePath ?? row.IconResourcePath, true);
        if (_imgNotificationBG) _imgNotificationBG.Color = ColorOr(row.IconBGColor, _defaultImgNotificationBGColor);
        if (_txtNotificationText) _txtNotificationText.Color = ColorOr(row.TextColor, _defaultImgNotificationTextColor);
    }

    public void OnClick_Confirm()
    {
        // Without a notice a press does nothing.
        if (_notifyData is { } notice) OnClickCallback?.Invoke(notice);
    }

    protected override void OnCreated()
    {
        // Read before SetData paints over them, so that a row filled again with a notice without
        // colours returns to these.
        if (_imgNotificationBG) _defaultImgNotificationBGColor = _imgNotificationBG.Color;
        if (_txtNotificationText) _defaultImgNotificationTextColor = _txtNotificationText.Color;
        if (_btnConfirm) _btnConfirm.OnClick.Set(OnClick_Confirm);
    }

    private static Color ColorOr(string hex, Color usual) => string.IsNullOrEmpty(hex) ? usual : Utility.HexToColor(hex);
}
