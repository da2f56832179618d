/*
 * Checks in the 2D world that a push acts at once, gravity wins in the end, and landing is
 * reported once.
 */
using System.Numerics;

namespace Engine.Tests.Physics;

public sealed class FlatWorldTests : HeadlessHost
{
    [Fact]
    public void APushLiftsABodyThatGravityBringsDownOntoTheGround()
    {
        var ground = new SceneObject("ground").AddComponent<BoxCollider2D>();
        ground.Transform.Position = new Vector3(0, -3, 0);
        ground.Size = new Vector2(20, 1);
        var bird = new SceneObject("bird");
        bird.AddComponent<BoxCollider2D>();
        var body = bird.AddComponent<Body2D>();
        var heard = bird.AddComponent<Listener>();
        Host.Flat.Gravity = new Vector2(0, -9.81f);

        body.AddForce(new Vector2(0, 200));
        // The speed is there before a frame has run. Against a gravity of 9.81 it carries the bird
        // up about 16 / 19.62 = 0.8, hence the check for 0.4 on the way.
        Assert.Equal(4, body.Velocity.Y, 0.001);
        Frames(10);
        Assert.True(bird.Transform.Position.Y > 0.4f);
        Assert.Equal(0, heard.Contacts);
        Frames(80);
        // The count stays at one while the bird lies on the ground, as the hook reports the
        // beginning of a contact.
        Assert.Equal(1, heard.Contacts);
    }

    private sealed class Listener : Component, IFlatListener
    {
        public int Contacts { get; private set; }

        public void OnContactEnter2D(BoxCollider2D other) => Contacts++;
    }
}
