/*
 * Drives a character with pressed keys over ground and boxes and checks its speed, its turning,
 * its footing and its allocations. The constructor begins in a town, so each test starts with a
 * standing player. Keys stay down until they are released, and Frames moves the game on between
 * measurements.
 */
using System.Numerics;
using Engine.Tests.Physics;

namespace Game.Tests.World;

public sealed class WalkTests : PlayHost
{
    public WalkTests() => Begin(eWorldType.Town, 1);

    [Fact]
    public void The_character_starts_and_stops_at_once_and_turns_where_it_walks()
    {
        var speed = TBL.PlayerTable.Character.Map_[Player._characterID].RunSpeed;
        Window.Press(Key.D);
        Frames(3);
        var before = Place;
        Frames(1);
        // At 60 frames a second one frame covers a sixtieth of the run speed, which must be
        // reached within the three frames before.
        Assert.Equal(speed / 60, Vector2.Distance(before, Place), 0.01f);
        Frames(20);
        // The key has been down for 24 frames, worth 0.4 of the speed at full pace, so the bound
        // leaves six frames to spare.
        Assert.True(Place.X > speed * 0.3f, $"The character came to {Place}.");
        Assert.InRange(Player.Transform.EulerAngles.Y, 80, 100);
        Window.Release(Key.D);
        Frames(3);
        before = Place;
        Frames(10);
        Assert.True(Vector2.Distance(before, Place) < 0.05f, "The character slides.");
    }

    /// <summary>Stairs, a slope down, and a wall that stands across the way.</summary>
    [Fact]
    public void The_character_keeps_to_the_ground_and_stops_at_walls()
    {
        // Each box grows by 0.2 while its centre rises by 0.1, so all stand on the ground and
        // their tops climb from 0.2 to 1.0. A highest point above 0.9 therefore takes the last
        // step.
        for (var step = 0; step < 5; step++) Course.Box(new Vector3(0, 0.1f + step * 0.1f, 3 + step * 0.6f), new Vector3(6, 0.2f + step * 0.2f, 0.6f));
        Course.Box(new Vector3(0, 0.05f, 8), new Vector3(6, 1, 6), pitch: 10);
        Course.Box(new Vector3(6, 2, 14), new Vector3(30, 4, 1), Course.Wall);
        Window.Press(Key.W);
        var highest = 0f;
        for (var i = 0; i < 600; i++)
        {
            Frames(1);
            highest = MathF.Max(highest, Player.Transform.Position.Y);
            Assert.InRange(Player.Transform.Position.Y, -0.05f, 1.5f);
        }
        Assert.True(highest > 0.9f, $"The character only rose to {highest}.");
        // The wall is centred at 14 and 1 thick, so its near face lies at 13.5.
        Assert.InRange(Place.Y, 12.5f, 13.5f);

        // Aslant it goes on along the wall.
        var before = Place;
        // W is still down, so the character pushes against the wall while D moves it sideways.
        Hold(Key.D, 30);
        Assert.True(Place.X > before.X + 0.5f, "The wall holds the character.");
    }

    [Fact]
    public void Walking_and_looking_allocate_nothing()
    {
        Window.Press(Key.W);
        Frames(60);
        (string Name, Action Act)[] parts =
        [
            ("Move", () => Player.Movement.Move(Vector3.UnitX)),
            ("OnAnimatorMove", Player.Movement.OnAnimatorMove),
            ("Update", () => Player.Movement.Update(Clock.Delta)),
            ("LateUpdate", () => Player.Movement.LateUpdate(Clock.Delta)),
            ("UpdateCamera", () => Follower.UpdateCamera(Clock.Delta)),
        ];
        var greedy = new List<string>();
        foreach (var (name, act) in parts)
        {
            // One call goes unmeasured, so that what is allocated only the first time does not
            // count.
            act();
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 100; i++) act();
            if (GC.GetAllocatedBytesForCurrentThread() - before is > 0 and var bytes) greedy.Add($"{name}: {bytes}");
        }
        Assert.Empty(greedy);
    }
}
