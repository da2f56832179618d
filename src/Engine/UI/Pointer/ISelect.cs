namespace Engine.UI;

public interface ISelect
{
    /// <summary>The object became the selected one.</summary>
    void OnSelect();
}
