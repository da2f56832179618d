/*
 * Checks what colliders report when they meet. A Listener component sits on the object under test
 * and writes each trigger or contact call as text into one list, so the tests can check order as
 * well as number. The first test sends a Walker through a trigger, the second drops a rigid body
 * onto the ground.
 */
using System.Numerics;

namespace Engine.Tests.Physics;

public sealed class MeetingTests : HeadlessHost
{
    [Fact]
    public void AWalkerEntersATriggerOnceStaysAndLeavesOnce()
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        // Spans x from 2.5 to 3.5; with the walker's radius of 0.4 they touch from 2.1 to 3.9.
        // Being a trigger, it doesn't hold the walker up.
        var portal = Course.Box(new Vector3(3, 1, 0), new Vector3(1, 2, 4), 0);
        portal.IsTrigger = true;
        var heard = portal.Owner.AddComponent<Listener>();
        var walker = Walker.At(new Vector3(0, 0.05f, 0));
        walker.Wish = new Vector3(5, 0, 0);
        Frames(90);

        Assert.Equal("enter", heard.Calls[0]);
        Assert.Equal("exit", heard.Calls[^1]);
        Assert.True(heard.Calls.Count > 10);
        // Between the first and the last call nothing but "stay" may come: a second enter or an
        // early exit would mean that the contact flickered.
        Assert.All(heard.Calls[1..^1], call => Assert.Equal("stay", call));
    }

    [Fact]
    public void SolidBodiesReportTheContactWithItsNormal()
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        var ball = new SceneObject("ball") { Layer = 12 };
        ball.Transform.Position = new Vector3(0, 3, 0);
        ball.AddComponent<SphereCollider>();
        ball.AddComponent<RigidBody>();
        var heard = ball.AddComponent<Listener>();
        Frames(300);

        // The normal points from the ground to the ball. It is compared as text, so it must print
        // as exactly (0, 1, 0), with no tolerance.
        Assert.StartsWith("contact <0, 1, 0>", heard.Calls[0]);
        Assert.Equal(0.5f, ball.Transform.Position.Y, 0.05);
    }

    private sealed class Listener : Component, ITriggerListener, IContactListener
    {
        public List<string> Calls { get; } = [];

        public void OnTriggerEnter(Collider other) => Calls.Add("enter");

        public void OnTriggerStay(Collider other) => Calls.Add("stay");

        public void OnTriggerExit(Collider other) => Calls.Add("exit");

        public void OnContactEnter(Collider other, Vector3 point, Vector3 normal) => Calls.Add($"contact {normal}");
    }
}
