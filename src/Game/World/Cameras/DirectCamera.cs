using System.Numerics;

namespace Game;

/// <summary>Says where the world's camera stands and what it sees; <see cref="QXCameraMan"/> carries it out.</summary>
public abstract class DirectCamera
{
    /// <summary>The pose and the field of view that this camera wants in the present frame.</summary>
    public Vector3 cameraPosition;
    public Quaternion cameraRotation = Quaternion.Identity;
    public float cameraFov;

    /// <summary>About how many seconds the picture lags behind a new field of view.</summary>
    public float cameraDampingFOVTime;
    public QXCameraMan? parentCamera;

    /// <summary>How far the finished picture swings, each metre before the camera: in the low quality it shakes instead of the camera.</summary>
    public Vector3 pictureShake;

    public virtual void UpdateCamera(float deltaTime) { }

    public virtual void OnAttach(QXCameraMan qxCamera) => parentCamera = qxCamera;

    /// <summary>Called on the active camera when the world's camera goes.</summary>
    public virtual void OnDetach() { }

    /// <param name="zoomFov">Degrees added to the field of view.</param>
    /// <param name="zoomTime">Seconds until all of them are.</param>
    public virtual void AddZoom(float zoomFov, float zoomTime, float zoomKeepTime, float zoomEndTime) { }

    /// <param name="startTime">Seconds before it begins.</param>
    /// <param name="shakeVector">How far it swings along each axis.</param>
    /// <param name="shakePurlse">Swings a second.</param>
    public virtual void AddShake(
        float startTime, float shakeTime, Vector3 shakeVector, float friction, QXCameraEffectShake.RandomType shakeType, float shakePurlse)
    { }

    /// <param name="distance">To what the camera shows.</param>
    protected void Shake(Vector3 offset, float distance)
    {
        var isPicture = DrawQuality.Index == 0;
        pictureShake = isPicture ? offset / MathF.Max(distance, 1) : Vector3.Zero;
        if (!isPicture) cameraPosition += offset;
    }
}
