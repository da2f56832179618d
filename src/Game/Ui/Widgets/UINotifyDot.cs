namespace Game;

/// <summary>The red dot that marks what is new.</summary>
public sealed partial class UINotifyDot : Component
{
    [Authored] private SceneObject? objNotifyDot;

    public void SetActive(bool active)
    {
        objNotifyDot.Show(active);
    }
}
