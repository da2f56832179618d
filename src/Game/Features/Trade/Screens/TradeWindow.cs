using Engine.UI;

namespace Game;

/// <summary>A window within the market's screen.</summary>
public abstract partial class TradeWindow : UIComponent
{
    [Authored] private Button _close_Btn = null!;

    /// <summary>Hears that the window is done, and whether it did what it is for.</summary>
    public Action<bool>? OnHide { get; set; }

    public bool IsShown => Owner.ActiveSelf;

    public void Hide(bool isSuccess)
    {
        Owner.SetActive(false);
        OnHide?.Invoke(isSuccess);
    }

    /// <summary>As the back key closes it: nobody is told.</summary>
    public bool Dismiss()
    {
        var wasShown = IsShown;
        Owner.SetActive(false);
        return wasShown;
    }

    protected override void OnCreated() => _close_Btn.OnClick.Set(() => Hide(false));
}
