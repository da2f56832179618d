using System.Collections;
using System.Numerics;

namespace Game;

/// <summary>Shows a copy of an object at each of several points after a while.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class FX_SpawnerSingle : Component
{
    public List<Transform?> Point = [];
    public float delayPerSpawn = 1;
    public Transform? effect;

    /// <summary>Sets the copies down on what lies below them.</summary>
    public bool meshCollision;
    public float collisionOffsetY;

    /// <summary>From where the ground is looked for; copies without ground stay there.</summary>
    public float maxCollisionHeight = 10;

    private readonly List<Transform> effectLoaded = [];

    protected override void OnCreated()
    {
        if (effect == null) return;
        foreach (var point in Point)
        {
            if (point == null) continue;
            var copy = effect.Owner.Copy(point.Position, point.WorldRotation);
            copy.SetActive(false);
            copy.Transform.SetParent(Transform);
            effectLoaded.Add(copy.Transform);
        }
    }

    protected override void OnEnabled() => StartRoutine(Spawn());

    private IEnumerator Spawn()
    {
        foreach (var copy in effectLoaded) copy.Owner.SetActive(false);
        yield return Wait.Seconds(delayPerSpawn);
        foreach (var copy in effectLoaded)
        {
            copy.Owner.SetActive(true);
            if (meshCollision) SetDown(copy);
        }
    }

    private void SetDown(Transform copy)
    {
        var above = copy.Position with { Y = maxCollisionHeight };
        copy.Position = Physics.Raycast(above, -Vector3.UnitY, float.MaxValue, Physics.AllLayers, out var hit) ? above with { Y = hit.Point.Y + collisionOffsetY } : above;
    }
}
