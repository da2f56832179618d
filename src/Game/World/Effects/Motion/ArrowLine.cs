using System.Numerics;

namespace Game;

/// <summary>An arrow that grows from one point to another and is gone when it arrives.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class ArrowLine : Component
{
    private const float ShortestShaft = 0.01f;

    public Transform? startPoint;
    public Transform? endPoint;
    public float arrivalTime = 1;

    /// <summary>How long the head is, and the shaft at scale 1.</summary>
    public float arrowConeBaseSize = 2, arrowLineBaseSize = 2;
    public Transform? arrowLine;

    private float _elapsedTime;

    public void UpdateArrow()
    {
        if (startPoint == null || endPoint == null || arrivalTime <= 0 || _elapsedTime >= arrivalTime)
        {
            EngineObject.Destroy(Owner);
            return;
        }
        var way = endPoint.Position - startPoint.Position;
        Transform.SetPositionAndRotation(startPoint.Position, Rotation.Look(way, startPoint.Up));
        if (arrowLine == null || arrowLineBaseSize <= 0) return;
        var length = (_elapsedTime / arrivalTime * way.Length() - arrowConeBaseSize) / arrowLineBaseSize;
        arrowLine.LocalScale = new Vector3(1, 1, MathF.Max(ShortestShaft, length));
    }

    protected override void OnStarted() => UpdateArrow();

    protected override void OnFrame()
    {
        _elapsedTime += Clock.Delta;
        UpdateArrow();
    }
}
