/*
 * Passes a share straight to an image's fill; without an image it reads 0 and ignores writes.
 */
using Engine.UI;

namespace Game;

/// <summary>A bar that shows a share.</summary>
public sealed partial class UIProgressBar : UIComponent
{
    [Authored] private Image? _imgProgress;

    public float fillAmount
    {
        get => _imgProgress ? _imgProgress.FillAmount : 0;
        set
        {
            if (_imgProgress) _imgProgress.FillAmount = value;
        }
    }
}
