/*
 * Runs small timed effect components one by one and looks at them after a counted number of
 * frames. Make builds each part on an inactive object, lets the test fill in its fields and only
 * then activates it. The bounds fit about 60 frames a second, so 0.5 s is some 30 frames, and they
 * leave a few frames of slack on either side.
 */
using System.Numerics;

namespace Game.Tests.World.Effects;

public class EffectPartTests : GameHost
{
    [Fact]
    public void A_pulse_swells_and_ebbs_also_while_the_game_stands_still()
    {
        var pulse = Make<ScaleVibrationEffect>(pulse => pulse.Transform.LocalScale = new Vector3(2));
        // With the time scale at 0 the pulse can only move by unscaled time. It peaks about a
        // fifth above its starting 2 near frame 31 and is back near frame 61.
        Clock.TimeScale = 0;
        Frames(31);
        Assert.InRange(pulse.Transform.LocalScale.X, 2.38f, 2.4f);
        Frames(30);
        Assert.InRange(pulse.Transform.LocalScale.X, 2, 2.02f);
        // Stopping must give back the exact starting scale, or repeated pulses would let the size
        // drift.
        pulse.Deactivate();
        Frames(10);
        Assert.Equal(new Vector3(2), pulse.Transform.LocalScale);
    }

    [Fact]
    public void An_arrow_grows_to_its_goal_and_is_gone()
    {
        var arrow = Make<ArrowLine>(arrow =>
        {
            (arrow.startPoint, arrow.endPoint, arrow.arrowLine) = (Place(0), Place(10), Place(0));
        });
        var shaft = arrow.arrowLine!;
        Frames(31);
        Assert.InRange(shaft.LocalScale.Z, 1.4f, 1.7f);
        Frames(35);
        // The variable still holds the object, so this comparison is true only because the
        // engine's == treats a destroyed component as null; a plain reference check would fail.
        Assert.True(arrow == null);
    }

    [Fact]
    public void Gold_flies_to_its_finder_and_tells_once()
    {
        var gold = Make<HomingDisplacement>(gold => gold.Transform.Position = new Vector3(0, 1, 0.1f));
        var told = 0;
        // Counting the calls, rather than setting a flag, is what shows that arrival is reported
        // once and not again on later frames.
        gold.OnArrive = _ => told++;
        gold.Init(Place(0));
        Frames(25);
        Assert.Equal(0, told);
        Frames(15);
        Assert.Equal(1, told);
        Assert.True(gold == null);
    }

    [Fact]
    public void What_shows_later_never_does_when_it_is_cut_short()
    {
        var shown = Place(0).Owner;
        shown.SetActive(false);
        var later = Make<FX_Aactive>(later => (later.target, later.delayTime) = (shown, 0.2f));
        // The delay of 0.2 s is about 12 frames, so this switches the part off halfway. The 20
        // frames after it would be more than enough if the wait went on while inactive.
        Frames(6);
        later.Owner.SetActive(false);
        Frames(20);
        Assert.False(shown.ActiveSelf);
        later.Owner.SetActive(true);
        Frames(15);
        Assert.True(shown.ActiveSelf);
    }

    [Fact]
    public void Particles_that_do_not_loop_play_as_often_as_asked()
    {
        var repeated = Make<ParticleSystemLimitLoop>(repeated =>
        {
            // One particle per run, with a lifetime of 100 s, turns the particle count into a
            // count of runs. Three runs of 0.2 s end after about 36 frames, so a system that went
            // on would show more than 3 by frame 60.
            var particles = repeated.Owner.AddComponent<Particles>();
            (particles.Loops, particles.Duration, particles.Rate, particles.Bursts, particles.StartLifetime) = (false, 0.2f, 0, [new Burst(0, 1)], 100);
            repeated.LoopCount = 3;
        });
        Frames(60);
        Assert.Equal(3, repeated.GetComponent<Particles>()!.Count);
        // This one has no Particles beside it, which has to be logged as an error.
        Make<ParticleSystemLimitLoop>(_ => { });
        Frames(2);
        Assert.Contains(Logged, entry => entry.Kind == LogKind.Error);
    }

    [Fact]
    public void A_delayed_effect_counts_from_its_last_call()
    {
        var player = Make<FxPlay>(player => (player.fxTemplate, player.delay) = (Place(0).Owner, 0.5f));
        player.Play();
        Frames(18);
        // The second call comes 18 frames into a wait of about 30. Counted from the first call,
        // the effect would already play 25 frames later, at frame 43; counted from the second it
        // needs until about 48.
        player.Play();
        Frames(25);
        Assert.False(player.IsPlaying);
        Frames(8);
        Assert.True(player.IsPlaying);
        Assert.Same(player.Transform, player.ObjFx!.Transform.Parent);
    }

    private static Transform Place(float ahead)
    {
        var place = new SceneObject("Place").Transform;
        place.Position = new Vector3(0, 0, ahead);
        return place;
    }

    private static T Make<T>(Action<T> prepare) where T : Component, new()
    {
        var owner = new SceneObject(typeof(T).Name);
        // Activation comes last, so the part does not start before prepare has set its fields.
        owner.SetActive(false);
        var part = owner.AddComponent<T>();
        prepare(part);
        owner.SetActive(true);
        return part;
    }
}
