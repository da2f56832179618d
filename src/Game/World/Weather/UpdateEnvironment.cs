using System.Numerics;
using DynamicWeatherSystem;

namespace Game;

/// <summary>
/// Leads a scene's light and air, and decides its weather. Where the scene's own settings say already how the air is, nothing of it has to be
/// said here again.
/// </summary>
public sealed partial class UpdateEnvironment : Component
{
    private const float PerUnit = 0.01f, RimShare = 0.2f, LowestAtmosphere = 0.01f;

    /// <summary>Added to the light that lies on everything; −1 takes all of it away.</summary>
    public float lightmapAddIntensity;
    public float lowLightmapAddIntensity;
    public Color lowerColor = Color.White;
    public float lowerIntensity = 1;
    public Color upperColor = Color.White;
    public float upperIntensity = 1;
    public float highSpecIntensity;
    public float lowSpecIntensity = 1;
    public float envRimIntensity = 0.5f;

    /// <summary>How much of the sun still shines into the shadow of what moves, and of what stands.</summary>
    public float dynamicShadowTransparent = 0.3f;
    public float lightmapShadowTransparent = 0.6f;
    public float FXintensity = 1;
    public float EnvCubeTheta;
    public float CharacterLightIntensity = 1;
    public float CharacterAmbientIntensity = 1;

    public float globalFogDensity;

    /// <summary>In hundredths, for each unit.</summary>
    public float lowSpecFogDensity;
    public float atmosphereHeight = 1;
    public Color vfColGradBase = Color.Black;
    public Color vfColGradDelta = Color.Black;
    public Color lowSpecFogColor = Color.Black;

    /// <summary>Up to here the air is clear.</summary>
    public float lowspecFogDistTweak = 40;
    public float groundLevel;
    public float vfRampParams;
    public float windForce;
    public float windVelocity;

    /// <summary>What was last told to the shaders, and how the scene is by itself.</summary>
    private Lighting _applied, _origLighting;

    /// <summary>The sun as the scene has it; weather dims it.</summary>
    private float _sunIntensity;
    private Light? _sun;

    /// <summary>All that the shaders are told only when it changes.</summary>
    private record struct Lighting(
        Color Lower, float LowerIntensity, Color Upper, float UpperIntensity, float High, float Low, float Rim, float Lightmap, float LowLightmap,
        float Dynamic, float Standing, float Effects, float Theta, float Ambient, float Sun);

    private Lighting Present
    {
        get => new(
            lowerColor, lowerIntensity, upperColor, upperIntensity, highSpecIntensity, lowSpecIntensity, envRimIntensity, lightmapAddIntensity,
            lowLightmapAddIntensity, dynamicShadowTransparent, lightmapShadowTransparent, FXintensity, EnvCubeTheta, CharacterAmbientIntensity,
            CharacterLightIntensity);
        set => (
            lowerColor, lowerIntensity, upperColor, upperIntensity, highSpecIntensity, lowSpecIntensity, envRimIntensity, lightmapAddIntensity,
            lowLightmapAddIntensity, dynamicShadowTransparent, lightmapShadowTransparent, FXintensity, EnvCubeTheta, CharacterAmbientIntensity,
            CharacterLightIntensity) = value;
    }

    /// <summary>Begins anew from the values as they are: without weather.</summary>
    public void ResetEnv()
    {
        UpdateVariables();
        SaveOriginalInfo();
        ResetWeatherInfo();
        ShaderGlobals.Set("_ProjectedShadowIntensity", lightmapShadowTransparent);
    }

    protected override void OnStarted()
    {
        TakeSceneSettings();
        _sun = Light.Sun;
        _sunIntensity = _sun.Live()?.Intensity ?? 0;
        ResetEnv();
    }

    protected override void OnFrame()
    {
        if (_applied != Present) UpdateVariables();
        UpdateWeatehr(Clock.Delta);
        ShaderGlobals.Set("_windForce", windForce);
        ShaderGlobals.Set("_windValocity", windVelocity);
    }

