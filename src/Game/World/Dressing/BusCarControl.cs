using System.Numerics;

namespace Game;

/// <summary>Something that goes along a way, stops for others and goes on when the way is free.</summary>
public sealed partial class BusCarControl : Component, IContactListener
{
    private const float SecondsToFullSpeed = 5, Sight = 10, Upwards = 0.007f;
    private const int FramesBetweenLooks = 10, Everything = -1;

    private static int carCounter;

    private BezierPath? roadPath;
    private BusCarState state = BusCarState.Running;
    private Renderer? _renderer;
    private float carSpeed = 1;

    /// <summary>Parts of the way in a second.</summary>
    private float carTopSpeed;
    private int charId;

    /// <summary>How far along the way it is, 0 to 1.</summary>
    private float ptIter;

    public enum BusCarState
    {
        Dead = 0,
        Running = 1,
        Stopping = 2,
        Hit = 3,
    }

    public void init(float startPt, BezierPath path, BusCarFleet carFleet)
    {
        (roadPath, ptIter, carTopSpeed) = (path, startPt, 1000 / path.Length * 0.009f);
        charId = carCounter++;
        Name = $"vehicle{charId}";
        _renderer = GetComponentInChildren<Renderer>();
    }

    /// <summary>It moves no more.</summary>
    public void crash() => state = BusCarState.Dead;

    public void OnContactEnter(Collider other, Vector3 point, Vector3 normal) => Log.Info($"collision.name:{other.Name}");

    protected override void OnFrame()
    {
        if (roadPath is null) return;
        if (state == BusCarState.Running) Drive(roadPath);
        // Not all look in the same frame.
        if (state != BusCarState.Dead && Clock.FrameNumber % FramesBetweenLooks == charId % FramesBetweenLooks) LookAhead();
    }

    private void Drive(BezierPath path)
    {
        if (_renderer is { Visible: true }) Transform.SetOnPath(path, ptIter, Vector3.UnitY);
        else Transform.Position = path.At(ptIter);
        if (carSpeed < 1) carSpeed += Clock.Delta / SecondsToFullSpeed;
        ptIter += Clock.Delta * carTopSpeed * carSpeed;
        if (ptIter > 1) ptIter = 0;
    }

    private void LookAhead()
    {
        var ahead = Transform.DirectionToWorld(new Vector3(0, Upwards, 1));
        if (!Physics.Raycast(Transform.Position, ahead, Sight, Everything, out var hit)) state = BusCarState.Running;
        else if (hit.Collider.Owner.Tag.Contains("Player") || hit.Collider.Name.Contains("vehicle")) (state, carSpeed) = (BusCarState.Stopping, 0);
    }
}
