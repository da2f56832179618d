using System.Numerics;

namespace Game;

// How far away the body is, worked out once a frame at most, since effects and plates ask all the time.
public sealed partial class ActorObject
{
    private bool _effectDistanceCheck;
    private long _cameraDistanceFrameCount = -1;
    private float _cameraDistance;
    private long _playerDistanceFrameCount = -1;
    private float _playerDistance;

    /// <summary>To the main camera; while there is none, the last distance.</summary>
    public float CameraDistance
    {
        get
        {
            if (_cameraDistanceFrameCount != Clock.FrameNumber && Camera.Main is { } camera)
                (_cameraDistance, _cameraDistanceFrameCount) = (Vector3.Distance(camera.Transform.Position, TF.Position), Clock.FrameNumber);
            return _cameraDistance;
        }
    }

    /// <summary>To the own character; while there is none, the last distance.</summary>
    public float PlayerDistance
    {
        get
        {
            if (_playerDistanceFrameCount != Clock.FrameNumber && OwnPlayer.Current is { } player)
                (_playerDistance, _playerDistanceFrameCount) = (Vector3.Distance(player.Transform.Position, TF.Position), Clock.FrameNumber);
            return _playerDistance;
        }
    }

    public bool IsInCameraDistance(float distance) => CameraDistance <= distance;

    public bool IsInPlayerDistance(float distance) => PlayerDistance <= distance;

    /// <summary>Whether the camera is near enough to show a share of what it shows of a layer.</summary>
    public bool IsInLayerCullDistance(eObjectLayer layer, float ratio)
    {
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.CameraMan.Live() is not { } cameraMan) return false;
        var distances = cameraMan.LayerCullDistances;
        var farthest = (int)layer < distances.Count ? distances[(int)layer] : 0;
        return farthest <= 0 || CameraDistance <= farthest * ratio;
    }

    /// <summary>Whether effects on the body are worth showing.</summary>
    public bool IsInEffectDistance(float ratio) => !_effectDistanceCheck || IsInLayerCullDistance(_layer, ratio);

    public void SetEffectDistanceCheck(bool isChecked) => _effectDistanceCheck = isChecked;
}
