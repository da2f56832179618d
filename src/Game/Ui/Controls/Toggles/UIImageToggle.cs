/*
 * Gives each entity's image its sprite for on or off, once at the start and again at every change,
 * until the component is destroyed and stops listening.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Swaps sprites with the state of the toggle beside it.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIImageToggle : UIComponent
{
    public List<ImageToggleEntity> entityList = [];

    protected override void OnStarted()
    {
        if (GetComponent<Toggle>() is not { } toggle) return;
        toggle.OnValueChanged.Add(Show);
        // The listener hears changes only, so the state at the start is shown here.
        Show(toggle.IsOn);
    }

    protected override void OnDestroyed()
    {
        if (GetComponent<Toggle>() is { } toggle) toggle.OnValueChanged.Remove(Show);
        entityList.Clear();
    }

    private void Show(bool isOn)
    {
        foreach (var entity in entityList) entity._image.SetSprite(isOn ? entity._spriteOn : entity._spriteOff, isOn);
    }
}
