/*
 * Checks tweens by running frames and reading what they changed. Most tests use Slide, which moves
 * the target from x = 0 to 10 and counts its Finished calls; the expected values reckon with about
 * sixty frames a second.
 */
using System.Numerics;
using Engine.Tweens;
using Engine.UI;
using Maths;

namespace Engine.Tests.Tweens;

public sealed class TweenerTests : HeadlessHost
{
    private readonly SceneObject _target;
    private int _finished;

    public TweenerTests() => _target = new SceneObject("target");

    [Fact]
    public void ArrivesExactlySwitchesItselfOffThenTells()
    {
        var tween = Slide(0.5f);
        // Looks at the tween at the moment it tells, when it must already be off.
        tween.Finished.Add(() => Assert.False(tween.Enabled));
        Frames(15);
        // Halfway through 0.5 s, near 5, with room for a frame more or less.
        Assert.InRange(_target.Transform.LocalPosition.X, 4.5f, 6);
        Frames(30);
        Assert.Equal(10, _target.Transform.LocalPosition.X);
        Assert.False(tween.Enabled);
        Assert.Equal(1, _finished);
    }

    [Fact]
    public void TurnsAboutInPlaceAndRunsBackToItsStart()
    {
        var tween = Slide(0.5f);
        Frames(15);
        var turn = _target.Transform.LocalPosition.X;
        tween.Toggle();
        Frames(1);
        // One frame covers about 10 / 30 = 0.33, so a jump to either end would fall outside.
        Assert.InRange(_target.Transform.LocalPosition.X, turn - 0.5f, turn - 0.01f);
        Frames(30);
        Assert.Equal(0, _target.Transform.LocalPosition.X);
        // Turning about is no arrival: only the return to 0 counts.
        Assert.Equal(1, _finished);
    }

    [Theory]
    [InlineData(LoopStyle.Loop, 5)]
    [InlineData(LoopStyle.PingPong, 5)]
    public void LoopsWithoutEnd(LoopStyle loop, float expected)
    {
        var tween = Slide(0.5f);
        tween.Loop = loop;
        // About 0.73 s, nearly one and a half runs: a loop is halfway up again, a ping-pong
        // halfway back, both near 5.
        Frames(44);
        Assert.Equal(expected, _target.Transform.LocalPosition.X, 0.5);
        Assert.Equal(0, _finished);
    }

    [Fact]
    public void WaitsOutItsDelayAndAppliesAtOnceWithoutDuration()
    {
        var tween = Slide(0.1f);
        tween.Rewind();
        tween.Delay = 0.5f;
        // About 0.33 s, still within the delay. The next 30 frames pass both the delay and the 0.1
        // s run.
        Frames(20);
        Assert.InRange(_target.Transform.LocalPosition.X, 0, 2);
        Frames(30);
        Assert.Equal(10, _target.Transform.LocalPosition.X);

        TweenPosition.Begin(_target, 0, new Vector3(3, 0, 0));
        // No frame has run since Begin, so a zero duration must apply the value within the call.
        Assert.Equal(3, _target.Transform.LocalPosition.X);
    }

    [Fact]
    public void ReadyMadeTweensChangeWhatTheirObjectShows()
    {
        var rect = _target.AddComponent<Rect>();
        var image = _target.AddComponent<Image>();
        TweenWidth.Begin(rect, 0, 250);
        TweenAnchoredPosition.Begin(rect, 0, new Vector2(5, 6));
        TweenColor.Begin(_target, 0, new Color(1, 0, 0, 0), keepsAlpha: true);
        // The colour given had alpha 0, but the image keeps its own. The height stays 100 when
        // only the width is tweened.
        Assert.Equal((250, 100, new Vector2(5, 6), new Color(1, 0, 0)), (rect.Width, rect.Height, rect.AnchoredPosition, image.Color));

        var fade = TweenAlpha.Begin(_target, 0.5f, 0);
        Frames(15);
        Assert.InRange(image.Color.A, 0.4f, 0.55f);
        var group = _target.AddComponent<CanvasGroup>();
        // The same tween is used again, and now that a CanvasGroup exists it drives that, leaving
        // the image's alpha where it stood.
        Assert.Same(fade, TweenAlpha.Begin(_target, 0, 0.25f));
        Assert.Equal(0.25f, group.Alpha);
        Assert.True(image.Color.A > 0.4f);
    }

    [Fact]
    public void EveryEaseBeginsAndEndsWhereItShould()
    {
        // Runs over the enum itself, so an ease added later is checked as well.
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, ease.Apply(0), 0.002);
            Assert.Equal(1, ease.Apply(1), 0.002);
        }
    }

    private TweenPosition Slide(float seconds)
    {
        var tween = TweenPosition.Begin(_target, seconds, new Vector3(10, 0, 0));
        tween.Finished.Add(() => _finished++);
        return tween;
    }
}
