/*
 * Checks the camera component for glow and radial blur: when the shared flag UseFakeHDR is on, and
 * how the strength of a blur runs over time.
 */
namespace Game.Tests.World.Stage;

public sealed class ScreenEffectTests : GameHost
{
    [Fact]
    public void Shaders_are_told_of_glow_as_long_as_one_camera_shows_it()
    {
        var (one, other) = (Add(), Add());
        Frames(1);
        Assert.True(HDROutput.UseFakeHDR);
        one.GetComponent<Camera>()!.Enabled = false;
        Frames(1);
        Assert.True(HDROutput.UseFakeHDR);
        other.Owner.SetActive(false);
        EngineObject.Destroy(one.Owner);
        Frames(1);
        // The flag falls only now that one camera is destroyed and the other inactive; with a
        // single one disabled it had to stay.
        Assert.False(HDROutput.UseFakeHDR);
    }

    /// <summary>From 0 to 1 within a second: the strength half-way and after it, and whether it is still blurred.</summary>
    [Theory]
    [InlineData(0, 0.5f, 1, true)]
    [InlineData(1, 0.5f, 1, false)]
    [InlineData(2, 1, 0, false)]
    [InlineData(7, 0, 0, true)]
    public void A_blur_stays_ends_or_comes_and_goes(int kind, float half, float after, bool stays)
    {
        var effects = Add();
        Frames(1);
        effects.RadialBlurEffect(1, 0, 1, kind);
        // 31 frames are just over half a second, and 35 more pass the end. Kinds 0 and 1 rise
        // evenly, but 1 then switches off; 2 peaks half-way and is back at 0; 7 leaves the
        // strength at 0 and the blur on.
        Frames(31);
        Assert.Equal(half, effects.RadialBlurSampleStrength, 0.05f);
        Assert.True(effects.UseRadialBlur);
        Frames(35);
        Assert.Equal((after, stays), (effects.RadialBlurSampleStrength, effects.UseRadialBlur));
    }

    [Fact]
    public void A_blur_that_is_kept_outlasts_the_one_of_the_last_blow()
    {
        var effects = Add();
        effects.RadialBlurEffect(0.1f, 0, 1, 1);
        effects.KeepRadialBlur(1.5f);
        // The blow's blur ends after 0.1 seconds, or 6 frames, and kind 1 would switch it off; the
        // kept one must still hold it at 1.5.
        Frames(10);
        Assert.Equal((true, 1.5f), (effects.UseRadialBlur, effects.RadialBlurSampleStrength));
    }

    [Fact]
    public void Devices_that_draw_in_software_go_without_effects()
    {
        Global.DisableImageEffect = true;
        var effects = Add();
        Frames(1);
        Assert.False(effects.Enabled);
        Assert.False(HDROutput.UseFakeHDR);
    }

    private static HDROutput Add()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        return camera.Owner.AddComponent<HDROutput>();
    }
}
