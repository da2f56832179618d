/*
 * Runs one particle component frame by frame and checks how many particles live, where they lie
 * and when a round ends. The constructor sets up a stream on an inactive object, each test changes
 * what it needs, and Run activates the object and ticks the host. The expected counts rest on
 * frames of 1/60 s.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Drawing;

public sealed class ParticlesTests : DrawingHost
{
    private readonly Particles _particles;

    public ParticlesTests()
    {
        var owner = new SceneObject("particles");
        // Inactive until Run, so that a test can still change the settings before the first tick.
        owner.SetActive(false);
        _particles = owner.AddComponent<Particles>();
        _particles.Rate = 60;
        _particles.StartLifetime = 0.5f;
        _particles.Duration = 1;
    }

    [Fact]
    public void ASteadyStreamHoldsAsManyAsLiveAtOnce()
    {
        Run(120);
        // 60 a second living 0.5 s makes about 30 at once.
        Assert.InRange(_particles.Count, 28, 31);
        _particles.Emits = false;
        // 31 frames outlast the lifetime of 30 frames. A looping component still counts as playing
        // with nothing left alive.
        Run(31);
        Assert.Equal((0, true), (_particles.Count, _particles.Playing));
    }

    [Fact]
    public void WhatAMovingObjectLeavesInTheWorldLiesAllAlongItsWay()
    {
        (_particles.InWorld, _particles.StartSpeed, _particles.ShapeRadius, _particles.StartSize) = (true, 0, 0, 0);
        (_particles.Rate, _particles.Emits) = (6000, false);
        // Two frames without emission pass at the origin, so the whole way to x 10 falls into the
        // one emitting frame.
        Run(2);
        _particles.Emits = true;
        _particles.Transform.Position = new Vector3(10, 0, 0);
        Run(1);
        // 6000 a second is 100 in a frame. Spread evenly from x 0 to 10 they centre near 5,
        // whereas a single heap at either end would fail the checks below.
        Assert.InRange(_particles.Count, 90, 101);
        Assert.InRange(_particles.Bounds.Center.X, 4.5f, 5.5f);
        Assert.InRange(_particles.Bounds.Size.X, 9, 10);
    }

    [Fact]
    public void ARoundWithoutLoopEndsAndItsParticlesOutliveIt()
    {
        _particles.Loops = false;
        _particles.StartDelay = 0.5f;
        Run(29);
        Assert.Equal((0, true), (_particles.Count, _particles.Playing));
        // Delay and duration take 30 + 60 frames, so after 29 + 62 = 91 the round is over, while
        // the last particles have up to 30 frames to live.
        Run(62);
        Assert.False(_particles.Playing);
        Assert.True(_particles.Alive);
        Run(32);
        Assert.False(_particles.Alive);
        _particles.Play();
        Run(60);
        Assert.True(_particles.Count > 0);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void StoppingKeepsOrClearsWhatLivesInChildrenToo(bool clear, bool alive)
    {
        var child = new SceneObject("child", _particles.Transform).AddComponent<Particles>();
        Run(30);
        _particles.Stop(clear);
        Assert.Equal((alive, alive), (_particles.Alive, child.Alive));
        Assert.False(child.Playing);
    }

    [Fact]
    public void BurstsCountFromEachRoundsBeginning()
    {
        _particles.Rate = 0;
        _particles.StartLifetime = 100;
        _particles.Bursts = [new Burst(0, 5), new Burst(0.5f, 3)];
        Run(20);
        Assert.Equal(5, _particles.Count);
        // 40 frames are 0.67 s, past the burst at 0.5 s. The 70 frames reached below are 1.17 s,
        // so the second round has begun and its first burst adds 5 to the 8.
        Run(20);
        Assert.Equal(8, _particles.Count);
        Run(30);
        Assert.Equal(13, _particles.Count);
        // Lowering the limit also removes particles that already live, from 13 down to 4.
        _particles.MaxCount = 4;
        Run(1);
        Assert.Equal(4, _particles.Count);
    }

    [Fact]
    public void UnscaledOnesFlyOnWhileTheGameStandsStill()
    {
        Run(1);
        Clock.TimeScale = 0;
        var before = _particles.Count;
        Run(10);
        Assert.Equal(before, _particles.Count);
        _particles.UnscaledTime = true;
        Run(10);
        Assert.True(_particles.Count > before);
    }

    [Fact]
    public void ScalingAChangingNumberKeepsItsCurves()
    {
        var curve = new Curve((0, 1), (1, 3));
        Assert.Equal(new Varying(2, 4), new Varying(1, 2) * 2);
        var scaled = new Varying(curve, 10) * 0.5f;
        Assert.Same(curve, scaled.MaxCurve);
        // The factor 10 is halved to 5 and the curve runs from 1 to 3, which gives 5 and 15.
        Assert.Equal((5f, 15f), (scaled.At(0, 0), scaled.At(1, 1)));
    }

    private void Run(int frames)
    {
        _particles.Owner.SetActive(true);
        for (var i = 0; i < frames; i++) Host.Tick();
    }
}
