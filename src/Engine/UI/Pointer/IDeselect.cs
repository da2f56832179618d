namespace Engine.UI;

public interface IDeselect
{
    /// <summary>Another object, or none, is selected now.</summary>
    void OnDeselect();
}
