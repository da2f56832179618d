namespace Engine.UI;

public interface IEndDrag
{
    /// <summary>The dragging pointer was released.</summary>
    void OnEndDrag(PointerEvent pointer);
}
