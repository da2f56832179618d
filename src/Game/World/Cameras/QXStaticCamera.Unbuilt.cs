namespace Game;

/// <summary>Stands still and looks as it was told to.</summary>
public sealed partial class QXStaticCamera : DirectCamera
{
    public QXStaticCamera(QXCameraMan parent) => parentCamera = parent;

    /// <summary>Takes over and stands where this does.</summary>
    public void SetTarget(Transform tf) => Unbuilt.Tell();
}
