/*
 * Each release of the pointer over a usable button flips IsActive and shows or hides the objects
 * with it. SetActive can also be called directly.
 */
using Engine.UI;

namespace Game;

/// <summary>Shows objects with one click and hides them with the next.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class ClickButtonOnOff : UIComponent, IPointerUp
{
    public SceneObject[] goTargetActiveArray = [];

    private Button? btn;

    public bool IsActive { get; private set; }

    public void SetActive(bool isActive)
    {
        // IsActive starts as false, so SetActive(false) before the first showing changes nothing.
        if (isActive == IsActive) return;
        goTargetActiveArray.Show(isActive);
        IsActive = isActive;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (btn is { Interactable: true }) SetActive(!IsActive);
    }

    protected override void OnCreated()
    {
        btn = GetComponent<Button>();
        // Without a button there is nothing to obey.
        if (btn == null) Destroy(this);
    }
}
