using System.Numerics;

namespace Game;

/// <summary>The light in which characters stand in screens, whatever the world's is.</summary>
internal static class ScreenLight
{
    private const string Keyword = "USERLIGHT_ON";

    public const float Intensity = 1.3f;
    public static readonly Vector3 Direction = new(0, 0.4f, -0.9f);
    public static readonly Color Color = Utility.HexToColor("EAE8CF");

    /// <param name="intensity">Less for a body that other lights reach as well.</param>
    public static void Shine(ActorObject? body, float intensity = Intensity) =>
        body.Live()?._partsModule.Live()?.EnableUserLight(Direction, Color, intensity);

    public static void Shine(Material material)
    {
        material.SetKeyword(Keyword, true);
        material.Set("_UserLightColor", Color);
        material.Set("_UserLightIntensity", Intensity);
        material.Set("_UserLightDirection", new Vector4(Direction, 0));
    }

    /// <summary>Leaves it to the world's light again.</summary>
    public static void GoOut(Material material) => material.SetKeyword(Keyword, false);
}
