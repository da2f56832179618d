namespace Game;

/// <summary>Notes how light should be in a part of a scene; nothing reads it yet.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class ProbeEnvironment : Component
{
    public float lowLightmapAddIntensity;
    public Color lowerColor = Color.White;
    public float lowerIntensity = 1;
    public Color upperColor = Color.White;
    public float upperIntensity = 1;
    public float lowSpecIntensity = 1;
    public float envRimIntensity = 0.5f;
    public float dynamicShadowTransparent = 0.3f;
    public float lightmapShadowTransparent = 0.6f;
    public float FXintensity = 1;
    public float EnvironmentRotation;

    public void SetEnvironmentInfo() { }
}
