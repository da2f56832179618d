/*
 * Plays two looping picture lists, one for the water's surface and one for the caustics, by
 * setting global shader textures. OnEnabled shows the first picture of each, then OnFrame asks
 * Next for each list, which keeps its own index and elapsed time. Caustics move on only while
 * causticLight is set, whereas the surface needs no light.
 */
using System.Numerics;

namespace Game;

/// <summary>Moves the water of a scene, and the light that it throws on what lies below.</summary>
public sealed partial class WaterUpdate : Component
{
    private const float FramesPerSecond = 30;

    /// <summary>The pictures of its surface, one after the other.</summary>
    public List<Texture> WaterBump = [];
    [Waiting("The water has no foam.")]
    public Texture? WaterFoam;
    public float WaterSpeed = 1;

    /// <summary>What rain draws on the water.</summary>
    public Particles? rings;

    /// <summary>From where the light falls into the water.</summary>
    [Waiting("No light falls into the water.")]
    public Transform? causticLight;
    public List<Texture> causticTextures = [];
    public float causticSpeed = 1;
    public float causticSize = 1;
    public float causticIntensity = 1;
    public float causticPower = 1;
    public float causticMinHight = 20;
    public float causticMaxHight = 50;

    /// <summary>
    /// Points at the picture to show next, not at the one on show; Next brings it back to 0 past
    /// the end of the list.
    /// </summary>
    private int _waterPlayIdx;
    private int _causticPlayIdx;
    private float _waterElapsedTime;
    private float _causticElapsedTime;

    protected override void OnEnabled()
    {
        _waterElapsedTime = _causticElapsedTime = 0;
        if (WaterBump.FirstOrDefault().Live() is { } bump)
        {
            ShaderGlobals.Set("_WaterBumpMap", bump);
            ShaderGlobals.Set("_WaterFoamTex", WaterFoam);
            _waterPlayIdx++;
        }
        if (causticTextures.FirstOrDefault().Live() is not { } caustic) return;
        ShaderGlobals.Set("_causticTex", caustic);
        _causticPlayIdx++;
    }

    protected override void OnFrame()
    {
        // The keyword is switched by UpdateEnvironment when rain is handed over, so the rings
        // follow the weather without a reference to it.
        if (rings) rings.Emits = ShaderGlobals.HasKeyword(UpdateEnvironment.RainKeyword);
        if (Next(WaterBump, WaterSpeed, ref _waterPlayIdx, ref _waterElapsedTime) is { } bump) ShaderGlobals.Set("_WaterBumpMap", bump);
        if (!causticLight) return;
        AimCaustics(causticLight);
        if (Next(causticTextures, causticSpeed, ref _causticPlayIdx, ref _causticElapsedTime) is not { } caustic) return;
        ShaderGlobals.Set("_causticTex", caustic);
        // A negative size counts as 0, which keeps the divisor at 1 or more: size 0 gives 0.05 and
        // size 1 gives 0.025.
        ShaderGlobals.Set("_causticSize", 0.05f / (MathF.Max(causticSize, 0) + 1));
    }

    /// <summary>The next picture when it is time for it.</summary>
    private static Texture? Next(List<Texture> pictures, float speed, ref int index, ref float elapsed)
    {
        elapsed += Clock.Delta;
        if (pictures.Count == 0) return null;
        if (index >= pictures.Count) index = 0;
        // At speed 1 a picture stays for 1/30 second, at speed 2 for 1/60. Speed is tested first,
        // so that 0 holds the picture and is never divided by.
        if (speed <= 0 || elapsed < 1 / (speed * FramesPerSecond) || pictures[index].Live() is not { } picture) return null;
        // Time left over is dropped, so a slow frame moves on by one picture and skips none.
        elapsed = 0;
        index++;
        return picture;
    }

    private void AimCaustics(Transform light)
    {
        // Mirrors the light's direction at the level plane: light falling straight down gives a
        // vector straight up. The cross products then build the other two axes at right angles to
        // it.
        var back = Vector3.Reflect(light.Forward, Vector3.UnitY).Unit();
        var across = Vector3.Cross(back, light.Right);
        ShaderGlobals.Set("_castReflectDirX", new Vector4(Vector3.Cross(back, across), 0));
        ShaderGlobals.Set("_castReflectDirY", new Vector4(across, 0));
        ShaderGlobals.Set("_castReflectDirZ", new Vector4(back, 0));
        ShaderGlobals.Set("_causticIntensity", causticIntensity);
        ShaderGlobals.Set("_causticPower", causticPower);
        (causticMinHight, causticMaxHight) = (MathF.Min(causticMinHight, causticMaxHight), MathF.Max(causticMinHight, causticMaxHight));
        // The two heights are in order by now, also in the fields themselves: 50 and 20 have
        // become 20 and 50.
        ShaderGlobals.Set("_causticMinHight", causticMinHight);
        ShaderGlobals.Set("_causticMaxHight", causticMaxHight);
    }
}
