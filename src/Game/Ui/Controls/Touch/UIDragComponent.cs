using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Turns and zooms what a view shows: tells how far the pointer is dragged, how far two fingers or the wheel zoom, and what is tapped.</summary>
public sealed partial class UIDragComponent : UIComponent, IPointerDown, IPointerUp, IPointerClick, IBeginDrag, IDrag, IEndDrag, IScroll
{
    /// <summary>Two fingers zoom when the angle between their ways is wider, in degrees.</summary>
    private const float OppositeWays = 120;

    [Authored] private float _zoomDistance = 500;
    private readonly List<DragInfo> _dragInfos = [];
    private bool _isLastDrag;
    private int _pointerDownCount;

    public Action? onBeginDrag { get; set; }

    public Action? onEndDrag { get; set; }

    public Action<Vector2>? onDraged { get; set; }

    /// <summary>Positive when it comes nearer.</summary>
    public Action<float>? onZoomDrag { get; set; }

    /// <summary>Hears the wheel in the place of <see cref="onZoomDrag"/>.</summary>
    public Action<float>? onWheel { get; set; }

    public Action<PointerEvent>? onTapped { get; set; }

    /// <summary>The pixels that two fingers move for a zoom of 1.</summary>
    public float ZoomDistance => _zoomDistance;

    public void OnPointerDown(PointerEvent pointer) => _pointerDownCount++;

    public void OnPointerUp(PointerEvent pointer) => _pointerDownCount--;

    public void OnPointerClick(PointerEvent pointer) => onTapped?.Invoke(pointer);

    public void OnBeginDrag(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer) =>
        _dragInfos.Add(new DragInfo(pointer.Position - pointer.Delta, pointer.Position, pointer.Delta));

    public void OnEndDrag(PointerEvent pointer) { }

    /// <summary>The wheel stands for the second finger that a mouse lacks.</summary>
    public void OnScroll(PointerEvent pointer) => (onWheel ?? onZoomDrag)?.Invoke(pointer.Scroll.Y / _zoomDistance);

    /// <summary>The zoom of two fingers that move against each other; 0 for any other movement.</summary>
    public static float ZoomOf(in DragInfo a, in DragInfo b, float zoomDistance)
    {
        var lengths = a._delta.Length() * b._delta.Length();
        if (lengths < 1e-15f) return 0;
        var angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(a._delta, b._delta) / lengths, -1, 1)));
        if (angle <= OppositeWays) return 0;
        var step = (a._delta.Length() + b._delta.Length()) * 0.5f / zoomDistance;
        var isPinch = Vector2.DistanceSquared(a._startPos, b._startPos) > Vector2.DistanceSquared(a._endPos, b._endPos);
        return isPinch ? -step : step;
    }

    protected override void OnLateFrame()
    {
        var drags = _dragInfos.Count > 0;
        if (drags && !_isLastDrag) onBeginDrag?.Invoke();
        if (!drags && _isLastDrag) onEndDrag?.Invoke();
        if (_dragInfos.Count == 1 && _pointerDownCount == 1) onDraged?.Invoke(_dragInfos[0]._delta);
        if (_dragInfos.Count == 2 && _pointerDownCount == 2 && ZoomOf(_dragInfos[0], _dragInfos[1], _zoomDistance) is not 0 and var zoom)
            onZoomDrag?.Invoke(zoom);
        _isLastDrag = drags;
        _dragInfos.Clear();
    }

    protected override void OnDisabled()
    {
        _pointerDownCount = 0;
        _dragInfos.Clear();
    }

    /// <summary>One movement of a pointer, in pixels.</summary>
    public readonly record struct DragInfo(Vector2 _startPos, Vector2 _endPos, Vector2 _delta);
}
