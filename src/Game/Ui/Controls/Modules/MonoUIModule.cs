/*
 * Shows and hides a panel through the CanvasGroup on it: entering and leaving both pass through
 * ActivatePanel to SetVisible. Once entered, _enter makes further entries do nothing until the
 * module is left.
 */
using Engine.UI;
using Pattern;

namespace Game;

/// <summary>A module on its own panel, which stays active while it is hidden.</summary>
public partial class MonoUIModule : UIComponent, IBaseUIModule
{
    public SceneObject? panel;

    private CanvasGroup? _canvasGroup;
    private bool _enter;

    public virtual void OnEnterModule()
    {
        if (_enter) return;
        ActivatePanel(true);
        _enter = true;
        // The canvas group alone does not wake a panel that is inactive, so it is switched on as
        // well.
        panel.Show(true);
    }

    public virtual void OnExitModule()
    {
        OnDispose();
        ActivatePanel(false);
        _enter = false;
    }

    public virtual void OnRefreshModule() { }

    public virtual void OnDestroyModule() => panel = null;

    public virtual void OnDispose() { }

    public void ActivatePanel(bool isActive)
    {
        // Without a panel of its own the module works on the object it sits on.
        if (panel == null) panel = Owner;
        if (isActive) OnShowModule();
        else OnHideModule();
    }

    public void OnShowModule() => SetVisible(true);

    public void OnHideModule() => SetVisible(false);

    private void SetVisible(bool visible)
    {
        if (_canvasGroup == null) _canvasGroup = ComponentFactory.GetComponent<CanvasGroup>(panel, IfNotExist.AddNew);
        if (_canvasGroup) _canvasGroup.SetVisible(visible);
    }
}
