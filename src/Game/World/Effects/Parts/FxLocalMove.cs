using System.Numerics;

namespace Game;

/// <summary>Moves its object along curves around its place, drawn out by the length of a way.</summary>
public partial class FxLocalMove : Component
{
    /// <summary>What a curve is multiplied with.</summary>
    public enum DistanceRate
    {
        NONE = 0,
        DISTANCE = 1,
        SQRT_DISTANCE = 2,
    }

    private static readonly Curve s_still = new((0, 0), (1, 0));

    public DistanceRate xRateMove;
    public Curve localXMove = s_still;
    public DistanceRate yRateMove;
    public Curve localYMove = s_still;
    public DistanceRate zRateMove;
    public Curve localZMove = s_still;

    /// <summary>Looks where it moves.</summary>
    public bool rotateDirection;

    /// <summary>Each move is turned about the forward axis by this much, and by chance up to half the angle either way.</summary>
    public float zRotationCenter;
    public float zRotationAngle;

    private float playLength = 1;
    private float localTimer;
    private float moveDistanceRate;
    private float moveDistanceRateSqrt;
    private bool isProcess;
    private Quaternion zRotation = Quaternion.Identity;
    private Vector3 prevPositionVector;

    /// <param name="processTime">Seconds of the whole move.</param>
    public void SetLocalMove(float processTime, float moveDistance)
    {
        (playLength, localTimer) = (processTime, 0);
        (moveDistanceRate, moveDistanceRateSqrt) = (moveDistance, MathF.Sqrt(moveDistance));
        PlaceAt(0);
        Random();
        isProcess = true;
    }

    /// <summary>Ends where the curves end.</summary>
    public void StopProcess()
    {
        Transform.LocalPosition = PointAt(1);
        Transform.LocalRotation = Quaternion.Identity;
        isProcess = false;
    }

    /// <summary>Draws what differs from move to move.</summary>
    public virtual void Random() =>
        zRotation = Rotation.FromEuler(0, 0, zRotationCenter + (System.Random.Shared.NextSingle() - 0.5f) * zRotationAngle);

    protected override void OnLateFrame()
    {
        if (!isProcess) return;
        PlaceAt(playLength > 0 ? localTimer / playLength : 1);
        localTimer += Clock.Delta;
    }

    private void PlaceAt(float time)
    {
        if (time == 0) prevPositionVector = Vector3.Zero;
        Transform.LocalPosition = PointAt(time);
        if (!rotateDirection) return;
        var moved = Transform.Position - prevPositionVector;
        prevPositionVector = Transform.Position;
        if (moved == Vector3.Zero) Transform.LocalRotation = Quaternion.Identity;
        else Transform.WorldRotation = Rotation.Look(moved);
    }

    private Vector3 PointAt(float time) => Vector3.Transform(
        new Vector3(localXMove.At(time) * FactorOf(xRateMove), localYMove.At(time) * FactorOf(yRateMove), localZMove.At(time) * FactorOf(zRateMove)), zRotation);

    private float FactorOf(DistanceRate rate) => rate switch
    {
        DistanceRate.DISTANCE => moveDistanceRate,
        DistanceRate.SQRT_DISTANCE => moveDistanceRateSqrt,
        _ => 1,
    };
}
