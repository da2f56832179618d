using Engine.UI;

namespace Game;

/// <summary>A part of the page over a world, which registers it by its name and drives it.</summary>
public abstract partial class UIHUD : Component
{
    public eHUDName eName;

    [Authored] protected Canvas? _canvas;
    [Authored] protected CanvasGroup? _canvasGroup;

    /// <summary>Only active parts are driven each frame.</summary>
    public bool IsActive { get; protected set; }

    protected override void OnStarted()
    {
        if (_canvas == null) _canvas = GetComponentInChildren<Canvas>();
        if (_canvasGroup == null) _canvasGroup = GetComponentInChildren<CanvasGroup>();
    }

    public virtual void InitializeHUD() => SetActive(true);

    public virtual void FinalizeHUD()
    {
        StopAllRoutines();
        SetActive(false);
    }

    /// <summary>Shows anew what the part stands for.</summary>
    public virtual void UpdateHUD() { }

    public virtual void OnUpdate(float deltaTime) { }

    public virtual void OnLateUpdate(float deltaTime) { }

    public virtual void OnRemoveSelf() => StopAllRoutines();

    /// <summary>Makes the part invisible and lets it run on.</summary>
    public virtual void ForceHide() => SetVisible(false);

    public virtual void RestoreFromForceHidden() => SetVisible(true);

    public void SetActive(bool isActive)
    {
        Owner.SetActive(isActive);
        IsActive = isActive;
    }

    private void SetVisible(bool visible)
    {
        if (_canvas) _canvas.Enabled = visible;
        else if (_canvasGroup) (_canvasGroup.Alpha, _canvasGroup.BlocksHits) = (visible ? 1 : 0, visible);
    }
}
