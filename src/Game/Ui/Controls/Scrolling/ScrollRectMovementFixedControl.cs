/*
 * Sets the scroll view's movement anew in each late frame, so that it follows content that grows
 * or shrinks, and removes itself on creation if there is no scroll view or no content.
 */
using Engine.UI;

namespace Game;

/// <summary>Lets a scroll view give way at its ends only while there is something to scroll.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class ScrollRectMovementFixedControl : UIComponent
{
    private ScrollView? scrollRect;

    public ScrollMovement GetMovementType(bool isHorizontal, bool isVertical)
    {
        var (content, view) = (scrollRect!.Content.Size, scrollRect.Viewport.Size);
        // A view that scrolls both ways gives way whatever its sizes. With one way the content
        // must be longer: 500 in a view of 500 is clamped.
        var gives = (isHorizontal, isVertical) switch
        {
            (true, true) => true,
            (true, false) => content.X > view.X,
            (false, true) => content.Y > view.Y,
            _ => false,
        };
        return gives ? ScrollMovement.Elastic : ScrollMovement.Clamped;
    }

    protected override void OnCreated()
    {
        scrollRect = GetComponent<ScrollView>();
        if (scrollRect == null || scrollRect.Content == null) Destroy(this);
    }

    protected override void OnLateFrame()
    {
        if (scrollRect) scrollRect.Movement = GetMovementType(scrollRect.Horizontal, scrollRect.Vertical);
    }
}
