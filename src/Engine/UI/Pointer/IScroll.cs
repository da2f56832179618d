namespace Engine.UI;

public interface IScroll
{
    /// <summary>The wheel turned over the object; see <see cref="PointerEvent.Scroll"/>.</summary>
    void OnScroll(PointerEvent pointer);
}
