/*
 * Lets a fleet send a cart from the Start to the End of a road and checks its speed, its stop
 * behind an obstacle and its going on once that is gone.
 */
using System.Numerics;

namespace Game.Tests.World.Stage;

public sealed class TrafficTests : GameHost
{
    [Fact]
    public void Whatever_has_a_way_of_its_own_goes_along_it_and_waits_behind_what_stands_there()
    {
        var road = new SceneObject("Road");
        new SceneObject("Start", road.Transform);
        new SceneObject("End", road.Transform).Transform.Position = new Vector3(0, 0, 40);
        var fleet = new SceneObject("Fleet").AddComponent<BusCarFleet>();
        (fleet.vehiclesPrefabs, fleet.roadPaths) = ([new SceneObject("Cart")], [road.Transform, null]);
        Frames(2);
        // The second road is null and must be passed over, so there is exactly one cart.
        var cart = Assert.Single(fleet.Owner.GetComponentsInChildren<BusCarControl>()).Transform;
        FramesUntil(() => cart.Position.Z is > 0 and < 10);
        var before = cart.Position.Z;
        Frames(60);
        // 60 frames are one second, which makes the speed 9 units a second.
        Assert.Equal(9, cart.Position.Z - before, 0.3f);

        var other = new SceneObject("vehicle in the way");
        other.AddComponent<BoxCollider>().Size = new Vector3(2);
        other.Transform.Position = cart.Position + new Vector3(0, 0, 6);
        // These frames give the cart time to stop; its position is taken afterwards and must then
        // stay exactly the same.
        Frames(20);
        before = cart.Position.Z;
        Frames(60);
        Assert.Equal(before, cart.Position.Z);
        EngineObject.Destroy(other);
        FramesUntil(() => cart.Position.Z > before);
    }
}
