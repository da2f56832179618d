using Engine.UI;

namespace Game;

/// <summary>Takes over the size of another rectangle, as a frame around what is chosen.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class RectSizeCorrectControl : UIComponent
{
    /// <summary>Switches the object off and on, so that what plays on it begins anew.</summary>
    public void SetRectCorrect(Rect rtTransform)
    {
        Rect.SizeDelta = rtTransform.SizeDelta;
        Utility.ResetActiveSelf(Owner, true);
    }
}
