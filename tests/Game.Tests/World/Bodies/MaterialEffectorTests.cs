/*
 * Drives the effects that a MaterialEffector plays on one renderer: flash, transparency, burning
 * away and trailing images. The constructor builds a body with a single part and lets a frame pass
 * so that the effector is ready. Each test then starts an effect, runs a number of frames at sixty
 * to the second, and reads the renderer's own material.
 */
using System.Numerics;

namespace Game.Tests.World.Bodies;

public class MaterialEffectorTests : BodyHost
{
    private readonly SceneObject _body = new("Body");
    private readonly MeshRenderer _renderer;
    private readonly MaterialEffector _effector;

    public MaterialEffectorTests()
    {
        var part = new SceneObject("Part", _body.Transform);
        _renderer = part.AddComponent<MeshRenderer>();
        _renderer.SharedMaterial = new Material("Quillmoth/Character");
        _renderer.Mesh = new Mesh();
        _effector = part.AddComponent<MaterialEffector>();
        Frames(1);
    }

    /// <summary>
    /// The renderer's own instance, not the shared material, which other renderers may use and
    /// which has to stay unchanged.
    /// </summary>
    private Material Own => _renderer.Material!;

    [Fact]
    public void A_hit_flashes_for_three_tenths_of_a_second()
    {
        _effector.ActivateDamageEffect();
        Assert.Equal(1.5f, Own.GetFloat("_DamageIntensity"));
        Frames(9);
        // Nine frames are 0.15 seconds, half the flash, so half of 1.5 is left.
        Assert.Equal(0.75f, Own.GetFloat("_DamageIntensity"), 0.001f);
        Frames(9);
        Assert.Equal(0, Own.GetFloat("_DamageIntensity"), 0.001f);
        Assert.Equal(0, _renderer.SharedMaterial!.GetFloat("_DamageIntensity"));
    }

    [Theory]
    [InlineData(1f, 1f, Material.OpaqueQueue, 1, 0)]
    [InlineData(0.999f, 0.999f, Material.TransparentQueue, 5, 10)]
    [InlineData(0f, 0f, Material.TransparentQueue, 5, 10)]
    public void Whatever_is_not_quite_opaque_blends(float alpha, float tint, int queue, int source, int target)
    {
        // Starts from a blended state, so the case with alpha 1 has to restore the opaque settings
        // and cannot pass on the defaults.
        _effector.SetTrasparent(0.5f);
        _effector.SetTrasparent(alpha);
        Assert.Equal((tint, queue, source, target), (Own.GetColor("_TintColor").A, Own.Queue, Own.GetInt("_BlendSrc"), Own.GetInt("_BlendDst")));
    }

    [Fact]
    public void The_dead_burn_away_and_cast_no_shadow_meanwhile()
    {
        _effector.StartDeathEffect();
        // After 175 frames, about 2.9 seconds, nothing burns yet; after 240, which is 4 seconds,
        // the dissolve is half done.
        Frames(175);
        Assert.Equal((false, true), (Own.HasKeyword("DISSOLVE_ON"), _renderer.CastsShadows));
        Frames(65);
        Assert.Equal((true, false), (Own.HasKeyword("DISSOLVE_ON"), _renderer.CastsShadows));
        Assert.Equal(0.5f, Own.GetFloat("_Dissolve"), 0.02f);
        // A hit amid the burning must not reset it.
        _effector.ActivateDamageEffect();
        Assert.Equal(5, Own.GetFloat("_Shrink"), 0.2f);

        // Who is hidden amid it comes back whole.
        _renderer.Owner.SetActive(false);
        Assert.Equal((false, true, 0f), (Own.HasKeyword("DISSOLVE_ON"), _renderer.CastsShadows, Own.GetFloat("_Shrink")));
        _renderer.Owner.SetActive(true);
        // Long enough for the burning to have begun again, had hiding only paused it.
        Frames(200);
        Assert.False(Own.HasKeyword("DISSOLVE_ON"));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 4)]
    public void Only_who_moves_leaves_images_behind(float speed, int expected)
    {
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        _effector.StartMotionBlur(duration: 0, interval: 0.1f, lifeTime: 0.4f, Color.White);
        for (var frame = 0; frame < 60; frame++)
        {
            if (speed > 0) _body.Transform.Position += new Vector3(speed / 60, 0, 0);
            Frames(1);
        }
        // An image every 0.1 seconds that lives 0.4 leaves about four at a time; three are allowed
        // because one may just have expired.
        Assert.InRange(_effector.motionBlurInfos.Count, Math.Max(0, expected - 1), expected);
        Assert.All(_effector.motionBlurInfos, image => Assert.Equal([camera], image.cameras));
        _renderer.Owner.SetActive(false);
        Assert.Empty(_effector.motionBlurInfos);
    }
}
