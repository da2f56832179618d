/*
 * Compares the image's fill with the last one seen, at the start and in each frame, and calls the
 * subclass's Show only when it differs.
 */
using Engine.UI;

namespace Game;

/// <summary>Base of what changes an image with how far it is filled.</summary>
public abstract partial class FilledImageControl : UIComponent
{
    private Image? _targetImage;
    /// <summary>
    /// Begins at -1 so that an empty gauge, at 0, still counts as changed.
    /// </summary>
    private float _filledAmount = -1;

    protected override void OnStarted()
    {
        _targetImage = GetComponent<Image>();
        Follow();
    }

    protected override void OnFrame() => Follow();

    protected void Follow()
    {
        if (_targetImage == null || _targetImage.FillAmount == _filledAmount) return;
        _filledAmount = _targetImage.FillAmount;
        Show(_targetImage, _filledAmount);
    }

    protected abstract void Show(Image image, float filled);
}
