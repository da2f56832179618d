namespace Engine.UI;

public interface IBeginDrag : IDrag
{
    /// <summary>The pressed pointer moved far enough to mean a drag.</summary>
    void OnBeginDrag(PointerEvent pointer);
}
