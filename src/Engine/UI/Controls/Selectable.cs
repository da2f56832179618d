using Maths;

namespace Engine.UI;

/// <summary>Base of all controls: whether it can be used, and how it shows that it is hovered, pressed or locked.</summary>
public abstract partial class Selectable : UIComponent, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, ISelect, IDeselect
{
    private const float LockedAlpha = 0.4f;

    private bool _interactable = true;
    private ControlState _state = (ControlState)(-1);

    /// <summary>The own flag; see <see cref="IsInteractable"/>.</summary>
    public bool Interactable
    {
        get => _interactable;
        set
        {
            if (_interactable == value) return;
            _interactable = value;
            ShowState(false);
        }
    }

    /// <summary>The graphic that shows the states; without one nothing is tinted.</summary>
    public Graphic? TargetGraphic { get; set; }

    /// <summary>More graphics that take the same tints, such as the text of a button.</summary>
    public List<Graphic> AlsoTinted { get; set; } = [];

    /// <summary>Fades with all it holds while the control is locked, for controls of many parts.</summary>
    public CanvasGroup? Faded { get; set; }

    public ControlColors Colors { get; set; } = new();

    public ControlSprites? Sprites { get; set; }

    /// <summary>True when the control and all groups above it let it be used.</summary>
    public bool IsInteractable => _interactable && CanvasGroup.Allows(Transform);

    public bool IsPointerInside { get; private set; }

    /// <summary>True while the pointer that went down on the control is held.</summary>
    public bool IsHeld { get; private set; }

    public bool IsSelected => ReferenceEquals(Host.Current.Pointer.Selected, Owner);

    /// <summary>The state that the control is in now.</summary>
    public ControlState State =>
        !IsInteractable ? ControlState.Disabled
        : IsHeld && IsPointerInside ? ControlState.Pressed
        : IsPointerInside ? ControlState.Highlighted
        : IsSelected ? ControlState.Selected
        : ControlState.Normal;

    /// <summary>Makes this the selected object.</summary>
    public void Select() => Host.Current.Pointer.Selected = Owner;

    public void SetNormalColor(Color color)
    {
        Colors.Normal = color;
        ShowState(true);
    }

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        IsPointerInside = true;
        ShowState(false);
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        IsPointerInside = false;
        ShowState(false);
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        IsHeld = true;
        ShowState(false);
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        IsHeld = false;
        ShowState(false);
    }

    public virtual void OnSelect() => ShowState(false);

    public virtual void OnDeselect() => ShowState(false);

    /// <summary>Shows a state; <paramref name="instant"/> leaves out every transition.</summary>
    protected virtual void OnStateChanged(ControlState state, bool instant)
    {
        foreach (var graphic in AlsoTinted)
            if (graphic) graphic.CrossFade(Colors.For(state), instant ? 0 : Colors.FadeTime);
        if (TargetGraphic == null) return;
        TargetGraphic.CrossFade(Colors.For(state), instant ? 0 : Colors.FadeTime);
        if (Sprites is not null && TargetGraphic is Image image) image.OverrideSprite = Sprites.For(state);
    }

    protected override void OnCreated()
    {
        if (TargetGraphic == null) TargetGraphic = GetComponent<Graphic>();
    }

    protected override void OnEnabled()
    {
        _state = State;
        Fade();
        OnStateChanged(_state, true);
    }

    protected override void OnDisabled()
    {
        IsHeld = IsPointerInside = false;
        if (IsSelected) Host.Current.Pointer.Selected = null;
    }

    /// <summary>A group above locked or unlocked its controls.</summary>
    internal void FollowInteractable() => ShowState(false);

    private void ShowState(bool instant)
    {
        if (!ActiveAndEnabled || (_state == State && !instant)) return;
        _state = State;
        Fade();
        OnStateChanged(_state, instant);
    }

    private void Fade()
    {
        if (Faded.Live() is { } group) group.Alpha = _state == ControlState.Disabled ? LockedAlpha : 1;
    }
}
