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

    /// <summary>No touch on the world opens anything: a key did, while the player turned the view. The world fills the screen, and every touch beside the panel would count as that one.</summary>
    protected override void OnEnabled()
    {
        _openedInFrame = Clock.FrameNumber;
        wakeupObject = Input.TouchCount > 0 ? TouchUtil.currentFocusObject : null;
        if (wakeupObject && wakeupObject.GetComponent<CameraTouchControl>()) wakeupObject = null;
    }

    protected override void OnFrame()
    {
        if (!TouchUtil.IsTouchDown || Clock.FrameNumber == _openedInFrame || !IsRectOutsideTouchDown()) return;
        if (wakeupObject && TouchUtil.currentFocusObject == wakeupObject) return;
        onFinished.Invoke();
    }
}
