/*
 * Walks on each kind of ground found in the shipped town and measures the loudest sample mixed
 * meanwhile. FindPlace looks for a spot by its footstep colour, and Listen runs the frames and
 * mixes the voices. Standing must be almost silent, so what is heard while walking comes from the
 * steps.
 */
using System.Numerics;
using TBL.PathInfoTable;
using Xunit.Abstractions;

namespace Game.Tests.World.Towns;

public sealed class StepTests(ITestOutputHelper output) : TownHost(ShippedContent)
{
    private const int SampleRate = 44100, FramesOfWalk = 90;

    /// <summary>Listens to what the sound device would play, with music, weather and others silenced.</summary>
    [Fact]
    public void Steps_are_heard_on_each_ground()
    {
        Enter();
        Host.Audio.Voices.IsHeard = true;
        Global.SoundManager.BgmVolume = Global.SoundManager.AmbientVolume = Global.SoundManager.SurroundEffectVolume = 0;
        var grounds = FootstepPath.Array_.Select(static ground => (ground, Place: FindPlace(ground.GroundColor))).Where(static found => found.Place is not null).ToArray();
        // Pools lie in the fields only.
        Assert.Equal(FootstepPath.Array_.Length - 1, grounds.Length);
        Assert.All(grounds, found =>
        {
            var ground = found.ground;
            Own.SetPosition(found.Place!.Value);
            // The result is dropped: this round lets sounds from the last ground and the sudden
            // move die away.
            Listen(isWalking: false);
            var (standing, walking) = (Listen(isWalking: false), Listen(isWalking: true));
            output.WriteLine($"{ground.FootStepSoundPath[0]}: {standing:F4} standing, {walking:F4} walking");
            Assert.InRange(standing, 0, 0.001f);
            Assert.InRange(walking, 0.02f, 1);
        });
    }

    /// <summary>The loudest moment.</summary>
    private float Listen(bool isWalking)
    {
        var loudest = 0f;
        // 44100 / 60 * 2 = 1470 values, the sound of one frame at 60 a second, so mixing keeps
        // pace with the game.
        Span<float> heard = stackalloc float[SampleRate / 60 * 2];
        // Frames 0 to 19 go towards +X, 20 to 39 back, and so on.
        for (var frame = 0; frame < FramesOfWalk; frame++)
        {
            // To and fro, so that nobody leaves the ground.
            if (isWalking) Own.Movement.Move(frame / 20 % 2 == 0 ? Vector3.UnitX : -Vector3.UnitX);
            Frames(1);
            Host.Audio.Voices.Mix(heard, SampleRate);
            foreach (var sample in heard) loudest = MathF.Max(loudest, MathF.Abs(sample));
        }
        return loudest;
    }

    /// <summary>Where one can walk a few steps on a ground of this colour.</summary>
    private static Vector3? FindPlace(string color)
    {
        var (center, size) = (Town.MinimapSettingData.Center, Town.MinimapSettingData.Size);
        // Tries points 1 m apart across the minimap's area and takes the first that fits.
        for (var x = center.X - size.X / 2; x < center.X + size.X / 2; x++)
            for (var z = center.Z - size.Z / 2; z < center.Z + size.Z / 2; z++)
                if (Navigation.Nearest(new Vector3(x, 0, z), 0.5f, out var place) && IsAround(place)) return place;
        return null;

        // Looks 2 m to both sides along X only, the line on which Listen walks.
        bool IsAround(Vector3 place) => ((int[])[-2, 0, 2]).All(step => Town.GetFootStepColorToString(place + step * Vector3.UnitX) == color);
    }
}
