/*
 * Ties an object to others through components and checks where it stands or points afterwards. Add
 * puts a component on _own and fills its fields before it is enabled; the tests then run frames
 * after each move, as the result appears when the components are updated. Two tests follow a path
 * of points, one by percentage and one at a steady pace.
 */
using System.Numerics;

namespace Game.Tests.World.Stage;

public sealed class ConstraintTests : GameHost
{
    private readonly SceneObject _own = new("own");
    private readonly SceneObject _target = new("target");
    private readonly SceneObject _other = new("other");

    [Fact]
    public void An_axis_points_at_the_target_wherever_it_goes()
    {
        var aim = Add<DirectionConstraint>(one => (one.Target, one.DirAxis) = (_target.Transform, Vector3.UnitX));
        foreach (var place in (Vector3[])[new(0, 0, 5), new(-3, 1, 2)])
        {
            _target.Transform.Position = place;
            Frames(1);
            Assert.True(Vector3.Dot(aim.Transform.Right, place.Unit()) > 0.9999f);
        }
    }

    [Fact]
    public void Who_turns_the_object_by_hand_changes_the_offset_that_is_kept()
    {
        // The offset is the object's own turn on top of the target's: 30 while the target is at 0,
        // so a target at 50 gives 50 + 30 = 80. The frame after the turn by hand is needed for the
        // offset to be taken over before the target turns.
        var turn = Add<OrientationConstraint>(one => (one.Target, one.KeepOffset) = (_target.Transform, true));
        Frames(1);
        _own.Transform.WorldRotation = Rotation.FromEuler(0, 30);
        Frames(1);
        Assert.Equal(30, turn.Offset.Y, 0.1f);
        _target.Transform.WorldRotation = Rotation.FromEuler(0, 50);
        Frames(1);
        Assert.Equal(80, _own.Transform.EulerAngles.Y, 0.1f);
    }

    /// <summary>The object stands at 4, the targets at 10 and 20.</summary>
    [Theory]
    [InlineData(true, true, 1, 10)]
    [InlineData(true, true, 0.25f, 17.5f)]
    [InlineData(true, false, 0.5f, 7)]
    [InlineData(false, true, 0.5f, 12)]
    [InlineData(false, false, 0.5f, 4)]
    public void Two_points_share_an_object(bool hasFirst, bool hasSecond, float weight, float expected)
    {
        _own.Transform.Position = new Vector3(4, 0, 0);
        _target.Transform.Position = new Vector3(10, 0, 0);
        _other.Transform.Position = new Vector3(20, 0, 0);
        // Weight is the share of TargetA: 10 × 0.25 + 20 × 0.75 = 17.5. Where one target is
        // missing, the object's start at 4 takes its place: half-way to 10 is 7, half-way to 20 is
        // 12.
        Add<TwoPointConstraint>(one => (one.TargetA, one.TargetB, one.Weight) = (hasFirst ? _target.Transform : null, hasSecond ? _other.Transform : null, weight));
        // The second frame shows that the blend still starts from 4; starting from the last result
        // would give 8.5 instead of 7.
        Frames(2);
        Assert.Equal(expected, _own.Transform.Position.X, 0.001f);
    }

    [Fact]
    public void An_object_keeps_its_distance_or_moves_twice_as_far()
    {
        _own.Transform.Position = new Vector3(1, 0, 0);
        Add<PositionConstraint>(one => one.Target = _target.Transform);
        var twice = _other.AddComponent<PositionDeltaConstraint>();
        (twice.Target, twice.Weight, twice.Enabled) = (_target.Transform, 2, false);
        twice.Enabled = true;
        Frames(1);
        Assert.Equal((1, 0), (_own.Transform.Position.X, _other.Transform.Position.X));
        _target.Transform.Position = new Vector3(3, 0, 0);
        Frames(1);
        // The target moved by 3: one object keeps its distance, 1 + 3 = 4, the other moves by 3 ×
        // 2 = 6.
        Assert.Equal((4, 6), (_own.Transform.Position.X, _other.Transform.Position.X));
    }

    [Fact]
    public void A_path_leads_through_its_points()
    {
        var path = _target.AddComponent<SplinePath>();
        for (var i = 0; i < 3; i++) path.AddControlPoint();
        for (var i = 0; i < 3; i++) path.controlPoints[i].Transform.Position = new Vector3(i * 10, 0, i % 2 * 4);
        Assert.Equal(["ControlPoint0", "ControlPoint1", "ControlPoint2"], path.controlPoints.Select(point => point.Name));
        var rider = Add<SplinePathConstraint>(one => (one.targetSplinePath, one.useRotationBasedTangent) = (path, true));
        foreach (var (percentage, point) in new[] { (50f, 1), (100f, 2) })
        {
            rider.percentage = percentage;
            Frames(1);
            Assert.True(Vector3.Distance(path.controlPoints[point].Transform.Position, _own.Transform.Position) < 0.001f);
        }
        Assert.True(_own.Transform.Forward.X > 0.5f);
        path.AddNext(path.controlPoints[0]);
        // The new point takes index 1, between the points at 0 and 10, and pushes the later ones
        // back.
        Assert.InRange(path.controlPoints[1].Transform.Position.X, 3, 7);
    }

    [Fact]
    public void A_loop_is_followed_evenly_and_past_its_end()
    {
        foreach (var place in (Vector3[])[Vector3.Zero, new(10, 0, 0)]) new SceneObject("point", _target.Transform).Transform.LocalPosition = place;
        var effect = _other.AddComponent<PathMoveEffect>();
        (effect._nodeParent, effect._targetTransform, effect._moveSpeed) = (_target.Transform, _own.Transform, 60);
        effect.StartMove();
        var farthest = 0f;
        // At 60 units and 60 frames a second, 40 frames make 40 units, two rounds of 10 there and
        // 10 back. A jump from the last point to the first would break the limit of 1.05.
        for (var i = 0; i < 40; i++)
        {
            var before = _own.Transform.Position;
            Frames(1);
            Assert.InRange(Vector3.Distance(before, _own.Transform.Position), 0, 1.05f);
            farthest = MathF.Max(farthest, _own.Transform.Position.X);
        }
        Assert.InRange(farthest, 9, 11);
    }

    private T Add<T>(Action<T> author) where T : Component, new()
    {
        // An inactive object does not enable its components, so author can set the fields first.
        _own.SetActive(false);
        var added = _own.AddComponent<T>();
        author(added);
        _own.SetActive(true);
        return added;
    }
}
