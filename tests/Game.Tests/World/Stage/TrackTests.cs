/*
 * Plays timeline tracks for the game's pace, field of view, looping and screen fade, and checks
 * what they do during a clip and give back afterwards. Build makes a director and a track on one
 * object without starting them. The tests add clips, call Play, and then either set Time and call
 * Evaluate for an exact moment or let frames run.
 */
using Engine.Timeline;
using QXTimeline;

namespace Game.Tests.World.Stage;

public sealed class TrackTests : GameHost
{
    /// <summary>The game's pace at moments of two clips that overlap from 2 to 3.</summary>
    [Theory]
    [InlineData(0.5, 0.6f)]
    [InlineData(1.5, 0.2f)]
    [InlineData(2.5, 0.6f)]
    [InlineData(3.5, 1)]
    [InlineData(4.5, 1)]
    public void Time_slows_down_evenly(double at, float expected)
    {
        var (director, track) = Build<SlowTimeTrack>();
        // The pace eases from 1 to 0.2 within the first second: 0.6 at 0.5, and 0.2 at 1.5. At 2.5
        // both clips weigh half, 0.2 × 0.5 + 1 × 0.5 = 0.6. At 4.5 no clip runs and the pace is 1.
        track.Add(new SlowTimeTrack.SlowTimeAsset { Duration = 3, EaseIn = 1, TimeScaleValue = 0.2f });
        track.Add(new SlowTimeTrack.SlowTimeAsset { Start = 2, Duration = 2, TimeScaleValue = 1 });
        track.Add(new SlowTimeTrack.SlowTimeAsset { Start = 5 });
        director.Play();
        director.Time = at;
        director.Evaluate();
        Assert.Equal(expected, Clock.TimeScale, 0.001f);
        director.Stop();
        Assert.Equal(1, Clock.TimeScale);
    }

    [Fact]
    public void A_cut_scene_may_keep_its_pace_while_the_game_slows()
    {
        var (director, track) = Build<SlowTimeTrack>();
        track.Add(new SlowTimeTrack.SlowTimeAsset { ScaledTime = false, TimeScaleValue = 0.1f });
        director.Play();
        Assert.True(director.Unscaled);
        director.Stop();
        Assert.False(director.Unscaled);
    }

    [Fact]
    public void A_view_is_narrowed_by_its_weight_and_given_back()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        camera.FieldOfView = 60;
        var (director, track) = Build<CameraFovTrack>();
        track.Target = camera;
        // At 0.5 seconds the ease-in gives a weight of 0.5, so the view is 60 + (40 − 60) × 0.5 =
        // 50.
        track.Add(new CameraFovTrack.CameraFovAsset { Duration = 2, EaseIn = 1, CameraFov = 40 });
        director.Play();
        director.Time = 0.5;
        director.Evaluate();
        Assert.Equal(50, camera.FieldOfView, 0.01f);
        director.Stop();
        Assert.Equal(60, camera.FieldOfView);
    }

    [Fact]
    public void A_stretch_is_played_twice()
    {
        var (director, track) = Build<LoopingTrack>();
        track.Add(new LoopingTrack.LoopingAsset { Duration = 0.5 });
        director.Play();
        // 45 frames are 0.75 seconds, past the clip's 0.5 and within its second round; 65 frames
        // are past the end of both.
        Frames(45);
        Assert.True(director.IsPlaying);
        Frames(20);
        Assert.False(director.IsPlaying);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_screen_is_lit_when_a_cut_scene_ends_in_the_dark(bool isStopped)
    {
        var (director, track) = Build<ScreenFadeTrack>();
        track.Add(new ScreenFadeTrack.ScreenFadeAsset { Duration = 0.2 });
        // This later clip keeps the timeline running, so after half a second the screen is still
        // dark from the first one.
        track.Add(new ScreenFadeTrack.ScreenFadeAsset { Start = 4, FadeType = ScreenFadeTrack.ScreenFadeAsset.ScreenFadeType.Wait });
        director.Play();
        Frames(30);
        Assert.Equal(1, FadeInOut.current.alpha);
        if (isStopped) director.Stop();
        else EngineObject.Destroy(director.Owner);
        Frames(2);
        Assert.Equal(0, FadeInOut.current.alpha);
    }

    private static (TimelineDirector, T) Build<T>() where T : TimelineTrack, new()
    {
        var owner = new SceneObject("director");
        // The object stays inactive until PlayOnActivation is off; otherwise the director could
        // start before the test has added its clips.
        owner.SetActive(false);
        var track = owner.AddComponent<T>();
        var director = owner.AddComponent<TimelineDirector>();
        director.PlayOnActivation = false;
        owner.SetActive(true);
        return (director, track);
    }
}
