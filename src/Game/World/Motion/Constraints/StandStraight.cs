using System.Numerics;

namespace Game;

/// <summary>Keeps an object upright, whatever it hangs on; it only turns with it.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class StandStraight : Component
{
    public void SetStandStraight()
    {
        if (Transform.Up.Near(Vector3.UnitY)) return;
        Transform.WorldRotation = Rotation.Look(Transform.Forward with { Y = 0 });
    }

    protected override void OnEnabled() => SetStandStraight();

    protected override void OnFrame() => SetStandStraight();
}
