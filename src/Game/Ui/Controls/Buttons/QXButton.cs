using System.Numerics;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>The button of almost every screen: it shrinks while it is held, and shows its state in any number of visuals.</summary>
public partial class QXButton : Button
{
    [Authored] private List<TransitionInfo> _transitionInfos = [];

    /// <summary>Multiplies the button's own scale while it is pressed.</summary>
    [Authored] private float _pressedScale = 0.9f;
    [Authored] private float _pressedScaleDuration = 0.1f;

    /// <summary>Appears on the button each time it is pressed.</summary>
    [Waiting("Buttons give way instead.")]
    [Authored] private FxRoot? _pressedEffect;
    private Vector3 _localScale = Vector3.One;
    private ControlState _shown = (ControlState)(-1);

    /// <summary>The pointer went down on the button and has neither left it nor been released.</summary>
    public bool IsPointerPressed { get; private set; }

    public bool IsPointerIn { get; private set; }

    private ControlState Touched =>
        !IsPointerIn ? ControlState.Normal : IsPointerPressed ? ControlState.Pressed : ControlState.Highlighted;

    public override void OnPointerDown(PointerEvent pointer)
    {
        if (Interactable) Touch(pressed: true, inside: true);
    }

    public override void OnPointerEnter(PointerEvent pointer)
    {
        if (Interactable) Touch(pressed: false, inside: true);
    }

    public override void OnPointerExit(PointerEvent pointer) => Touch(pressed: false, inside: false);

    /// <summary>A pointer that came back while it was held finds a button at rest.</summary>
    public override void OnPointerUp(PointerEvent pointer)
    {
        var state = IsPointerPressed && IsPointerIn ? ControlState.Highlighted : ControlState.Normal;
        IsPointerPressed = false;
        if (Interactable) Show(state, instant: false);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.MayClick) base.OnPointerClick(pointer);
    }

    protected override void OnStateChanged(ControlState state, bool instant) =>
        Show(state == ControlState.Disabled ? state : Touched, instant);

    protected override void OnCreated()
    {
        _localScale = Transform.LocalScale;
        base.OnCreated();
        // The visuals of the list show the state, not the tint that every control has.
        TargetGraphic = null;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        IsPointerPressed = IsPointerIn = false;
        ScaleAtOnce(_localScale);
    }

    /// <summary>A button that was locked while it was held must not seem pressed when it is unlocked.</summary>
    private void Touch(bool pressed, bool inside)
    {
        (IsPointerPressed, IsPointerIn) = (pressed, inside);
        if (Interactable) Show(Touched, instant: false);
    }

    private void Show(ControlState state, bool instant)
    {
        if (_shown == state && !instant) return;
        _shown = state;
        var scale = state == ControlState.Pressed ? _localScale * _pressedScale : _localScale;
        if (instant) ScaleAtOnce(scale);
        else TweenScale.Begin(Owner, _pressedScaleDuration, scale);
        if (state == ControlState.Pressed && _pressedEffect) ShowEffect(_pressedEffect.Owner);
        foreach (var info in _transitionInfos) info.Show(state, instant);
    }

    private void ScaleAtOnce(Vector3 scale)
    {
        if (GetComponent<TweenScale>() is { } running) running.Enabled = false;
        Transform.LocalScale = scale;
    }

    private void ShowEffect(SceneObject template)
    {
        var effect = Global.RecycleManager is { } pools ? pools.GetInstance(template, Transform, activate: true)?.Owner : template.Copy(Transform);
        if (effect == null) return;
        effect.SetActive(false);
        if (effect.Transform is Rect rect)
        {
            rect.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
            rect.AnchoredPosition = Vector2.Zero;
        }
        effect.SetActive(true);
    }
}
