using System.Numerics;

namespace Game;

/// <summary>The shakes of one camera, which add up. Records that have ended are taken again.</summary>
public sealed class CameraShakes
{
    private readonly List<QXCameraEffectShake> _shakes = [];

    public int Count => _shakes.Count;

    public void Add(
        float startTime, float shakeTime, Vector3 shakeVector, float friction, QXCameraEffectShake.RandomType shakeType, float shakePurlse)
    {
        var shake = TakeEnded();
        shake.startTime = startTime;
        shake.shakeTime = shakeTime;
        shake.shakeVector = shakeVector;
        shake.friction = friction;
        shake.shakeType = shakeType;
        shake.shakePurlse = shakePurlse;
        shake.StartShake();
    }

    /// <summary>Goes on by a frame and answers the offset of all.</summary>
    public Vector3 Update(float deltaTime)
    {
        var offset = Vector3.Zero;
        foreach (var shake in _shakes)
            if (shake.Update(deltaTime)) offset += shake.shakeVectorResult;
        return offset;
    }

    private QXCameraEffectShake TakeEnded()
    {
        foreach (var shake in _shakes)
            if (shake.shakeEnd) return shake;
        var added = new QXCameraEffectShake();
        _shakes.Add(added);
        return added;
    }
}
