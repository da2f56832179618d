namespace Engine.UI;

public interface IPointerExit
{
    /// <summary>The pointer left the object.</summary>
    void OnPointerExit(PointerEvent pointer);
}
