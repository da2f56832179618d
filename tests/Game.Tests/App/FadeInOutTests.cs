/*
 * Checks how far the curtain covers the screen, from alpha 0 for clear to 1 for covered, after a
 * fade was begun and a number of frames has passed. The numbers fit 60 frames a second: 30 frames
 * bring a fade of one second to its half.
 */
namespace Game.Tests.App;

public class FadeInOutTests : GameHost
{
    private static FadeInOut Curtain => FadeInOut.current;

    [Fact]
    public void Fades_without_time_are_done_at_once()
    {
        Curtain.FadeOut(0);
        Assert.Equal(1, Curtain.alpha);
        Curtain.FadeIn(0);
        Assert.Equal(0, Curtain.alpha);
    }

    [Fact]
    public void A_new_fade_ends_the_one_before_even_in_a_paused_game()
    {
        // With the game's time standing still, the fade can only advance by real time.
        Clock.TimeScale = 0;
        Curtain.FadeOut(1);
        Frames(30);
        Assert.Equal(0.5f, Curtain.alpha, 0.02f);
        Curtain.FadeIn(1);
        Assert.Equal(1, Curtain.alpha);
        Frames(61);
        Assert.Equal(0, Curtain.alpha);
    }

    [Fact]
    public void The_screen_is_covered_for_a_while()
    {
        // Out until frame 30, covered until 90, in until 120: the asserts look at frames 60, 110
        // and 140.
        Curtain.FadeInOutWait(0.5f, 1, 0.5f);
        Frames(60);
        Assert.Equal(1, Curtain.alpha);
        Frames(50);
        Assert.InRange(Curtain.alpha, 0.1f, 0.9f);
        Frames(30);
        Assert.Equal(0, Curtain.alpha);
        Curtain.FadeInOutWait(0.5f, 1, 0.5f);
        Frames(10);
        // The given alpha must hold; a fade still running would have moved it within ten frames.
        Curtain.ForceStopFade(0.25f);
        Frames(10);
        Assert.Equal(0.25f, Curtain.alpha);
    }
}
