/*
 * Checks the zoom, the shake of a camera and the list of shakes behind it. Zoom and shakes are
 * plain objects stepped by hand with fixed times. Only the test of the camera itself starts a
 * host, because there the result depends on the draw quality and on a camera man that moves the
 * camera during a tick.
 */
using System.Numerics;
using static Game.QXCameraEffectShake;

namespace Game.Tests.World;

public sealed class CameraEffectTests
{
    private const float Frame = 0.1f;

    /// <summary>The degrees that a zoom of −10 adds after so many seconds.</summary>
    [Theory]
    [InlineData(0, 1, 0.5f, 0.05f, -10)]
    [InlineData(0, 1, 0.5f, 0.95f, -10)]
    [InlineData(0, 1, 0.5f, 1.26f, -5)]
    [InlineData(0, 1, 0.5f, 2, 0)]
    [InlineData(0.5f, 0, 0, 0.25f, -5)]
    [InlineData(0.5f, 0, 0, 1, 0)]
    [InlineData(0, 0, 0, 0.01f, 0)]
    public void A_zoom_rises_stays_and_goes(float rise, float keep, float end, float seconds, float expected)
    {
        var zoom = new QXCameraEffectZoom { zoomFov = -10, zoomTime = rise, zoomKeepTime = keep, zoomEndTime = end };
        zoom.StartZoom();
        var added = 0f;
        // Update returns false once the zoom is over, and then nothing is added. For a stay of 1
        // and an end of 0.5, second 1.26 lies about halfway through the end, so about -5 is left.
        // The small margin keeps rounding from adding a step.
        for (var time = 0f; time < seconds - 0.001f; time += 0.01f) added = zoom.Update(0.01f) ? zoom.zoomFovResult : 0;
        Assert.Equal(expected, added, 0.5f);
    }

    /// <summary>Without a graphics card everything would have to be drawn anew for a camera that shakes.</summary>
    [Theory]
    [InlineData(1, 0.1f, 0)]
    [InlineData(0, 0, -1)]
    public void A_shake_lifts_the_camera_or_in_the_low_quality_lowers_the_picture(int quality, float lifted, int picture)
    {
        using var host = new Host(new HostSettings());
        DrawQuality.Index = quality;
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        var man = camera.Owner.AddComponent<QXCameraMan>();
        man.SetCamera(new Quake(), true);
        host.Tick();
        Assert.Equal(lifted, camera.Transform.Position.Y, 0.001f);
        // In the low quality the camera stays where it is and the picture is shifted down instead;
        // otherwise the picture is not shifted.
        Assert.Equal((0, picture), (camera.Shift.Width, Math.Sign(camera.Shift.Height)));
    }

    private sealed class Quake : DirectCamera
    {
        public override void UpdateCamera(float deltaTime)
        {
            (cameraPosition, cameraFov) = (Vector3.Zero, 45);
            // The position is set anew before each shake, so the offsets do not pile up from frame
            // to frame.
            Shake(new Vector3(0, 0.1f, 0), 5);
        }
    }

    [Fact]
    public void Shakes_wait_add_up_and_are_used_again()
    {
        var shakes = new CameraShakes();
        var sideways = new Vector3(1, 0, 0);
        shakes.Add(0.5f, 1, sideways, 0, RandomType.SinPerSec, 0.25f);
        // Five steps of 0.1 use up the delay of 0.5 without any movement.
        for (var i = 0; i < 5; i++) Assert.Equal(Vector3.Zero, shakes.Update(Frame));
        shakes.Add(0, 1, sideways, 0, RandomType.SinPerSec, 0.25f);
        Assert.Equal(2, shakes.Count);

        // Both begin now and rise to a quarter of their swing together.
        var strongest = 0f;
        for (var i = 0; i < 10; i++) strongest = MathF.Max(strongest, shakes.Update(Frame).X);
        // Two swings of 1 that peak together come close to 2, which shows that shakes are summed.
        Assert.InRange(strongest, 1.9f, 2);
        for (var i = 0; i < 2; i++) shakes.Update(Frame);
        Assert.Equal(Vector3.Zero, shakes.Update(Frame));

        shakes.Add(0, 1, sideways, 0, RandomType.Random, 0);
        // The count stays at 2 because the new shake takes the place of one that has ended.
        Assert.Equal(2, shakes.Count);
        var seen = new HashSet<float>();
        for (var i = 0; i < 9; i++) seen.Add(shakes.Update(Frame).X);
        // The superset comes first: each random offset must be either -1 or 0. Nine steps stay
        // within the shake's one second.
        Assert.Subset(new HashSet<float> { -1, 0 }, seen);
    }
}
