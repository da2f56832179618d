namespace Game;

/// <summary>A module that switches its panel on and off.</summary>
[Authored]
public partial class SimpleUIModule : IBaseUIModule
{
    public SceneObject? panel;

    private bool _enter;

    public virtual void OnEnterModule()
    {
        if (_enter) return;
        ConnectEventsListener();
        ActivatePanel(true);
        _enter = true;
    }

    public virtual void OnExitModule()
    {
        DisconnectEventsListener();
        OnDispose();
        ActivatePanel(false);
        _enter = false;
    }

    public virtual void OnRefreshModule() { }

    /// <summary>Lets go of everything; whoever shows the module hides it first.</summary>
    public virtual void OnDestroyModule() => panel = null;

    /// <summary>Releases what the module holds while it shows.</summary>
    public virtual void OnDispose() { }

    public virtual void ConnectEventsListener() { }

    public virtual void DisconnectEventsListener() { }

    public void ActivatePanel(bool isActive) => panel.Show(isActive);
}
