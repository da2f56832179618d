using Engine.UI;

namespace Game;

/// <summary>A window over a dimmed background; a tap beside it closes it.</summary>
public abstract partial class UIPopup : UIWidget
{
    [Authored] protected Button? _btnBGDim;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        if (_btnBGDim) _btnBGDim.OnClick.Add(OnTapBGDim);
    }

    private void OnTapBGDim()
    {
        if (IsCustomBackButtonEvent()) SetEventBackButton();
        else OnClose(true);
    }
}
