using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>Moves a character straight to a point, where it arrives when the server says.</summary>
public class NetworkPointToPointTransformRecv : NetworkInterpolate
{
    private const float AtOnce = 0.01f;

    /// <summary>Only gives the direction to look in: the way begins where the character is.</summary>
    public Vector3 DeparturePosition { get; private set; }

    public Vector3 ArrivalPosition { get; private set; }

    /// <summary>Seconds from the record's coming to the arrival.</summary>
    public float ArrivalTime { get; private set; }

    public float setRotation { get; private set; }

    public void ProcessPointToPoint(PointToPointTransform record, Vector3 nowPosition, float nowRotation)
    {
        (NowPosition, NowRotation) = (OnLastPacketPosition, OnLastPacketRotation) = (nowPosition, nowRotation);
        NoteTime();
        (DeparturePosition, ArrivalPosition) = (record.DeparturePosition, record.ArrivalPosition);
        var way = ArrivalPosition - DeparturePosition;
        setRotation = Rotation.Look(way with { Y = 0 }).ToEuler().Y;
        ArrivalTime = (float)TimeSpan.FromTicks(record.ArrivalTime - OnLastPacketTime.Ticks).TotalSeconds;
        if (ArrivalTime <= 0) (DeparturePosition, ArrivalTime) = (ArrivalPosition, AtOnce);
    }

    public override void Interpolate(bool IsDead)
    {
        if (IsDead) return;
        GetTimeInterpoliate((float)(NetworkDevice.Now - OnLastPacketTime).TotalSeconds, out var position, out var rotation);
        (NowPosition, NowRotation) = (position, rotation);
    }

    public override void GetTimeInterpoliate(float interpolateTime, out Vector3 pos, out float rot) =>
        (pos, rot) = (Vectors.Lerp(OnLastPacketPosition, ArrivalPosition, interpolateTime / ArrivalTime), setRotation);
}
