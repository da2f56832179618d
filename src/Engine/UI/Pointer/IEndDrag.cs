namespace Engine.UI;

public interface IEndDrag : IDrag
{
    /// <summary>The dragging pointer was released.</summary>
    void OnEndDrag(PointerEvent pointer);
}
