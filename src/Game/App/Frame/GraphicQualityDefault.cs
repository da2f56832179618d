namespace Game;

/// <summary>The first value of a graphics option.</summary>
[Authored]
public sealed partial class GraphicQualityDefault
{
    public EnvironmentSettingManager.GraphicsQuality quality;
    public int value;
}
