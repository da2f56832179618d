using System.Numerics;

namespace Game;

/// <summary>
/// Keeps a character and the boss that it fights in the picture: it stands behind the character as seen from the boss, the further away
/// and the higher the further apart they are, and looks at the boss.
/// </summary>
public sealed class QXRaidBossCamera : DirectCamera
{
    private const float ReturnTime = 0.5f, Forever = -1, AtOnce = 1;

    /// <summary>Nearer than this it would show the boss over the character's head, and not who stands where.</summary>
    private const float NearestView = 7;

    /// <summary>So far away it stays behind a wall that leaves it no room, and looks through.</summary>
    private const float NearestAtWalls = 5;

    /// <summary>The part of the picture's height that the character may be away from its middle.</summary>
    private const float FromMiddle = 0.33f;

    private readonly CameraShakes shakeCameras = new();
    private readonly QXCameraEffectZoom zoomCamera = new();
    private readonly CameraWalls _walls = new();
    private readonly CameraTilt _tilt = new();
    private Commander? bossCommander;
    private Commander? followCommander;
    private QXCameraSettingFov? followSettingFov;
    private QXCameraSettingFov? cameraSettingFov;
    private QXCameraSettingBoss? cameraSettingBoss;

    /// <summary>What a boss's movements add to the distance for a while.</summary>
    private float cameraExtraDistance, cameraExtraDistanceVelo, cameraExtraDistanceTarget, cameraExtraDistanceTime;
    private float cameraExtraDistanceTimer, cameraExtraDistanceKeepTime;

    public QXRaidBossCamera(QXCameraMan parent) => parentCamera = parent;

    /// <summary>False lets the camera look at places without following the bodies.</summary>
    public bool IsUpdateFollow { get; set; } = true;

    private QXCameraSettingFov CameraSettingFov =>
        followSettingFov.Live() ?? cameraSettingFov.Live() ?? QXCameraSetting.GetDefaultSetting<QXCameraSettingFov>();

    private QXCameraSettingBoss CameraSettingBoss
    {
        get
        {
            if (cameraSettingBoss == null) cameraSettingBoss = bossCommander.Live()?.GetComponentInChildren<QXCameraSettingBoss>();
            return cameraSettingBoss.Live() ?? parentCamera.Live()?.GetCameraSetting<QXCameraSettingBoss>() ?? QXCameraSetting.GetDefaultSetting<QXCameraSettingBoss>();
        }
    }

    /// <summary>Takes over and frames the two.</summary>
    public void SetFocusTransform(Transform followTransform, Transform bossTransform)
    {
        followCommander = followTransform.GetComponentInChildren<Commander>();
        bossCommander = bossTransform.GetComponentInChildren<Commander>();
        followSettingFov = followTransform.GetComponentInChildren<QXCameraSettingFov>();
        cameraSettingBoss = bossTransform.GetComponentInChildren<QXCameraSettingBoss>();
        parentCamera.Live()?.SetCamera(this, true);
        ResetCamera();
    }

    /// <summary>Stands further away for a while; a <paramref name="keepTime"/> of −1 never ends.</summary>
    public void SetBossExtraDistance(float distance, float time, float keepTime)
    {
        (cameraExtraDistanceTarget, cameraExtraDistanceTime, cameraExtraDistanceKeepTime) = (distance, time, keepTime);
        cameraExtraDistanceVelo = cameraExtraDistanceTimer = 0;
    }

    public void ResetBossExtraDistance() =>
        (cameraExtraDistanceTimer, cameraExtraDistanceTarget, cameraExtraDistanceTime, cameraExtraDistanceKeepTime) = (0, 0, ReturnTime, Forever);

    public void ResetCamera() => Move(AtOnce);

    public QXCameraAnchorRoot? GetFollowAnchor() => followCommander.Live()?.GetCameraAnchorRoot();

    public QXCameraAnchorRoot? GetBossAnchor() => bossCommander.Live()?.GetCameraAnchorRoot();

    public override void OnDetach()
    {
        cameraSettingFov = parentCamera.Live()?.GetCameraSetting<QXCameraSettingFov>();
        Global.UIManager.ReleaseCameraStick();
    }

