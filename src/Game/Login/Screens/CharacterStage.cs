using System.Numerics;

namespace Game;

/// <summary>Where a character is looked at before it enters the world: the floor mirrors it, and its head follows the camera.</summary>
public abstract partial class CharacterStage : Component
{
    /// <summary>The light by which characters are seen, beside the lanterns.</summary>
    internal const float Light = 0.95f;

    /// <summary>The share of the remaining way that the head turns in a frame.</summary>
    private const float HeadEasing = 0.15f;

    internal static readonly Color MirrorTint = new(0.4f, 0.4f, 0.4f, 1);

    /// <summary>Scrubs the shots in which the camera comes near and goes back.</summary>
    private protected static readonly int s_playTime = TextHash.Of("PlayTime");

    [Authored] private protected Camera? _camera;
    [Authored] private Color _reflectTintColor = MirrorTint;

    /// <summary>Degrees.</summary>
    [Authored] private float _headMaxRotation = 40;

    private readonly FloorMirror _mirror = new();
    private protected ActorObject? _actorObject;
    private protected bool _headRotationEnable = true;
    private Transform? _headBone;
    private float _headLastRotation;

    /// <summary>While it may not turn, the head stays as it is.</summary>
    public void HeadRotationEnable(bool isEnabled) => _headRotationEnable = isEnabled;

    public void DestroyReflectInfo() => _mirror.Hide();

    private protected void FindHead()
    {
        var body = _actorObject.Live()?.Transform;
        _headBone = Utility.FindChildByName(body, "Bip001 Head").Live() ?? Utility.FindChildByName(body, "Bip01 Head");
        _headLastRotation = 0;
    }

    private protected void ShowMirror(float floor)
    {
        if (_camera == null || _actorObject == null) return;
        _mirror.Show(_actorObject, _camera, _reflectTintColor);
        _mirror.Update(floor);
    }

    private protected void UpdateMirror(float floor)
    {
        if (_mirror.IsShown) _mirror.Update(floor);
    }

    /// <summary>Turns the head sideways to the camera, as far as that looks natural.</summary>
    private protected void UpdateHeadRotation()
    {
        if (_actorObject == null || _headBone == null || _camera == null) return;
        var wanted = _headRotationEnable ? AngleToCamera(_headBone, _camera.Transform.Position) : _headLastRotation;
        if (MathF.Abs(wanted) > _headMaxRotation) wanted = 0;
        _headLastRotation = float.Lerp(_headLastRotation, wanted, HeadEasing);
        _headBone.WorldRotation = Quaternion.Normalize(Rotation.AroundAxis(Vector3.UnitY, _headLastRotation) * _headBone.WorldRotation);
    }

    /// <summary>A face looks along its bone's upper axis.</summary>
    private static float AngleToCamera(Transform head, Vector3 camera)
    {
        var toCamera = camera - head.Position;
        var face = head.Up;
        return float.RadiansToDegrees(MathF.Atan2(face.Z * toCamera.X - face.X * toCamera.Z, face.X * toCamera.X + face.Z * toCamera.Z));
    }
}
