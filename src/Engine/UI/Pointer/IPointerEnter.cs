namespace Engine.UI;

public interface IPointerEnter
{
    /// <summary>The pointer came over the object or something below it.</summary>
    void OnPointerEnter(PointerEvent pointer);
}
