namespace Const;

/// <summary>Atlases of sprites below "UI_New/Atlas".</summary>
public static class Atlas
{
    public const string Common = "AT_Common";
    public const string Hud = "AT_HUD";
    public const string Number = "AT_Number";
}
