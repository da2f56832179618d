/*
 * Checks how materials answer for shader properties, how renderers share or copy them, and that
 * the named shaders can be understood. The tests that draw place objects through the drawing host
 * and compare the names that a frame recorded.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Drawing;

public sealed class MaterialTests : DrawingHost
{
    [Fact]
    public void PropertiesAnswerTheShadersOwnValuesUntilTheyAreSet()
    {
        var material = new Material("Lit");
        Assert.True(material.Has("_BlendSrc"));
        Assert.Equal((1, 0, Material.OpaqueQueue), (material.GetInt("_BlendSrc"), material.GetInt("_BlendDst"), material.Queue));
        Assert.Equal(Color.White, material.GetColor("_TintColor"));
        Assert.Equal(Material.TransparentQueue, new Material("Unlit").Queue);

        // The Color property and the shader's "_TintColor" are one value, so setting the first
        // shows in the second.
        material.Color = new Color(1, 0, 0, 0.5f);
        Assert.Equal(0.5f, material.GetColor("_TintColor").A);
    }

    [Fact]
    public void UnknownPropertiesAreKeptAndDisturbNothing()
    {
        var material = new Material("Lit");
        // Setting a name that the shader lacks neither throws nor makes Has answer true, and the
        // object is still drawn.
        material.Set("_NoSuchThing", 3);
        Assert.False(material.Has("_NoSuchThing"));
        Assert.Equal(0, material.GetFloat("_NeverSet"));
        Place("body", new Vector3(0, 0, 5), material);
        Assert.Equal(["body"], DrawFrame());
    }

    [Fact]
    public void OwnCopiesLeaveTheSharedMaterialAlone()
    {
        var shared = new Material("Lit") { Color = Color.White };
        var (one, other) = (Place("one", default, shared), Place("other", default, shared));
        // Asking for Material gives this renderer a copy of its own, which the next line reuses.
        // SharedMaterial goes on answering the common one.
        one.Material!.Color = Color.Black;
        one.Material.SetKeyword("CUTOUT_ON", true);
        Assert.Equal((Color.White, Color.White), (shared.Color, other.Material!.Color));
        Assert.False(shared.HasKeyword("CUTOUT_ON"));
        Assert.Same(shared, one.SharedMaterial);
    }

    [Fact]
    public void AMissingMaterialIsDrawnLoudlyAndReportedOnce()
    {
        var errors = new List<string>();
        void Listen(LogKind kind, string text, string origin) => errors.Add(text);
        Log.Message += Listen;
        var body = Place("body", new Vector3(0, 0, 5));
        EngineObject.DestroyNow(body.SharedMaterial);
        Assert.Equal(["body"], DrawFrame());
        // The second frame meets the same missing material, and the single error expected below
        // proves that it is not reported again.
        DrawFrame();
        // The event belongs to the Log type and not to this test, so the listener must be taken
        // off again.
        Log.Message -= Listen;
        Assert.Single(errors);
    }

    [Fact]
    public void EveryShaderIsUnderstood()
    {
        string[] names =
        [
            "Lit", "Unlit", "Character", "BlurAlphaBlendWithFX", "Rim", "Projected", "Particle", "Sky", "Canvas", "Dye", "Hole", "Copy",
            "BrightPass", "BlurPass", "Composite", "RadialBlur", "Shadow", "Missing",
        ];
        Assert.All(names, name => Assert.True(ShaderSource.Find(name).Known));
        // A name is also found with its "Hidden/" prefix in front.
        Assert.True(ShaderSource.Find("Hidden/BlurAlphaBlendWithFX").Known);
        Assert.True(new Material("Composite").Has("_ColorGradingLUT1"));
    }
}
