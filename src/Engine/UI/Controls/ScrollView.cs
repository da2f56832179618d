using System.Numerics;

namespace Engine.UI;

/// <summary>
/// Moves its content inside its viewport by dragging, by the wheel or by bars. What is dragged glides on and swings back from the ends.
/// </summary>
public partial class ScrollView : UIComponent, IBeforeDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    private const float SwingBackSeconds = 0.09f;
    private const float LeastSpeed = 5;

    private Rect? _viewport;
    private Vector2 _startPointer;
    private Vector2 _startPosition;
    private Vector2 _lastPosition;
    private bool _dragging;

    public Rect Content { get; set; } = null!;

    /// <summary>What shows the content; the own rectangle without one.</summary>
    public Rect Viewport
    {
        get => _viewport.Live() ?? Rect;
        set => _viewport = value;
    }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    public ScrollMovement Movement { get; set; }

    /// <summary>The share of the speed that is left after a second of gliding.</summary>
    public float Glide { get; set; } = 0.135f;

    /// <summary>Multiplies what the wheel scrolls.</summary>
    public float WheelFactor { get; set; } = 1;

    public ScrollBar? HorizontalBar { get; set; }

    public ScrollBar? VerticalBar { get; set; }

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity { get; set; }

    public bool IsDragging => _dragging;

    /// <summary>Set by lists without ends: nothing swings back.</summary>
    internal bool Endless { get; set; }

    /// <summary>Hears the new <see cref="NormalizedPosition"/> whenever the content moved.</summary>
    public Callbacks<Vector2> OnMoved { get; } = new();

    /// <summary>What shows, as shares of the way: 0 is left and bottom, 1 right and top.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(HorizontalPosition, VerticalPosition);
        set
        {
            HorizontalPosition = value.X;
            VerticalPosition = value.Y;
        }
    }

    public float HorizontalPosition
    {
        get => GetShare(0);
        set => SetShare(0, value);
    }

    public float VerticalPosition
    {
        get => GetShare(1);
        set => SetShare(1, value);
    }

    public void StopMoving() => Velocity = Vector2.Zero;

    public virtual void OnBeforeDrag(PointerEvent pointer) => StopMoving();

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (!ActiveAndEnabled || !Viewport.TryToLocal(pointer.Position, pointer.PressCamera, out _startPointer)) return;
        _startPosition = Content.AnchoredPosition;
        _dragging = true;
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!_dragging || !Viewport.TryToLocal(pointer.Position, pointer.PressCamera, out var local)) return;
        var target = _startPosition + local - _startPointer;
        var beyond = GetOverrun(target - Content.AnchoredPosition);
        if (Movement == ScrollMovement.Elastic) beyond -= GiveWay(beyond);
        MoveTo(target + beyond);
    }

    public virtual void OnEndDrag(PointerEvent pointer) => _dragging = false;

    /// <summary>Scrolls by the pointer's <see cref="PointerEvent.Scroll"/>: positive shows what lies above, or to the left.</summary>
    public virtual void OnScroll(PointerEvent pointer)
    {
        if (!ActiveAndEnabled) return;
        var way = -pointer.Scroll * WheelFactor;
        if (Horizontal && !Vertical && way.X == 0) way.X = -way.Y;
        var target = Content.AnchoredPosition + way;
        if (Movement == ScrollMovement.Clamped || !_dragging) target += GetOverrun(target - Content.AnchoredPosition);
        StopMoving();
        MoveTo(target);
    }

    /// <summary>Moves the content as little as is needed to show all of something in it.</summary>
    public void Reveal(Rect part)
    {
        Canvas.UpdateAll();
        var place = Viewport.ToLocal(part.Position);
        var (low, high) = (new Vector2(place.X, place.Y) + part.Min, new Vector2(place.X, place.Y) + part.Max);
        StopMoving();
        MoveTo(Content.AnchoredPosition + Vector2.Max(Viewport.Min - low, Vector2.Zero) + Vector2.Min(Viewport.Max - high, Vector2.Zero));
    }

    /// <summary>Moves the content at once, as far as the directions allow.</summary>
    protected virtual void MoveTo(Vector2 position)
    {
        var now = Content.AnchoredPosition;
        if (!Horizontal) position.X = now.X;
        if (!Vertical) position.Y = now.Y;
        if (position == now) return;
        Content.AnchoredPosition = position;
    }

    /// <summary>How far the content would have to move back after a step, so that no end shows inside the viewport.</summary>
    protected virtual Vector2 GetOverrun(Vector2 step)
    {
        var overrun = Vector2.Zero;
        if (Endless) return overrun;
        for (var axis = 0; axis < 2; axis++)
        {
            if (axis == 0 ? !Horizontal : !Vertical) continue;
            var (min, max) = GetContentBounds(axis);
            var (from, to) = (Viewport.Min[axis], Viewport.Max[axis]);
            (min, max) = (min + step[axis], max + step[axis]);
            // Content that fits keeps to the left and to the top.
            if (max - min <= to - from) overrun[axis] = axis == 0 ? from - min : to - max;
            else if (min > from) overrun[axis] = from - min;
            else if (max < to) overrun[axis] = to - max;
        }
        return overrun;
    }

    /// <summary>Moves the content without counting it as movement, as a list does when rows before the view turn out longer.</summary>
    internal void Shift(Vector2 way)
    {
        Content.AnchoredPosition += way;
        _startPosition += way;
        _lastPosition += way;
    }

    protected override void OnEnabled()
    {
        _lastPosition = Content == true ? Content.AnchoredPosition : default;
    }

    protected override void OnDisabled()
    {
        _dragging = false;
        StopMoving();
    }

    protected override void OnLateFrame()
    {
        if (Content == null) return;
        var seconds = Clock.UnscaledDelta;
        var overrun = GetOverrun(Vector2.Zero);
        if (!_dragging && (overrun != Vector2.Zero || Velocity != Vector2.Zero)) Coast(overrun, seconds);

        var position = Content.AnchoredPosition;
        if (_dragging && seconds > 0) Velocity = Vector2.Lerp(Velocity, (position - _lastPosition) / seconds, MathF.Min(1, seconds * 10));
        if (position != _lastPosition)
        {
            _lastPosition = position;
            OnMoved.Invoke(NormalizedPosition);
        }
        HorizontalBar.Live()?.Follow(this, 0);
        VerticalBar.Live()?.Follow(this, 1);
    }

    /// <summary>Glides on by the speed of the last drag; beyond an end it swings back instead.</summary>
    private void Coast(Vector2 overrun, float seconds)
    {
        var position = Content.AnchoredPosition;
        var velocity = Velocity;
        for (var axis = 0; axis < 2; axis++)
        {
            if (overrun[axis] != 0)
            {
                var back = Movement == ScrollMovement.Clamped || MathF.Abs(overrun[axis]) < 0.5f ? 1 : 1 - MathF.Exp(-seconds / SwingBackSeconds);
                position[axis] += overrun[axis] * back;
                velocity[axis] = 0;
                continue;
            }
            velocity[axis] *= MathF.Pow(Glide, seconds);
            if (MathF.Abs(velocity[axis]) < LeastSpeed) velocity[axis] = 0;
            position[axis] += velocity[axis] * seconds;
        }
        if (Movement == ScrollMovement.Clamped) position += GetOverrun(position - Content.AnchoredPosition);
        Velocity = velocity;
        MoveTo(position);
    }

    /// <summary>Pulling beyond an end moves the content less and less.</summary>
    private Vector2 GiveWay(Vector2 beyond)
    {
        for (var axis = 0; axis < 2; axis++)
        {
            var size = MathF.Max(1, Viewport.Size[axis]);
            beyond[axis] = MathF.Sign(beyond[axis]) * (1 - 1 / (MathF.Abs(beyond[axis]) * 0.55f / size + 1)) * size;
        }
        return beyond;
    }

    internal float GetVisibleShare(int axis)
    {
        var (min, max) = GetContentBounds(axis);
        return max - min <= 0 ? 1 : MathF.Min(1, Viewport.Size[axis] / (max - min));
    }

    private float GetShare(int axis)
    {
        var (min, max) = GetContentBounds(axis);
        var hidden = max - min - Viewport.Size[axis];
        if (hidden <= 0) return axis == 0 ? 0 : 1;
        return (Viewport.Min[axis] - min) / hidden;
    }

    private void SetShare(int axis, float share)
    {
        var (min, max) = GetContentBounds(axis);
        var hidden = max - min - Viewport.Size[axis];
        if (hidden <= 0) return;
        var position = Content.AnchoredPosition;
        position[axis] += Viewport.Min[axis] - share * hidden - min;
        Content.AnchoredPosition = position;
    }

    /// <summary>The ends of the content in the viewport's space.</summary>
    private (float Min, float Max) GetContentBounds(int axis)
    {
        var (origin, scale) = (Content.LocalPosition, Content.LocalScale);
        return axis == 0
            ? (origin.X + Content.Min.X * scale.X, origin.X + Content.Max.X * scale.X)
            : (origin.Y + Content.Min.Y * scale.Y, origin.Y + Content.Max.Y * scale.Y);
    }
}
