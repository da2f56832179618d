namespace Engine.UI;

public interface IBeforeDrag : IDrag
{
    /// <summary>The pointer went down where it may drag the object.</summary>
    void OnBeforeDrag(PointerEvent pointer);
}
