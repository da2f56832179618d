namespace Game;

/// <summary>Opens and closes screens by name.</summary>
public sealed partial class UIManager : GlobalManager<UIManagerSetting>
{
    /// <summary>Builds the layers on which screens stand.</summary>
    public void Init() { }
}
