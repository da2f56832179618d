using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>
/// The stick on the screen with which a finger or the mouse leads the character. Everything is told in units of its canvas, from the
/// bottom left.
/// </summary>
public partial class TouchStickWidget : UIHUD
{
    [Authored] private Image touchStickBase = null!;
    [Authored] private Image touchStick = null!;

    /// <summary>Points where the stick does, while it is held.</summary>
    [Authored] private SceneObject rotateImageObj = null!;

    /// <summary>Where the stick can be grasped.</summary>
    [Authored] private PointerTrigger _EventTrigger = null!;

    // Switches by which the player, and a developer, choose how the stick works.
    [Waiting("The options choose it.")]
    [Authored] private Toggle? fixedBaseToggle;
    [Waiting("A desktop is not tilted.")]
    [Authored] private Toggle? accelerationToggle;
    [Authored] private Toggle[] DebuggingToggleList = [];

    /// <summary>How far the knob can be drawn, in heights of the base.</summary>
    public float MaxDragRad = 0.5f;

    [Authored] private bool _isUsingFixedBase;

    private Rect? canvasRect;
    private Vector2 _stickInitialPosition;

    /// <summary>The middle of the stick now.</summary>
    private Vector2 _stickPivotPosition;
    private Vector2 _stickOffset;
    private float _touchStikcBaseHeightSize;

    /// <summary>The middle of the stick since a finger lies on it.</summary>
    private Vector2? _grasped;

    public Action? OnPressedTouchStickEvent;
    public Action? OnReleasedTouchStickEvent;

    public bool IsPressingTouchStick { get; private set; }

    /// <summary>How far the stick is from its middle.</summary>
    public Vector2 StickOffset => _stickOffset + _stickTouchInertiaOffset;

    /// <summary>Its change in the last frame.</summary>
    public Vector2 StickOffsetDelta { get; private set; }

    /// <summary>The base stays where it is; otherwise it comes under the finger.</summary>
    public bool IsUsingFixedBase
    {
        get => _isUsingFixedBase;
        set => OnChangeIsUsingFixedBase(value);
    }

    public void OnChangeIsUsingFixedBase(bool enable)
    {
        if (_isUsingFixedBase == enable) return;
        _isUsingFixedBase = enable;
        if (enable) _stickPivotPosition = _stickInitialPosition;
    }

    public void OnPressedTouchStick()
    {
        rotateImageObj.Show(true);
        IsPressingTouchStick = true;
        _stickOffset = Vector2.Zero;
        if (!_isUsingAcceleration && canvasRect)
        {
            StickTouchPositionRaw = NearestFinger(_stickInitialPosition).Position;
            StickTouchPosition = ToCanvas(StickTouchPositionRaw);
            _stickPivotPosition = _isUsingFixedBase ? _stickInitialPosition : StickTouchPosition;
            Place(touchStickBase, _stickPivotPosition);
        }
        OnPressedTouchStickEvent?.Invoke();
    }

    public void OnReleasedTouchStick()
    {
        rotateImageObj.Show(false);
        IsPressingTouchStick = false;
        _stickOffset = Vector2.Zero;
        Rest();
        OnReleasedTouchStickEvent?.Invoke();
    }

    /// <summary>Goes on from where it was when something let go of it, if the finger still lies on it.</summary>
    public void TakeUp()
    {
        if (_grasped is not { } middle || IsPressingTouchStick) return;
        OnPressedTouchStick();
        _stickPivotPosition = middle;
        Place(touchStickBase, middle);
    }

    private void Grasp()
    {
        OnPressedTouchStick();
        _grasped = _stickPivotPosition;
    }

    private void LetGo()
    {
        _grasped = null;
        OnReleasedTouchStick();
    }

    /// <summary>Moves the middle towards the knob by a part of the way, or takes the present tilt as rest.</summary>
    public void ResetStickBasePositionToStick(float resetRatio)
    {
        if (_isUsingAcceleration)
        {
            AccelerationBase = -TiltNow;
            return;
        }
        if (touchStick == null || canvasRect == null) return;
        _stickPivotPosition = Vector2.Lerp(_stickPivotPosition, PlaceOf(touchStick), Math.Clamp(resetRatio, 0, 1));
        Place(touchStickBase, _stickPivotPosition);
    }

    protected override void OnStarted()
    {
        _canvas = GetComponentInParent<Canvas>();
        canvasRect = _canvas.Live()?.Rect;
        if (_EventTrigger)
        {
            _EventTrigger.Add(PointerKind.Down, _ => Grasp());
            _EventTrigger.Add(PointerKind.Up, _ => LetGo());
        }
        if (DebuggingToggleList is [var fixedBase, ..]) fixedBase.OnValueChanged.Add(OnChangeIsUsingFixedBase);
        if (DebuggingToggleList is [_, var tilts, ..]) tilts.OnValueChanged.Add(OnChangeIsUsingAcceleration);
        if (touchStickBase && canvasRect)
        {
            _stickInitialPosition = _stickPivotPosition = PlaceOf(touchStickBase);
            _touchStikcBaseHeightSize = touchStickBase.Rect.Height;
            AccelerationBase = -TiltNow;
        }
        if (fixedBaseToggle) IsUsingFixedBase = fixedBaseToggle.IsOn;
        if (accelerationToggle) IsUsingAcceleration = accelerationToggle.IsOn;
    }

    protected override void OnFrame()
    {
        if (canvasRect == null) return;
        var before = StickOffset;
        if (_isUsingAcceleration) FollowTilt();
        else FollowTouch();
        StickOffsetDelta = StickOffset - before;
    }

    /// <summary>The finger may leave it now, and nobody hears of that.</summary>
    protected override void OnDisabled() => _grasped = null;

    /// <summary>Brings base and knob back to where the template has them.</summary>
    private void Rest()
    {
        _stickPivotPosition = _stickInitialPosition;
        if (canvasRect == null) return;
        Place(touchStickBase, _stickPivotPosition);
        Place(touchStick, _stickPivotPosition);
    }

    private Vector2 ToCanvas(Vector2 pixels) => pixels * canvasRect!.Size / new Vector2(Screen.Width, Screen.Height);

    private Vector2 PlaceOf(Image image)
    {
        var place = canvasRect!.ToLocal(image.Transform.Position);
        return new Vector2(place.X, place.Y) - canvasRect.Min;
    }

    private void Place(Image? image, Vector2 place)
    {
        if (image) image.Transform.Position = canvasRect!.ToWorld(new Vector3(place + canvasRect.Min, 0));
    }
}
