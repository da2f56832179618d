/*
 * Turns a pointer's press or drag into a number between two bounds and places a handle and a fill
 * to match it. Follow makes the pointer's position a share of the way, the Share setter makes that
 * a value, and Set clamps, rounds and stores it before Show moves the parts. A changed bound or a
 * switch to whole numbers sends the current value through Set again, so it can change the value
 * and notify listeners too.
 */
using System.Numerics;

namespace Engine.UI;

/// <summary>Picks a number by dragging a handle along its rectangle.</summary>
public partial class Slider : Selectable, IBeforeDrag, IDrag
{
    private float _min;
    private float _max = 1;
    private float _value;
    private bool _whole;
    private Rect? _fill;
    private Rect? _handle;
    private SliderDirection _direction;
    /// <summary>
    /// How far from the handle's centre it was grabbed, along the axis; subtracted while dragging
    /// so that the handle does not jump under the pointer.
    /// </summary>
    private float _grabbedAt;

    public float Min
    {
        get => _min;
        set
        {
            _min = value;
            Set(_value, notify: true);
        }
    }

    public float Max
    {
        get => _max;
        set
        {
            _max = value;
            Set(_value, notify: true);
        }
    }

    public bool Whole
    {
        get => _whole;
        set
        {
            _whole = value;
            Set(_value, notify: true);
        }
    }

    public float Value
    {
        get => _value;
        set => Set(value, notify: true);
    }

    /// <summary>The value as a share of the way from the least to the most.</summary>
    public float Share
    {
        // Equal bounds would divide by zero, so they count as the beginning.
        get => _max == _min ? 0 : Math.Clamp((_value - _min) / (_max - _min), 0, 1);
        set => Value = _min + (_max - _min) * Math.Clamp(value, 0, 1);
    }

    /// <summary>Reaches from the beginning to the value; an image with a fill is filled instead of stretched.</summary>
    public Rect? Fill
    {
        get => _fill.Live();
        set
        {
            _fill = value;
            Show();
        }
    }

    /// <summary>Stands at the value. Its parent is the way it moves along.</summary>
    public Rect? Handle
    {
        get => _handle.Live();
        set
        {
            _handle = value;
            Show();
        }
    }

    public SliderDirection Direction
    {
        get => _direction;
        set
        {
            _direction = value;
            Show();
        }
    }

    public Callbacks<float> OnValueChanged { get; } = new();

    /// <summary>
    /// Relies on the order of SliderDirection: Right and Left come before Up and Down.
    /// </summary>
    private int Axis => _direction <= SliderDirection.Left ? 0 : 1;

    private bool Backwards => _direction is SliderDirection.Left or SliderDirection.Down;

    public void SetSilently(float value) => Set(value, notify: false);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!IsInteractable) return;
        _grabbedAt = 0;
        if (Handle is { } handle && handle.TryToLocal(pointer.Position, pointer.PressCamera, out var local) && handle.Contains(local))
            _grabbedAt = local[Axis] - handle.Center[Axis];
        else Follow(pointer);
    }

    public virtual void OnBeforeDrag(PointerEvent pointer) { }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (IsInteractable) Follow(pointer);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Show();
    }

    private void Follow(PointerEvent pointer)
    {
        var way = (Handle ?? Fill)?.Parent as Rect ?? Rect;
        if (way.Size[Axis] <= 0 || !way.TryToLocal(pointer.Position, pointer.PressCamera, out var local)) return;
        // On a way from -100 to 100, a pointer at 50 with no grab offset gives 150 / 200 = 0.75,
        // or 0.25 when backwards.
        var share = (local[Axis] - _grabbedAt - way.Min[Axis]) / way.Size[Axis];
        Share = Backwards ? 1 - share : share;
    }

    private void Set(float value, bool notify)
    {
        // Math.Clamp throws if the lower bound is above the upper, as when Min becomes 5 while Max
        // is still 1; the value is then 5.
        value = Math.Clamp(value, _min, Math.Max(_min, _max));
        if (_whole) value = MathF.Round(value);
        if (_value == value)
        {
            // The same value may belong elsewhere after a bound moved: at 1, raising Max from 1 to
            // 2 halves the share.
            Show();
            return;
        }
        _value = value;
        Show();
        if (notify) OnValueChanged.Invoke(value);
    }

    private void Show()
    {
        var share = Share;
        if (Fill is { } fill)
        {
            // A filled image takes the plain share in either direction; a stretched one running
            // Left at 0.3 spans 0.7 to 1.
            if (fill.Owner.GetComponent<Image>() is { Fill: not FillKind.None } image) image.FillAmount = share;
            else Stretch(fill, Backwards ? 1 - share : 0, Backwards ? 1 : share);
        }
        if (Handle is { } handle) Stretch(handle, Backwards ? 1 - share : share, Backwards ? 1 - share : share);
    }

    private void Stretch(Rect rect, float from, float to)
    {
        // Starts from the present anchors so that those across the axis stay as they are.
        var (min, max) = (rect.AnchorMin, rect.AnchorMax);
        (min[Axis], max[Axis]) = (from, to);
        rect.SetAnchors(min, max);
    }
}
