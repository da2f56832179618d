namespace Engine.UI;

public interface IDrag
{
    /// <summary>The pointer moved while it drags the object.</summary>
    void OnDrag(PointerEvent pointer) { }
}
