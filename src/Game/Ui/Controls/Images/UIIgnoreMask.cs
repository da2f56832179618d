using Engine.UI;

namespace Game;

/// <summary>Keeps the image beside it from being cut off by masks.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIIgnoreMask : UIComponent
{
    private Image? imageComponent;

    protected override void OnCreated() => imageComponent = GetComponent<Image>();

    protected override void OnLateFrame()
    {
        if (imageComponent) imageComponent.Maskable = false;
    }
}
