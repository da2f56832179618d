using Engine.UI;

namespace Game;

/// <summary>Covers the world behind all controls: whoever drags there turns the camera. The right mouse button does so too.</summary>
public partial class CameraTouchControl : Component, IPointerDown, IPointerEnter, IPointerExit
{
    public CameraTouch cameraTouch { get; } = new();

    /// <summary>True while the mouse points at the world and at no control over it.</summary>
    public bool IsHovered { get; private set; }

    public void OnPointerDown(PointerEvent data) => cameraTouch.OnPointerDown(data);

    public void OnPointerEnter(PointerEvent data) => IsHovered = true;

    public void OnPointerExit(PointerEvent data) => IsHovered = false;

    protected override void OnStarted() => cameraTouch.Start(this);

    /// <summary>The pointer may have come here meanwhile.</summary>
    protected override void OnEnabled() => IsHovered = ReferenceEquals(Host.Current.Pointer.Hovered, Owner);

    /// <summary>Nobody tells any more when the finger moves or goes: the camera would turn on by itself.</summary>
    protected override void OnDisabled()
    {
        IsHovered = false;
        cameraTouch.Init();
    }

    protected override void OnFrame()
    {
        if (IsHovered && !cameraTouch.OnTouch && Input.WentDown(MouseButton.Right)) cameraTouch.OnPointerDown(Input.MousePosition);
        cameraTouch.Update();
    }
}
