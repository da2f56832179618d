using Engine.UI;

namespace Game;

/// <summary>Tells when something beside an area is touched, so that a panel can close itself.</summary>
public sealed partial class RectOutsideTouchDownEvent : UIComponent
{
    public Rect? rectBound;

    private readonly List<Rect> boundList = [];

    /// <summary>What was under the touch that opened the panel; that touch must not close it.</summary>
    private SceneObject? wakeupObject;

    /// <summary>A touch that went down in this frame can't have been meant to close the panel.</summary>
    private long _openedInFrame;

    public Callbacks onFinished { get; } = new();

    private Camera? uiCamera => NearestCanvas is { } canvas ? canvas.Camera : null;

    /// <summary>Lets another area count as inside, such as a tooltip that the panel opened.</summary>
    public void AddBound(Rect addBound) => boundList.Add(addBound);

    public void ClearBounds() => boundList.Clear();

    public bool IsRectOutsideTouchDown()
    {
        if (!CheckBound(rectBound)) return false;
        foreach (var bound in boundList)
            if (!CheckBound(bound)) return false;
        return true;
    }

    /// <summary>True when the touch missed the area; one that is hidden protects nothing.</summary>
    public bool CheckBound(Rect? bound) => bound == null || !bound.Owner.Active || TouchUtil.IsRectOutsideTouchDown(bound, uiCamera);

    /// <summary>A key may have opened it while the mouse button was held elsewhere: later touches there count like all others.</summary>
    protected override void OnEnabled()
    {
        _openedInFrame = Clock.FrameNumber;
        wakeupObject = Host.Current.Pointer.IsDelivering ? TouchUtil.currentFocusObject : null;
    }

    protected override void OnFrame()
    {
        if (!TouchUtil.IsTouchDown || Clock.FrameNumber == _openedInFrame || !IsRectOutsideTouchDown()) return;
        if (wakeupObject && TouchUtil.currentFocusObject == wakeupObject) return;
        onFinished.Invoke();
    }
}
