using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Tells how far the pointer is dragged over it, as a share of the screen.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class DragArea : UIComponent, IBeginDrag, IDrag, IEndDrag
{
    private Vector2 PrevMousePosition;

    public Action<Vector2>? dragCallback { get; set; }

    public bool isdragging { get; private set; }

    /// <summary>Counts from where the pointer went down, so that nothing is lost before the drag is known as one.</summary>
    public void OnBeginDrag(PointerEvent pointer)
    {
        isdragging = true;
        PrevMousePosition = pointer.PressPosition;
    }

    public void OnDrag(PointerEvent pointer)
    {
        dragCallback?.Invoke((pointer.Position - PrevMousePosition) / new Vector2(Screen.Width, Screen.Height));
        PrevMousePosition = pointer.Position;
    }

    public void OnEndDrag(PointerEvent pointer) => isdragging = false;
}
