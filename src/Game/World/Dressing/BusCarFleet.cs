using System.Numerics;

namespace Game;

/// <summary>Lets carts, boats and whatever else has a way of its own go up and down their ways, all in even distances.</summary>
public sealed partial class BusCarFleet : Component
{
    private const float PerUnit = 0.015f * 1.5f, Scatter = 0.8f;

    public SceneObject?[] vehiclesPrefabs = [];

    /// <summary>The children of each are the points of a way.</summary>
    public Transform?[] roadPaths = [];

    protected override void OnStarted()
    {
        if (vehiclesPrefabs.Length == 0) return;
        foreach (var road in roadPaths)
        {
            if (road.Live() is not { ChildCount: > 1 } points) continue;
            var path = new BezierPath([.. Enumerable.Range(0, points.ChildCount).Select(index => points.GetChild(index).Position)]);
            var count = path.Length * PerUnit;
            for (var i = 0; i < count; i++) Send(path, Dice.Range(0, Scatter / count) + i / count);
        }
    }

    private void Send(BezierPath path, float start)
    {
        if (vehiclesPrefabs[Dice.Range(0, vehiclesPrefabs.Length)].Live() is not { } template) return;
        var vehicle = template.Copy(Transform);
        vehicle.Transform.SetPositionAndRotation(Transform.Position, Transform.WorldRotation);
        vehicle.AddComponent<BusCarControl>().init(start, path, this);
    }
}
