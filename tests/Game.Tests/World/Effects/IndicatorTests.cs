/*
 * Follows ground marks through their life: wait for the delay, open, fill, stay, close. Make
 * builds an inactive object with a child Projector, sets the four times and activates it; OnShow
 * then starts the run. The tests step frames and read the projector's size or its material's
 * _Expand and _Fill. Opening takes 0.3 s, about 18 frames, in each of them.
 */
namespace Game.Tests.World.Effects;

public class IndicatorTests : GameHost
{
    private static readonly PropertyId s_expand = "_Expand", s_fill = "_Fill";

    [Fact]
    public void A_circle_grows_fills_stays_and_shrinks_away()
    {
        var circle = Make<CircleIndicator>(0, 1, 2);
        (circle.Scale, circle.Angle) = (4, 360);
        circle.OnShow();
        Frames(9);
        Assert.InRange(SizeOf(circle), 0.8f, 1.2f);
        Frames(39);
        Assert.Equal(2, SizeOf(circle), 3);
        // Filling starts only after opening: at frame 48, or 0.8 s, it has run for 0.5 s of its 1
        // s.
        Assert.InRange(circle.Progress, 0.4f, 0.6f);
        Frames(60);
        Assert.Equal((1, true), (circle.Progress, circle.isPlaying));
        Frames(22);
        Assert.InRange(SizeOf(circle), 0.1f, 1.9f);
        Frames(15);
        Assert.False(circle.isPlaying);
    }

    [Fact]
    public void A_sector_opens_like_a_fan_and_shows_its_angle()
    {
        var arc = Make<ArcIndicator>(0, 1, 2);
        (arc.LBorder, arc.RBorder) = (new SceneObject("Left", arc.Transform).Transform, new SceneObject("Right", arc.Transform).Transform);
        (arc.Scale, arc.Angle) = (6, 90);
        // Half of 90 degrees to each side, with both borders turned by one more degree, gives 46
        // and -44. Euler angles are read as positive values, hence the 360 taken off.
        Assert.Equal((46, -44), (MathF.Round(arc.LBorder.LocalEulerAngles.Z), MathF.Round(arc.RBorder.LocalEulerAngles.Z - 360)));
        arc.OnShow();
        Frames(9);
        Assert.InRange(arc.Projectors[0].Material!.GetFloat(s_expand), 0.09f, 0.16f);
        Frames(30);
        Assert.Equal((90 - 0.05f) / 360, arc.Projectors[0].Material!.GetFloat(s_expand), 5);
        Frames(88);
        // Past its life of 2 s the fan folds up to 2 degrees rather than to nothing, and still
        // counts as playing.
        Assert.Equal((2 - 0.05f) / 360, arc.Projectors[0].Material!.GetFloat(s_expand), 5);
        Assert.True(arc.isPlaying);
    }

    [Fact]
    public void Marks_of_one_kind_fill_each_for_itself_and_may_be_hidden_at_any_time()
    {
        // Both marks start from one material, so the differing fills below hold only if each
        // projector draws with values of its own.
        var shared = new Material("Projected");
        var (early, late) = (Make<LineIndicator>(0, 1, 2, shared), Make<LineIndicator>(0.5f, 1, 2, shared));
        (early.Scale, early.Width, late.Scale, late.Width) = (8, 2, 8, 2);
        early.OnShow();
        late.OnShow();
        Frames(48);
        Assert.Equal(0.25f, early.Projectors[0].AspectRatio, 3);
        Assert.True(early.Projectors[0].Material!.GetFloat(s_fill) > 0.4f);
        // At 0.8 s the late mark has just used up its 0.5 s delay and 0.3 s opening, so nothing is
        // filled yet.
        Assert.Equal(0, late.Projectors[0].Material!.GetFloat(s_fill));
        late.OnHide();
        // Checked frame by frame, since an update running on after OnHide could switch the
        // projector on again.
        for (var i = 0; i < 5; i++)
        {
            Frames(1);
            Assert.False(late.Projectors[0].Enabled);
        }
        Assert.True(early.isPlaying);
    }

    private static float SizeOf(GroundDecal mark) => mark.Projectors[0].OrthographicSize;

    private static T Make<T>(float delay, float progress, float life, Material? material = null) where T : TimedIndicator, new()
    {
        var owner = new SceneObject("Mark");
        owner.SetActive(false);
        new SceneObject("Projector", owner.Transform).AddComponent<Projector>().Material = material.Live() ?? new Material("Projected");
        var mark = owner.AddComponent<T>();
        (mark.delayTime, mark.showTime, mark.progressTime, mark.lifeTime) = (delay, 0.3f, progress, life);
        owner.SetActive(true);
        return mark;
    }
}
