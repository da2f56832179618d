namespace Game;

/// <summary>Keeps a character and the boss that it fights in the picture.</summary>
public sealed partial class QXRaidBossCamera : DirectCamera
{
    public QXRaidBossCamera(QXCameraMan parent) => parentCamera = parent;

    /// <summary>Takes over and frames the two.</summary>
    public void SetFocusTransform(Transform followTransform, Transform bossTransform) => Unbuilt.Tell();

    /// <summary>Stands further away for a while; a <paramref name="keepTime"/> of −1 never ends.</summary>
    public void SetBossExtraDistance(float distance, float time, float keepTime) => Unbuilt.Tell();

    public void ResetBossExtraDistance() => Unbuilt.Tell();

    public void ResetCamera() => Unbuilt.Tell();
}
