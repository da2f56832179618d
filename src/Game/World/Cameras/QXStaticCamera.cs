namespace Game;

/// <summary>Stands still and looks as it was told to.</summary>
public sealed class QXStaticCamera : DirectCamera
{
    public QXStaticCamera(QXCameraMan parent) => parentCamera = parent;

    private static QXCameraSettingFov CameraSettingFov => QXCameraSetting.GetDefaultSetting<QXCameraSettingFov>();

    /// <summary>Takes over and stands where this does.</summary>
    public void SetTarget(Transform tf)
    {
        parentCamera.Live()?.SetCamera(this, true);
        (cameraPosition, cameraRotation, cameraFov) = (tf.Position, tf.WorldRotation, CameraSettingFov.defaultFovValue);
    }
}
