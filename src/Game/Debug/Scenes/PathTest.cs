using System.Numerics;
using Engine.Tweens;

namespace Game;

/// <summary>Flies the main camera along a path.</summary>
public sealed partial class PathTest : Component
{
    private const float FlightSeconds = 4.5f;

    public List<Vector3> path = [];

    private BezierPath? _way;
    private float _passed;

    protected override void OnStarted() => _way = path.Count > 1 ? new BezierPath(path) : null;

    protected override void OnFrame()
    {
        if (_way is null || _passed >= FlightSeconds || Camera.Main.Live() is not { } camera) return;
        _passed = MathF.Min(FlightSeconds, _passed + Clock.Delta);
        camera.Transform.Position = _way.At(Ease.InOutQuad.Apply(_passed / FlightSeconds));
    }
}
