/*
 * Moves its own Rect with the pointer: a press stores where inside the Rect it landed, and a drag
 * subtracts that from the pointer's place in the root canvas.
 */
using System.Numerics;
using Engine.UI;

namespace RTC.UI;

/// <summary>Lies on what can be moved by dragging it.</summary>
public sealed partial class UIDrag : UIComponent, IPointerDown, IDrag
{
    private Vector2 _cursorOffset;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Rect.TryToLocal(pointer.Position, pointer.PressCamera, out var place)) _cursorOffset = place;
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (NearestCanvas!.Root.Rect.TryToLocal(pointer.Position, pointer.PressCamera, out var place))
            Rect.LocalPosition = new Vector3(place - _cursorOffset, 0);
    }
}
