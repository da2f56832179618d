namespace Engine;

/// <summary>How much the drawing device is asked for. All values can be read back and restored.</summary>
public static class DrawQuality
{
    /// <summary>The player's choice among the prepared qualities.</summary>
    public static int Index { get; set; }

    public static ShadowKind Shadows { get; set; }

    /// <summary>Pixels along a side of what the sun sees.</summary>
    public static int ShadowResolution { get; set; }

    /// <summary>Only kept: the sun always has one map.</summary>
    public static int ShadowCascades { get; set; }

    /// <summary>How far from the camera shadows fall.</summary>
    public static float ShadowDistance { get; set; }

    /// <summary>How often textures may be halved, 0 to 2. Only kept: the world is painted by its corners, and screens must stay sharp.</summary>
    public static int TextureLimit { get; set; }

    /// <summary>100, 200 or 2000. Only kept: every shader has one form.</summary>
    public static int ShaderDetail { get; set; }

    /// <summary>The most point lights that light one thing, up to 4.</summary>
    public static int PixelLights { get; set; }

    internal static void Reset()
    {
        Index = 0;
        Shadows = ShadowKind.Hard;
        ShadowResolution = 1024;
        ShadowCascades = 0;
        ShadowDistance = 32;
        TextureLimit = 0;
        ShaderDetail = 2000;
        PixelLights = 4;
    }
}
