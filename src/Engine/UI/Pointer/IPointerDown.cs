namespace Engine.UI;

public interface IPointerDown
{
    /// <summary>The pointer went down on the object.</summary>
    void OnPointerDown(PointerEvent pointer);
}
