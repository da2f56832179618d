/*
 * Checks which animation events are raised as a clip moves on, and that root movement is reported
 * to listeners. The first test calls FireAniEvent directly with two moments, the others let a
 * Puppet's animator play. Events arrive at Hear, which notes their parameter in _heard.
 */
namespace Game.Tests.World.Motion;

public sealed class ActorAnimEventTests : GameHost
{
    private readonly List<string> _heard = [];

    /// <summary>
    /// The start of a span counts and its end does not: 0.4 to 0.5 raises nothing, 0.5 to 0.6
    /// raises "middle". After a wrap to exactly 0 the new pass is still empty, so only "end" is
    /// heard.
    /// </summary>
    [Theory]
    [InlineData(0, 0.2f, "start")]
    [InlineData(0.2f, 0.2f, "")]
    [InlineData(0.4f, 0.5f, "")]
    [InlineData(0.5f, 0.6f, "middle")]
    // The clip began again: the rest of the old pass, then the new one up to its time.
    [InlineData(0.9f, 0.1f, "end start")]
    [InlineData(0.6f, 0f, "end")]
    public void WhatLiesBetweenTwoMomentsHappens(float from, float to, string happens)
    {
        var puppet = new Puppet(null, Call("start", 0), Call("middle", 0.5f), Call("end", 1));
        puppet.Events.AniEvent0String += Hear;
        puppet.Events.FireAniEvent(TextHash.Of("Walk"), 1, from, to);
        Assert.Equal(happens, string.Join(' ', _heard));
    }

    [Fact]
    public void EveryPassOfAClipRaisesEachEventOnce()
    {
        var puppet = new Puppet(Puppet.Controller([], Puppet.Clip("Walk", 1, loop: true)), Call("left", 0), Call("right", 0.5f));
        // The clip loops and stops being watched at 4.9, within the fifth pass, so both events are
        // due five times and a sixth "left" is not.
        puppet.Events.AniEvent0String += Hear;
        while (puppet.Animator.CurrentState().NormalizedTime < 4.9f) Host.Tick();
        Assert.Equal([.. Enumerable.Repeat((string[])["left", "right"], 5).SelectMany(pass => pass)], _heard);
    }

    [Fact]
    public void ABodyIsMovedByWhoeverListens()
    {
        // The root moves one metre in z per second, so the distance summed up must equal the time
        // passed.
        var clip = new AnimationClip("Walk", 31, 30, loop: true) { RootPositions = [.. Enumerable.Range(0, 31).Select(i => new System.Numerics.Vector3(0, 0, i / 30f))] };
        var puppet = new Puppet(Puppet.Controller([], clip)).SetUp();
        var way = 0f;
        puppet.Events.MoveEvent += () => way += puppet.Animator.DeltaPosition.Z;
        var begun = Clock.GameTime;
        Frames(90);
        Assert.Equal(Clock.GameTime - begun, way, 0.05);
        // The animator only offers its movement; its own transform stays where it was.
        Assert.Equal(0, puppet.Animator.Transform.Position.Z);
    }

    /// <summary>
    /// The function name decides which event of ActorAnimEvent is raised, here AniEvent0String.
    /// </summary>
    private static AniEvent Call(string name, float time) =>
        new() { animationName = "Walk", eventTime = time, eventFunctionName = "OnAnimationEvent0String", eventFuctionParameter = name };

    private void Hear(AniEvent aniEvent) => _heard.Add(aniEvent.eventFuctionParameter);
}
