namespace Game;

/// <summary>Where one chooses an option of the game itself.</summary>
[Authored]
public sealed partial class GamePlayRow
{
    public EnvironmentSettingManager.GamePlay option;
    public OptionRow row = null!;
}