    public override void AddZoom(float zoomFov, float zoomTime, float zoomKeepTime, float zoomEndTime)
    {
        (zoomCamera.zoomFov, zoomCamera.zoomTime, zoomCamera.zoomKeepTime, zoomCamera.zoomEndTime) = (zoomFov, zoomTime, zoomKeepTime, zoomEndTime);
        zoomCamera.StartZoom();
    }

    public override void AddShake(
        float startTime, float shakeTime, Vector3 shakeVector, float friction, QXCameraEffectShake.RandomType shakeType, float shakePurlse) =>
        shakeCameras.Add(startTime, shakeTime, shakeVector, friction, shakeType, shakePurlse);

    public override void UpdateCamera(float deltaTime)
    {
        UpdateDistance(deltaTime);
        var setting = CameraSettingFov;
        cameraFov = Math.Clamp(setting.defaultFovValue + (zoomCamera.Update(deltaTime) ? zoomCamera.zoomFovResult : 0), setting.minFov, setting.maxFov);
        if (!followCommander || !bossCommander) followCommander = bossCommander = null;
        Move(deltaTime);
    }

    private void UpdateDistance(float deltaTime)
    {
        cameraExtraDistanceTimer += deltaTime;
        var isOver = cameraExtraDistanceKeepTime != Forever && cameraExtraDistanceTimer >= cameraExtraDistanceTime + cameraExtraDistanceKeepTime;
        if (isOver) ResetBossExtraDistance();
        else cameraExtraDistance = Damp.To(cameraExtraDistance, cameraExtraDistanceTarget, ref cameraExtraDistanceVelo, cameraExtraDistanceTime, deltaTime);
    }

    private void Move(float deltaTime)
    {
        if (followCommander.Live() is not { } hero || bossCommander.Live() is not { } boss || GetFollowAnchor() is not { } anchor) return;
        anchor.UpdateAnchor(deltaTime, IsUpdateFollow);
        var (from, to) = (hero.GetPosition(), boss.GetPosition());
        var aim = to + (GetBossAnchor()?.UpdateAnchor(deltaTime, IsUpdateFollow) ?? Vector3.Zero);
        var way = to - from;
        way.Y = -MathF.Abs(way.Y);

        var setting = CameraSettingBoss;
        var distance = Math.Clamp(setting.distanceDefault + way.Length() * setting.distanceRatio, setting.minCameraDistance, setting.maxCameraDistance)
            + cameraExtraDistance;
        cameraPosition = from - way.Unit() * distance;
        cameraPosition.Y = Math.Clamp(setting.heightDefault + distance * setting.heightRatio, setting.minCameraHeight, setting.maxCameraHeight);
        var chest = from + Vector3.UnitY;
        if (parentCamera) cameraPosition = PastWalls(parentCamera, chest, deltaTime);
        cameraRotation = LookAtBoth(aim, chest);
        Shake(Vector3.Transform(shakeCameras.Update(deltaTime), cameraRotation), Vector3.Distance(chest, cameraPosition));
    }

    private Vector3 PastWalls(QXCameraMan cameraMan, Vector3 chest, float deltaTime)
    {
        var way = chest - cameraPosition;
        var distance = way.Length();
        var pitch = MathF.Atan2(-way.Y, (way with { Y = 0 }).Length()) * Rotation.Degrees;
        var yaw = QXFollowCamera.GetYAngle(way);
        pitch += _tilt.PastWalls(cameraMan, chest, pitch, yaw, MathF.Min(distance, NearestView), NearestAtWalls, deltaTime);
        return _walls.InFrontOf(cameraMan, chest, chest - CameraTilt.Forward(pitch, yaw) * distance, NearestAtWalls, deltaTime);
    }

    /// <summary>Towards the boss, or as near to it as keeps the character in the picture.</summary>
    private Quaternion LookAtBoth(Vector3 aim, Vector3 chest)
    {
        var (toBoss, toCharacter) = (Rotation.Look(aim - cameraPosition), Rotation.Look(chest - cameraPosition));
        var tooFar = Rotation.Angle(toBoss, toCharacter) - cameraFov * FromMiddle;
        return tooFar > 0 ? Rotation.Look(Vector3.Transform(Vector3.UnitZ, Rotation.Towards(toBoss, toCharacter, tooFar))) : toBoss;
    }
}
