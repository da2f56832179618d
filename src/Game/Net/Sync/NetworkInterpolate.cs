using System.Numerics;

namespace Game;

/// <summary>Turns movement records of one kind into a place for every frame.</summary>
public class NetworkInterpolate
{
    public Vector3 NowPosition { get; protected set; }

    /// <summary>The heading in degrees.</summary>
    public float NowRotation { get; protected set; }

    /// <summary>Where the character was when the last record came.</summary>
    public Vector3 OnLastPacketPosition { get; protected set; }

    public float OnLastPacketRotation { get; protected set; }

    public DateTime OnLastPacketTime { get; protected set; }

    /// <summary>Until then the character turns and moves into the record's course.</summary>
    public DateTime OnLastPacketLinearTime { get; protected set; }

    public NetworkTransformInterpolate? Parents { get; private set; }

    public virtual void ResetData(NetworkTransformInterpolate? parents, Vector3 pos, float rot)
    {
        (NowPosition, NowRotation, Parents) = (pos, rot, parents);
        NoteTime();
    }

    public virtual void Interpolate(bool IsDead)
    {
        var rest = (float)(OnLastPacketLinearTime - NetworkDevice.Now).TotalSeconds;
        if (rest <= 0) return;
        var part = 1 - rest / NetworkTransformInterpolate.LerpsTimeSecond;
        GetTimeInterpoliate(NetworkTransformInterpolate.LerpsTimeSecond, out var position, out var rotation);
        NowPosition = Vectors.Lerp(OnLastPacketPosition, position, part);
        NowRotation = Angles.Lerp(OnLastPacketRotation, rotation, part);
    }

    /// <summary>Where the character is so many seconds after the last record.</summary>
    public virtual void GetTimeInterpoliate(float interpolateTime, out Vector3 pos, out float rot) =>
        (pos, rot) = (OnLastPacketPosition, OnLastPacketRotation);

    /// <summary>From now on this moves the character.</summary>
    public virtual void SetInterpolate() { }

    /// <summary>Something else moves the character from now on.</summary>
    public virtual void ReleaseInterpolate() { }

    protected void NoteTime()
    {
        OnLastPacketTime = NetworkDevice.Now;
        OnLastPacketLinearTime = OnLastPacketTime + NetworkTransformInterpolate.LerpsTime;
    }
}
