using System.Numerics;

namespace Game;

/// <summary>Lets a thing that has no motion of its own rock for a moment, as if somebody had laid hands on it.</summary>
public sealed partial class Rocking : Component
{
    private const float Seconds = 0.9f, Rounds = 3, Widest = 0.09f;

    private float _time;

    public static void Begin(Component? thing)
    {
        if (thing == null) return;
        var rocking = thing.GetComponent<Rocking>().Live() ?? thing.Owner.AddComponent<Rocking>();
        (rocking._time, rocking.Enabled) = (0, true);
    }

    protected override void OnFrame()
    {
        _time = MathF.Min(_time + Clock.Delta, Seconds);
        var left = 1 - _time / Seconds;
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Widest * left * MathF.Sin(_time / Seconds * Rounds * MathF.Tau));
        if (left == 0) Enabled = false;
    }
}
