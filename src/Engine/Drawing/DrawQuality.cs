namespace Engine;

/// <summary>How much the drawing device is asked for. All values can be read back and restored.</summary>
public static class DrawQuality
{
    /// <summary>The most that <see cref="ShaderDetail"/> may be for lanterns to be worked out by corner, and for plain colours.</summary>
    private const int LowDetail = 200, NoDetail = 100;

    /// <summary>Which of the prepared qualities was chosen: 0 is the low one. Choosing it sets the coarseness and the texels of shadows.</summary>
    public static int Index
    {
        get;
        set
        {
            field = value;
            Coarseness = value == 0 ? 3 : 1.25f;
            ShadowResolution = OwnShadowResolution;
        }
    }

    /// <summary>What the chosen quality means for <see cref="ShadowResolution"/>: what fits into a processor's own memory is looked up far faster.</summary>
    public static int OwnShadowResolution => Index == 0 ? 1024 : 2048;

    /// <summary>Pixels along a side of what the sun sees.</summary>
    public static int ShadowResolution { get; set; }

    /// <summary>How far from the camera shadows fall.</summary>
    public static float ShadowDistance { get; set; }

    /// <summary>
    /// One bit for each layer whose things move too much to draw their shadows again and again: in the low quality they have none but
    /// their <see cref="RoundShadow"/>.
    /// </summary>
    public static int RoundShadowLayers { get; set; }

    /// <summary>The most point lights that light one thing, up to 4.</summary>
    public static int PixelLights { get; set; }

    /// <summary>How many pixels the surface of a simpler mesh may lie beside the real one.</summary>
    public static float Coarseness { get; set; }

    /// <summary>
    /// How plain surfaces may be, 0 to 2: so often are textures with smaller copies and the pictures of the ground halved, and meshes become
    /// simpler sooner. Textures of screens have no smaller copies and stay sharp.
    /// </summary>
    public static int TextureLimit { get; set; }

    public static ShadowKind Shadows { get; set; }

    /// <summary>Only kept: the sun always has one map.</summary>
    public static int ShadowCascades { get; set; }

    /// <summary>How much shaders work out: 2000 all, 200 lanterns and shadows more roughly, 100 none of them.</summary>
    public static int ShaderDetail
    {
        get;
        set
        {
            field = value;
            ShaderGlobals.SetKeyword("LOW_DETAIL", value <= LowDetail);
            ShaderGlobals.SetKeyword("NO_DETAIL", value <= NoDetail);
        }
    }

    /// <summary><see cref="Coarseness"/> with what the limit of surfaces adds.</summary>
    internal static float SurfaceCoarseness => Coarseness * (1 + TextureLimit);

    internal static bool HasRoundShadow(int layer) => Index == 0 && (RoundShadowLayers >> layer & 1) != 0;

    internal static void Reset()
    {
        RoundShadowLayers = 0;
        Index = 1;
        Shadows = ShadowKind.Hard;
        ShadowResolution = 2048;
        ShadowDistance = 32;
        PixelLights = 4;
        ShadowCascades = 0;
        TextureLimit = 0;
        ShaderDetail = 2000;
    }
}
