namespace Engine.UI;

public interface IBeginDrag
{
    /// <summary>The pressed pointer moved far enough to mean a drag.</summary>
    void OnBeginDrag(PointerEvent pointer);
}
