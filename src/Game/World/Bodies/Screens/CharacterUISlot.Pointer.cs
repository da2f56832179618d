using System.Numerics;
using Engine.UI;

namespace Game;

public sealed partial class CharacterUISlot : IPointerClick, IBeginDrag, IDrag, IEndDrag, IScroll
{
    private const float DegreesPerUnit = -0.5f;
    private const float FarthestDepth = 6;
    private const float NearestDepth = 0.5f;

    /// <summary>What a notch of the wheel means beside two fingers across the whole screen.</summary>
    private const float WheelShare = 0.001f;

    /// <summary>Dragging turns the body.</summary>
    public bool UseRolling;

    /// <summary>Dragging moves the camera up and down, and two fingers or the wheel bring it nearer.</summary>
    public bool UsePitchZooming;

    /// <summary>Dragging sideways turns the body; otherwise dragging up and down does.</summary>
    public bool Is_axis_X = true;

    /// <summary>The degrees of a drag across the whole screen.</summary>
    public float RollingTime = 250;

    /// <summary>How near the camera may come.</summary>
    public float ZoomingCameraDistance = 1;
    public float FocusingSpeed = 3;

    private bool _isdragging;
    private Vector2 _prevMousePosition;

    /// <summary>Where the camera was moved from: a pixel and its depth.</summary>
    private Vector3 _prevtouchPos;
    private float _zoomdistance;

    /// <summary>True when the pointer has just used a button that lies over the body.</summary>
    public static bool WasJustClickedButton() =>
        Host.Current.Pointer is { IsOverUI: true, Selected: { } selected } && selected.GetComponent<Button>() is not null;

    public void DisableCanvas()
    {
        if (canvas) canvas.Enabled = false;
    }

    /// <summary>For screens whose own control feels the drag.</summary>
    public void OnDrag(Vector2 distance)
    {
        if (CharacterUISlotData) Turn(distance.X * DegreesPerUnit);
        if (!UsePitchZooming) return;
        _prevtouchPos = default;
        LookUpAndDown(distance);
    }

    /// <inheritdoc cref="OnDrag(Vector2)"/>
    public void OnZoom(float share)
    {
        if (UsePitchZooming) Zoom(share);
    }

    /// <summary>For screens that show the camera's picture.</summary>
    /// <param name="place">Its part of the picture, from the bottom left.</param>
    public void OnTap(Vector2 place)
    {
        if (CharacterTouchReaction && _Camera) CharacterTouchReaction.Touch(_Camera.ScreenToRay(place * new Vector2(_Camera.PixelWidth, _Camera.PixelHeight)));
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!_isdragging && CharacterTouchReaction && _Camera) CharacterTouchReaction.OnPointerClick(_Camera, pointer);
    }

    void IBeginDrag.OnBeginDrag(PointerEvent pointer)
    {
        _isdragging = true;
        _prevMousePosition = pointer.PressPosition;
        _prevtouchPos = new Vector3(pointer.Position, 0);
        DisableCanvas();
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        if (Input.TouchCount < 2) DragWithOne(pointer.Position);
        else if (UsePitchZooming) Pinch(Input.GetTouch(0), Input.GetTouch(1));
    }

    void IEndDrag.OnEndDrag(PointerEvent pointer) => _isdragging = false;

    void IScroll.OnScroll(PointerEvent pointer)
    {
        if (UsePitchZooming) Zoom(pointer.Scroll.Y * WheelShare);
    }

    private void DragWithOne(Vector2 position)
    {
        var share = (position - _prevMousePosition) / new Vector2(Screen.Width, Screen.Height);
        if (UseRolling && CharacterUISlotData) Turn(-RollingTime * (Is_axis_X ? share.X : share.Y));
        if (UsePitchZooming) LookUpAndDown(position);
        _prevMousePosition = position;
    }

    private void Turn(float degrees)
    {
        var slot = CharacterUISlotData!.Transform;
        slot.LocalRotation = Quaternion.Normalize(slot.LocalRotation * Rotation.AroundAxis(Vector3.UnitY, degrees));
    }

    /// <summary>Moves the camera against the pointer, between the body's feet and its head.</summary>
    private void LookUpAndDown(Vector2 position)
    {
        if (_Camera == null || Body is not { } body || body == null) return;
        var depth = MathF.Max(FarthestDepth - _zoomdistance, NearestDepth);
        var way = _Camera.ScreenToWorld(new Vector3(position, depth)).Y - _Camera.ScreenToWorld(_prevtouchPos with { Z = depth }).Y;
        var feet = body.Transform.Position.Y;
        // Where there is no head, the camera was high enough at first.
        var top = GetPivotHead() is { } head ? head.Position.Y : MathF.Max(feet, Transform.Position.Y + _initializeCameraPosition.Y);
        var place = _Camera.Transform.Position;
        _Camera.Transform.Position = place with { Y = MathF.Max(feet, MathF.Min(place.Y - way, top)) };
        _prevtouchPos = new Vector3(position, depth);
    }

    /// <summary>The camera stands as at first, and with it the place before it.</summary>
    private void SeeWhole()
    {
        if (!UsePitchZooming || _Camera == null || _Camera.Transform.LocalPosition == _initializeCameraPosition) return;
        (_Camera.Transform.LocalPosition, _zoomdistance) = (_initializeCameraPosition, _initializeCameraPosition.Z);
        Canvas.UpdateAll();
    }

    private void Pinch(Touch first, Touch second)
    {
        var screen = new Vector2(Screen.Width, Screen.Height);
        var apart = (first.Position - second.Position) / screen;
        var before = apart - (first.Delta - second.Delta) / screen;
        Zoom(apart.Length() - before.Length());
    }

    private void Zoom(float share)
    {
        _zoomdistance = Math.Clamp(_zoomdistance + share * FocusingSpeed, 0, ZoomingCameraDistance);
        _Camera.Transform.Position = _Camera.Transform.Position with { Z = _zoomdistance };
    }
}
