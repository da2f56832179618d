namespace Engine.UI;

public interface IPointerUp
{
    /// <summary>The pointer that went down on the object was released, wherever it is now.</summary>
    void OnPointerUp(PointerEvent pointer);
}
