using System.Numerics;
using Maths;

namespace Engine;

/// <summary>
/// What a scene has besides objects: sky, air, light from all around, and where characters can walk. It stands on one of the
/// scene's root objects. Only the active scene's air and sky are seen.
/// </summary>
public sealed partial class SceneSettings : Component
{
    private const int Ground = 1 << 19 | 1 << 20;
    private const int Obstacles = 1 << 20 | 1 << 23 | 1 << 24;

    public Material? Sky;

    public Color FogColor = new(0.72f, 0.8f, 0.86f);

    /// <summary>How quickly the fog thickens with each unit.</summary>
    public float FogDensity = 0.004f;

    /// <summary>Up to here the air is clear.</summary>
    public float FogStart = 40;

    public Color LightFromAbove = new(0.62f, 0.68f, 0.76f);

    public Color LightFromBelow = new(0.4f, 0.35f, 0.33f);

    /// <summary>The opposite corners of the box in which characters walk; none when they are the same.</summary>
    public Vector3 WalkableFrom, WalkableTo;

    /// <summary>The size of the steps in which the ground is examined.</summary>
    public float WalkableStep = 0.5f;

    protected override void OnEnabled() => Show(this);

    protected override void OnDisabled() => Show(new SceneSettings());

    /// <summary>Examines the ground, once all objects stand in their places.</summary>
    internal void FindPaths()
    {
        if (WalkableFrom == WalkableTo) return;
        var area = Bounds.FromMinMax(Vector3.Min(WalkableFrom, WalkableTo), Vector3.Max(WalkableFrom, WalkableTo));
        Owner.Scene.Navigation = NavigationBaker.Bake(area, WalkableStep, Ground, Obstacles);
    }

    private void Show(SceneSettings values)
    {
        if (!ReferenceEquals(Owner.Scene, Scenes.Active)) return;
        Engine.Sky.Material = values.Sky;
        ShaderGlobals.Set("_fogColor_lowSpec", values.FogColor);
        ShaderGlobals.Set("_fogInfo", new Vector4(0, 0, 0, values.FogDensity));
        ShaderGlobals.Set("_fotDistTweak_lowSpec", values.FogStart);
        ShaderGlobals.Set("_UpperLowSpecColor", values.LightFromAbove);
        ShaderGlobals.Set("_LowerLowSpecColor", values.LightFromBelow);
    }
}
