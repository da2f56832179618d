using Engine.UI;

namespace Game;

/// <summary>Destroys an object when the button beside it is clicked.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIOnClickDestroy : UIComponent
{
    [Authored] private SceneObject? _destroyObject;

    protected override void OnCreated()
    {
        if (GetComponent<Button>() is { } button) button.OnClick.Set(() => DestroyNow(_destroyObject));
    }
}
