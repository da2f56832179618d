using System.Drawing;
using System.Numerics;

namespace Game;

/// <summary>
/// Carries the world's camera. At any time one <see cref="DirectCamera"/> at most says where it stands; this moves it there once
/// everything else has moved.
/// </summary>
[StepOrder(100)]
public partial class QXCameraMan : Component
{
    private static readonly float[] s_noCullDistances = new float[32];

    [Authored] private HDROutput? _hdrOutput;
    [Authored] private float[] _layerCullDistances = new float[32];

    private Camera? _camera;
    private Vector3 _cameraPosition;
    private Quaternion _cameraRotation = Quaternion.Identity;
    private float _cameraFOV = 45;
    private float _cameraFovVelocity;
    private DirectCamera? _directCamera;

    public Camera? Camera => _camera.Live();

    public HDROutput? HDROutput => _hdrOutput.Live();

    public Transform TF => Transform;

    /// <summary>What moves in the picture; the own transform unless a cut scene lent another.</summary>
    public Transform? CameraTF
    {
        get => field.Live();
        set;
    }

    /// <summary>The layers that are seen as long as no screen hides the world.</summary>
    public int DefaultCullingMask { get; private set; } = ~0;

    /// <summary>How far each layer is drawn; 0 has no limit of its own.</summary>
    public IReadOnlyList<float> LayerCullDistances => _layerCullDistances;

    /// <summary>How near the camera still draws.</summary>
    public float FrustumNear => _camera ? _camera.Near : 0.1f;

    public float CameraFOV
    {
        get => _cameraFOV;
        set
        {
            if (value == _cameraFOV) return;
            _cameraFOV = value;
            if (_camera) _camera.FieldOfView = value;
        }
    }

    /// <param name="cameraReset">Takes over its pose and view at once instead of easing towards the view.</param>
    public void SetCamera(DirectCamera setCamera, bool cameraReset)
    {
        _directCamera = setCamera;
        setCamera.OnAttach(this);
        if (!cameraReset) return;
        (_cameraPosition, _cameraRotation) = (setCamera.cameraPosition, setCamera.cameraRotation);
        CameraFOV = setCamera.cameraFov;
        _cameraFovVelocity = 0;
    }

    /// <inheritdoc cref="DirectCamera.AddShake"/>
    public void AddShake(
        float startTime, float shakeTime, Vector3 shakeVector, float friction, QXCameraEffectShake.RandomType shakeType, float shakePurlse) =>
        _directCamera?.AddShake(startTime, shakeTime, shakeVector, friction, shakeType, shakePurlse);

    /// <inheritdoc cref="DirectCamera.AddZoom"/>
    public void AddZoom(float zoomFov, float zoomTime, float zoomKeepTime, float zoomEndTime) =>
        _directCamera?.AddZoom(zoomFov, zoomTime, zoomKeepTime, zoomEndTime);

    /// <summary>Whether distant things of each layer are left out of the picture.</summary>
    public void CullObject(bool isCull)
    {
        if (_camera) (isCull ? _layerCullDistances : s_noCullDistances).CopyTo(_camera.LayerDistances, 0);
    }

    /// <summary>Whether a character may be in the picture.</summary>
    /// <param name="farDist">Beyond this it does not count as seen; 1 and less leave that to the camera.</param>
    public bool CheckFrustumCulling(float farDist, Commander? target)
    {
        if (Camera.Main is not { } camera || !target || target.Collider.Live() is not { } collider) return false;
        var far = camera.Far;
        if (farDist > 1) camera.Far = farDist;
        var seen = camera.Sees(collider.Bounds);
        camera.Far = far;
        return seen;
    }

    /// <summary>The level's setting, else the camera's own.</summary>
    public T? GetCameraSetting<T>() where T : QXCameraSetting =>
        Level.Instance.Live()?.GetComponent<T>() is { } ofLevel ? ofLevel : GetComponent<T>();

    protected override void OnCreated()
    {
        _camera = GetComponent<Camera>();
        CameraTF = _camera ? _camera.Transform : null;
        if (_layerCullDistances.Length != 32) Array.Resize(ref _layerCullDistances, 32);
        CullObject(true);
        if (!_camera) return;
        _camera.FieldOfView = _cameraFOV;
        DefaultCullingMask = _camera.Layers;
    }

    protected override void OnLateFrame()
    {
        if (_directCamera is null) return;
        _directCamera.UpdateCamera(Clock.SmoothDelta);
        (_cameraPosition, _cameraRotation) = (_directCamera.cameraPosition, _directCamera.cameraRotation);
        CameraTF?.SetPositionAndRotation(_cameraPosition, _cameraRotation);
        CameraFOV = Damp.To(_cameraFOV, _directCamera.cameraFov, ref _cameraFovVelocity, _directCamera.cameraDampingFOVTime, Clock.Delta);
        if (!_camera) return;
        _camera.Shift = PixelsOf(_directCamera.pictureShake);
        if (OwnPlayer.Current is { } player) _camera.Focus = player.GetPosition() + Vector3.UnitY;
    }

    /// <summary>Whatever the camera moves towards moves the other way in the picture.</summary>
    private Size PixelsOf(Vector3 shake)
    {
        if (shake == Vector3.Zero) return default;
        var aside = Vector3.Transform(shake, Quaternion.Conjugate(_cameraRotation)) * (_camera!.PixelHeight * _camera.ProjectionMatrix.M22 / -2);
        return new Size((int)MathF.Round(aside.X), (int)MathF.Round(aside.Y));
    }

    protected override void OnDestroyed() => _directCamera?.OnDetach();
}
