using Engine.UI;

namespace Game;

/// <summary>Shows or hides an object when the button beside it is clicked.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIButtonActivator : UIComponent
{
    public bool activateOn = true;
    public SceneObject? activateUI;

    protected override void OnCreated()
    {
        if (activateUI && GetComponent<Button>() is { } button) button.OnClick.Set(() => activateUI.Show(activateOn));
    }
}
