/*
 * Drives a Walker through small courses of boxes, triangles and capsules and checks where its
 * CharacterMotor lets it go. A test builds the course, places the walker with Walker.At, sets Wish
 * to the wanted velocity, runs frames and then checks position or footing, in the long tests after
 * each frame. Crab makes round bodies that the walker must not stand on. Heights follow from the
 * boxes: a ground box centred at -0.5 with a height of 1 has its top at 0, and the walker's
 * position is at its feet.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Physics;

public sealed class CharacterMotorTests : HeadlessHost
{
    [Fact]
    public void WalksOverHillsWithoutFallingThroughOrSticking()
    {
        static float Height(float x, float z) => MathF.Sin(x * 0.4f) * 1.2f + MathF.Cos(z * 0.5f) * 0.8f;
        Course.Hills(Height);
        var walker = Walker.At(new Vector3(2, 4, 2));
        // Lets the walker drop from height 4 onto the hills before it sets off, since footing is
        // checked from the first walking frame.
        Frames(60);
        walker.Wish = new Vector3(4, 0, 3);
        for (var frame = 0; frame < 460; frame++)
        {
            Frames(1);
            var at = walker.Transform.Position;
            // A round capsule bottom on a slope touches beside its middle, so the feet may stand
            // somewhat above the ground right below them; hence the wider margin upwards.
            Assert.InRange(at.Y, Height(at.X, at.Z) - 0.15f, Height(at.X, at.Z) + 0.35f);
            Assert.True(walker.Motor.IsOnStableGround, $"lost the ground in frame {frame} at {at}");
        }
        Assert.InRange(walker.Transform.Position.X, 29, 33);
    }

    [Theory]
    [InlineData(0.3f, true)]
    [InlineData(0.8f, false)]
    public void ClimbsStepsUpToItsStepHeight(float height, bool climbs)
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        // The top lies at the given height and the near edge at x = 2, so x > 3 is reached only by
        // getting onto the step.
        Course.Box(new Vector3(5, height - 0.5f, 0), new Vector3(6, 1, 10));
        var walker = Walker.At(new Vector3(0, 0.05f, 0));
        walker.Wish = new Vector3(3, 0, 0);
        Frames(90);
        Assert.Equal(climbs, walker.Transform.Position.X > 3);
        Assert.Equal(climbs ? height : 0, walker.Transform.Position.Y, 0.05);
    }

    [Theory]
    [InlineData(0.25f)]
    [InlineData(0.7f)]
    public void GoesRoundWhatIsNoFootingAndNeverOntoIt(float radius)
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        var crab = Crab(radius);
        // A little off the walker's line in z, so that the two do not meet exactly head on.
        crab.Transform.Position = new Vector3(3, radius, 0.1f);
        var walker = Walker.At(new Vector3(0, 0.05f, 0));
        walker.Wish = new Vector3(3, 0, 0);
        for (var frame = 0; frame < 240; frame++)
        {
            Frames(1);
            Assert.InRange(walker.Transform.Position.Y, -0.05f, 0.1f);
        }
        Assert.InRange(walker.Transform.Position.X, 5, 13);

        // Whoever comes down on it slips off.
        walker.Wish = Vector3.Zero;
        // Puts the feet at the very top of the crab, at twice its radius, and slightly off its
        // middle.
        walker.Motor.SetPosition(crab.Transform.Position + new Vector3(0.05f, radius, 0));
        Frames(90);
        Assert.InRange(walker.Transform.Position.Y, -0.05f, 0.1f);
        Assert.True(Vector3.Distance(walker.Transform.Position, crab.Transform.Position with { Y = 0 }) > radius);
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(70, false)]
    public void WalksUpSlopesThatAreNotTooSteep(float degrees, bool climbs)
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        // The negative pitch raises the far end, and the near end lies buried in the ground, so
        // there is no lip to climb. At 30 degrees the slope leaves the ground at z = 6 - 0.5 / sin
        // 30 = 5.
        Course.Box(new Vector3(0, 0, 6), new Vector3(10, 1, 12), Course.Ground, -degrees);
        var walker = Walker.At(new Vector3(0, 0.05f, -3));
        walker.Wish = new Vector3(0, 0, 3);
        Frames(270);
        Assert.Equal(climbs, walker.Transform.Position.Y > 1);
    }

    [Fact]
    public void SlidesAlongWallsAndStopsInCorners()
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        Course.Box(new Vector3(5, 1, 0), new Vector3(1, 4, 40), Course.Wall);
        Course.Box(new Vector3(0, 1, 8), new Vector3(40, 4, 1), Course.Wall);
        var walker = Walker.At(new Vector3(0, 0.05f, 0));
        walker.Wish = new Vector3(3, 0, 2);
        Frames(60);
        Frames(300);
        var corner = walker.Transform.Position;
        // The wall's face is at 5 - 0.5 = 4.5 and the capsule's radius is 0.4, which leaves 4.1;
        // likewise 8 - 0.5 - 0.4 = 7.1 in z.
        Assert.Equal(4.1f, corner.X, 0.05);
        Assert.Equal(7.1f, corner.Z, 0.05);
        Frames(60);
        // Still pushing into the corner, the walker must rest there and not tremble or creep.
        Assert.True(Vector3.Distance(corner, walker.Transform.Position) < 0.01f);
    }

    /// <summary>He stopped dead where a step had ended a hair's breadth from the wall, and lost the ground.</summary>
    [Fact]
    public void RunsAlongAWallWithoutStopping()
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        var wall = Course.Box(Vector3.Zero, new Vector3(30, 4, 0.6f), Course.Wall);
        var walker = Walker.At(Vector3.Zero);
        // Repeats the run with the whole scene turned in steps of 3 degrees, as rounding differs
        // with the direction of the wall.
        for (var degrees = 0; degrees < 360; degrees += 3)
        {
            var turn = Rotation.FromEuler(0, degrees);
            wall.Transform.SetPositionAndRotation(Vector3.Transform(new Vector3(0, 2, 3), turn), turn);
            // Seen along the wall, its face is at z = 2.7 and contact comes at 2.3, so the walker
            // starts 0.2 away from it.
            walker.Motor.SetPosition(Vector3.Transform(new Vector3(-4, 0.02f, 2.1f), turn));
            // The speed towards the wall varies with the angle from 0.1 to 0.55, so the walker
            // meets the wall after steps of different lengths.
            walker.Wish = Vector3.Transform(new Vector3(4.4f, 0, 0.1f + degrees % 10 * 0.05f), turn);
            Frames(2);
            for (var frame = 0; frame < 100; frame++)
            {
                var before = walker.Transform.Position;
                Frames(1);
                var step = Vector3.Distance(before, walker.Transform.Position);
                Assert.True(step > 0.05f && walker.Motor.IsOnStableGround, $"a step of {step} m in frame {frame}, the wall turned by {degrees} degrees");
            }
        }
    }

    [Fact]
    public void IsPushedOutOfWhatItIsPlacedIn()
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        Course.Box(new Vector3(0, 1, 0), new Vector3(1, 4, 20), Course.Wall);
        var walker = Walker.At(new Vector3(0.3f, 0.05f, 0));
        Frames(5);
        // The wall reaches from -0.5 to 0.5. From 0.3 the shorter way out is to the right, to 0.5
        // plus the radius of 0.4.
        Assert.InRange(walker.Transform.Position.X, 0.9f, 1);
    }

    [Fact]
    public void IsNotPushedThroughAWallByWhatComesOverIt()
    {
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        Course.Box(new Vector3(3, 1, 0), new Vector3(0.6f, 4, 20), Course.Wall);
        var walker = Walker.At(new Vector3(2, 0.05f, 0));
        Frames(2);
        // The giant covers x from -0.8 to 3.2 and so the wall as well. Its nearest side is the
        // right one, but that way leads through the wall, whose face at 2.7 holds the walker at
        // about 2.3.
        var giant = Course.Box(new Vector3(1.2f, 1, 0), new Vector3(4, 4, 20), Course.Wall);
        Frames(10);
        Assert.InRange(walker.Transform.Position.X, 1, 2.4f);
        EngineObject.Destroy(giant);
        Frames(2);
        // Once the giant is gone the walker must be able to walk away, which shows that it was not
        // left stuck.
        walker.Wish = new Vector3(-3, 0, 0);
        Frames(60);
        Assert.True(walker.Transform.Position.X < 0);
    }

    /// <summary>It was, once in an hour of it: out of a dungeon's room, to which nobody finds back.</summary>
    [Fact]
    public void IsNotPressedOutOfARoomByABody()
    {
        const float room = 5;
        Course.Box(new Vector3(0, -0.5f, 0), new Vector3(40, 1, 40));
        foreach (var side in (float[])[-room, room])
        {
            Course.Box(new Vector3(side, 2, 0), new Vector3(0.6f, 4, 2 * room), Course.Wall);
            // One metre longer than the side walls, so that the corners are closed.
            Course.Box(new Vector3(0, 2, side), new Vector3(2 * room + 1, 4, 0.6f), Course.Wall);
        }
        var random = new Random(1);
        CapsuleCollider[] crabs = [Crab(0.3f), Crab(0.6f), Crab(1), Crab(1.6f)];
        var walker = Walker.At(new Vector3(0, 0.05f, 0));
        for (var frame = 0; frame < 5000; frame++)
        {
            // Every 40 frames comes a new direction with a speed of 0, 3 or 6. The seed is fixed,
            // so a failing frame can be reached again.
            if (frame % 40 == 0) walker.Wish = Vector3.Transform(new Vector3(0, 0, random.Next(3) * 3), Quaternion.CreateFromAxisAngle(Vector3.UnitY, random.NextSingle() * MathF.Tau));
            foreach (var crab in crabs)
            {
                var way = (walker.Transform.Position - crab.Transform.Position) with { Y = 0 };
                // Crabs are moved through their transforms, so walls don't stop them and they can
                // press the walker from any side. The distance check keeps Normalize from dividing
                // by a length near zero, which would give NaN.
                if (way.Length() > 0.1f) crab.Transform.Position += Vector3.Normalize(way) * 0.06f * random.NextSingle();
                if (random.Next(300) == 0) crab.Transform.Position = new Vector3(random.NextSingle() * 8 - 4, crab.Radius, random.NextSingle() * 8 - 4);
            }
            Frames(1);
            var at = Vector3.Abs(walker.Transform.Position);
            // The limit is the middle of the walls, whose inner faces are at 4.7.
            Assert.True(MathF.Max(at.X, at.Z) < room, $"out of it in frame {frame} at {at}");
        }
    }

    private static CapsuleCollider Crab(float radius)
    {
        var crab = new SceneObject("crab") { Layer = Course.Crab }.AddComponent<CapsuleCollider>();
        // Rests on ground at height 0. With a height of twice the radius the capsule is a sphere,
        // so it has no flat or straight part.
        crab.Transform.Position = new Vector3(radius, radius, 1);
        (crab.Radius, crab.Height) = (radius, 2 * radius);
        return crab;
    }
}
