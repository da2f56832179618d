using System.Numerics;
using Engine.Tweens;

namespace Game;

/// <summary>Flies the main camera from the first point of a path to the last; the others draw it towards themselves.</summary>
[Waiting("Developers put it into scenes of their own.")]
public sealed partial class PathTest : Component
{
    private const float FlightSeconds = 4.5f;

    public List<Vector3> path = [];

    private Vector3[] _points = [];
    private float _passed;

    protected override void OnStarted() => _points = new Vector3[path.Count];

    protected override void OnFrame()
    {
        if (_points.Length == 0 || _passed >= FlightSeconds || Camera.Main.Live() is not { } camera) return;
        _passed = MathF.Min(FlightSeconds, _passed + Clock.Delta);
        camera.Transform.Position = At(Ease.InOutQuad.Apply(_passed / FlightSeconds));
    }

    /// <summary>Between each two points, then between what that gives, until one is left.</summary>
    private Vector3 At(float way)
    {
        path.CopyTo(_points);
        for (var last = _points.Length - 1; last > 0; last--)
            for (var i = 0; i < last; i++) _points[i] = Vector3.Lerp(_points[i], _points[i + 1], way);
        return _points[0];
    }
}
