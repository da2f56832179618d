namespace Engine.UI;

public interface IPointerClick
{
    /// <summary>The pointer went down and up on the object without dragging anything.</summary>
    void OnPointerClick(PointerEvent pointer);
}
