namespace Game;

/// <summary>The first value of a game-play option.</summary>
[Authored]
public sealed partial class GamePlayDefault
{
    public EnvironmentSettingManager.GamePlay type;
    public int value;
}
