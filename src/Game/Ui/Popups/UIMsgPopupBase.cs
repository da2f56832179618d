using System.Numerics;
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>A message that the manager knows by an id. It may close by itself after a while.</summary>
public abstract partial class UIMsgPopupBase : UIWidget
{
    /// <summary>Before everything else of its panel.</summary>
    private const float Foreground = -1000;

    [Authored] protected RichText _textContents = null!;
    [Authored] protected float _autoCloseTime;
    private float _remainAutoCloseTime;

    public int MsgID { get; set; }

    public EUIMsgPopup UIMsgPopupType { get; set; } = EUIMsgPopup.None;

    protected bool IsOpen => OpenState is EUIOpenState.OnOpening or EUIOpenState.Opened;

    public override void OnUpdate(float deltaTime)
    {
        if (_autoCloseTime <= 0) return;
        _remainAutoCloseTime -= deltaTime;
        if (_remainAutoCloseTime >= 0) return;
        Enabled = false;
        _autoCloseTime = _remainAutoCloseTime = 0;
        OnClose(false);
    }

    public virtual void SetContents(string InText)
    {
        _textContents.Text = InText;
    }

    /// <summary>Takes what only one kind of popup understands.</summary>
    public virtual void SetExpend(Dictionary<string, object>? expend) { }

    /// <param name="InAutoCloseTime">Seconds; 0 changes nothing.</param>
    public void SetAutoCloseTime(float InAutoCloseTime)
    {
        if (InAutoCloseTime <= 0) return;
        _autoCloseTime = _remainAutoCloseTime = InAutoCloseTime;
        Enabled = true;
    }

    public void OnClickConfirmButton() => OnClose(false);

    public void OnClickCancelButton() => OnClose(false);

    /// <summary>Closes the popup by its id; nothing when it has ended already.</summary>
    public void DestroySelf()
    {
        if (Global.UIManager.IsMsgPopupOpened(MsgID)) Global.UIManager.CloseMsgPopup(MsgID, false);
    }

    /// <summary>Takes over what the kind shows beside the text.</summary>
    internal virtual void Configure(MsgPopupRequest request) { }

    protected override void OnStarted() =>
        Rect.AnchoredPosition3D = new Vector3(Rect.AnchoredPosition, Foreground);
}