    /// <summary>The air lies as the camera sees it, so this comes once the camera has moved.</summary>
    protected override void OnLateFrame() => UpdateFog(Camera.Main);

    protected override void OnDisabled() => ShaderGlobals.SetKeyword(RainKeyword, false);

    protected override void OnDestroyed()
    {
        ShaderGlobals.Set("_ProjectedShadowIntensity", 1);
        if (_sun) _sun.Intensity = _sunIntensity;
    }

    private void TakeSceneSettings()
    {
        if (lowSpecFogDensity != 0 || Scenes.FindComponent<SceneSettings>() is not { } scene) return;
        (lowSpecFogDensity, lowspecFogDistTweak, lowSpecFogColor) = (scene.FogDensity / PerUnit, scene.FogStart, scene.FogColor);
        // Colours are squared on their way to the shaders.
        (upperColor, lowerColor) = (Root(scene.LightFromAbove), Root(scene.LightFromBelow));
    }

    private static Color Root(Color color) => new(MathF.Sqrt(color.R), MathF.Sqrt(color.G), MathF.Sqrt(color.B), color.A);

    private void UpdateVariables()
    {
        _applied = Present;
        var upper = Squared(upperColor) * upperIntensity;
        var lower = Squared(lowerColor) * lowerIntensity;
        ShaderGlobals.Set("_LMAdd", lightmapAddIntensity);
        ShaderGlobals.Set("_LMAddLS", lowLightmapAddIntensity);
        ShaderGlobals.Set("_AmbientInfo", new Vector4(upperIntensity, lowerIntensity, dynamicShadowTransparent, lightmapShadowTransparent));
        ShaderGlobals.Set("_LowerColor", lower * highSpecIntensity);
        ShaderGlobals.Set("_UpperColor", upper * highSpecIntensity);
        ShaderGlobals.Set("_LowerLowSpecColor", lower * lowSpecIntensity * SkyShare);
        ShaderGlobals.Set("_UpperLowSpecColor", upper * lowSpecIntensity * SkyShare);
        ShaderGlobals.Set("_EnvironmentRimColor", upper * (lowSpecIntensity * RimShare * envRimIntensity));
        ShaderGlobals.Set("_FXGlobalIntensity", FXintensity);
        ShaderGlobals.Set("_EnvironmentTheta", EnvCubeTheta * Rotation.Radians);
        ShaderGlobals.Set("_CharacterAmbientIntensity", CharacterAmbientIntensity);
        ShaderGlobals.Set("_CharacterLightIntensity", CharacterLightIntensity);
        if (_sun) _sun.Intensity = _sunIntensity * MathF.Max(0, 1 + lowLightmapAddIntensity);
    }

    /// <summary>Clouds take the sun before they take the light of the sky.</summary>
    private float SkyShare => MathF.Max(0, 1 + lowLightmapAddIntensity * 0.3f);

    private static Vector4 Squared(Color color) => new(color.R * color.R, color.G * color.G, color.B * color.B, 1);

    private void UpdateFog(Camera? camera)
    {
        if (!camera) return;
        var height = 1 / MathF.Max(atmosphereHeight, LowestAtmosphere);
        var thin = MathF.Exp(-height * (camera.Transform.Position.Y - groundLevel));
        ShaderGlobals.Set(
            "_fogInfo", new Vector4(globalFogDensity * 0.0001f * thin * 1.442695f, height, vfRampParams * vfRampParams, lowSpecFogDensity * PerUnit));
        ShaderGlobals.Set("_vfColGradBase", vfColGradBase);
        ShaderGlobals.Set("_vfColGradDelta", vfColGradDelta);
        ShaderGlobals.Set("_fogColor_lowSpec", lowSpecFogColor);
        ShaderGlobals.Set("_fotDistTweak_lowSpec", lowspecFogDistTweak);
    }
}
