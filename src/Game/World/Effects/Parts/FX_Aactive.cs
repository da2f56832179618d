namespace Game;

/// <summary>Switches an object on some time after itself, and off with itself.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class FX_Aactive : Component
{
    /// <summary>Waits until somebody enables it.</summary>
    public bool awakeOnDisable;
    public float delayTime;
    public SceneObject? target;

    private void Show() => target.Show(true);

    protected override void OnCreated()
    {
        if (awakeOnDisable) Enabled = false;
    }

    protected override void OnEnabled() => CallLater(nameof(Show), delayTime);

    protected override void OnDisabled()
    {
        CancelCall(nameof(Show));
        target.Show(false);
    }
}
