/*
 * Joins its group and switches itself off when it is created. A release on a usable button
 * switches it on, and the group then switches the others off.
 */
using Engine.UI;

namespace Game;

/// <summary>A button that shows its page and hides those of the others in its group.</summary>
public sealed partial class ClickTargetActive : UIComponent, IPointerUp
{
    public SceneObject[] goTargetActiveArray = [];

    /// <summary>Shown while the target is off.</summary>
    public SceneObject[] goOffTargetActiveArray = [];
    public ClickTargetActiveGroup? group;

    /// <summary>Takes the group's colours.</summary>
    [Waiting("No group has colours of its own.")]
    public Image? useGroupClickBackground;

    private Button? btn;

    public bool IsActive { get; set; }

    public void Active() => SetActive(true);

    public void DeActive() => SetActive(false);

    /// <summary>
    /// Applies everything even if the state is the same, which OnCreated needs: IsActive is false
    /// already, but the page may still be showing.
    /// </summary>
    public void SetActive(bool isActive)
    {
        goTargetActiveArray.Show(isActive);
        goOffTargetActiveArray.Show(!isActive);
        SetGroupClickBackground(isActive);
        IsActive = isActive;
        // Switching off doesn't reach the group, so its SetActive(false) calls on the others come
        // to an end.
        if (isActive && group) group.SetClick(this);
    }

    public void SetGroupClickBackground(bool isSelect)
    {
        if (group && useGroupClickBackground && group.IsClickBackgroundColor)
            useGroupClickBackground.Color = isSelect ? group.ClickBackgroundColor : group.UnclickBackgroundColor;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        // A second release leaves the page on; it doesn't toggle.
        if (btn is { Interactable: true }) SetActive(true);
    }

    protected override void OnCreated()
    {
        btn = GetComponent<Button>();
        // Without a button it neither joins the group nor hides its page.
        if (btn == null) return;
        if (group) group.Add(this);
        SetActive(false);
    }
}
