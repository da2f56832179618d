using System.Numerics;

namespace Engine.UI;

/// <summary>Shows which part of a content is seen and moves there by its handle. It hides while everything is seen.</summary>
public sealed partial class ScrollBar : Selectable, IBeforeDrag, IDrag
{
    private ScrollView? _view;
    private int _axis;
    private float _grabbedAt;
    private (float Share, float Visible) _shown = (-1, -1);

    /// <summary>Stands for the visible part; its parent is the way it moves along.</summary>
    public Rect? Handle { get; set; }

    /// <summary>Keeps the bar in sight when there is nothing to scroll.</summary>
    public bool Stays { get; set; }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (Handle == null || !Handle.TryToLocal(pointer.Position, pointer.PressCamera, out var local)) return;
        _grabbedAt = Handle.Contains(local) ? local[_axis] - Handle.Center[_axis] : 0;
        Move(pointer);
    }

    public void OnBeforeDrag(PointerEvent pointer) { }

    public void OnDrag(PointerEvent pointer) => Move(pointer);

    internal void Follow(ScrollView view, int axis)
    {
        (_view, _axis) = (view, axis);
        var (share, visible) = (axis == 0 ? view.HorizontalPosition : view.VerticalPosition, view.GetVisibleShare(axis));
        if (_shown == (share, visible)) return;
        _shown = (share, visible);
        Owner.SetActive(Stays || visible < 0.999f);
        if (Handle == null) return;
        // Beyond the ends the handle is pressed together.
        var size = MathF.Max(0.08f, visible - MathF.Max(0, MathF.Max(-share, share - 1)));
        var from = Math.Clamp(share, 0, 1) * (1 - size);
        var (min, max) = (Handle.AnchorMin, Handle.AnchorMax);
        (min[axis], max[axis]) = (from, from + size);
        Handle.SetAnchors(min, max);
    }

    private void Move(PointerEvent pointer)
    {
        if (!IsInteractable || _view == null || !Handle || Handle.Parent is not Rect way) return;
        if (!way.TryToLocal(pointer.Position, pointer.PressCamera, out var local)) return;
        var room = way.Size[_axis] - Handle.Size[_axis];
        if (room <= 0) return;
        var share = Math.Clamp((local[_axis] - _grabbedAt - way.Min[_axis] - Handle.Size[_axis] / 2) / room, 0, 1);
        _view.StopMoving();
        if (_axis == 0) _view.HorizontalPosition = share;
        else _view.VerticalPosition = share;
    }
}
