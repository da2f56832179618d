using System.Numerics;
using MultiGame;

namespace Game;

/// <summary>
/// Follows the character in play on an orbit that the player turns and widens. It keeps its own place and only looks after a character
/// who walks by hand, so that it trails behind; it turns by itself behind one who walks automatically.
/// </summary>
public sealed partial class QXFollowCamera(QXCameraMan cameraMan) : DirectCamera
{
    private const float AutoFollowTurnTime = 0.5f;
    private const float MoveBackTurnTime = 0.075f;

    /// <summary>Nearer than this the camera would show a back, and not who walks where.</summary>
    private const float NearestView = 4.5f;

    /// <summary>Nearer than this nothing would be seen of a fight; rather a wall turns transparent.</summary>
    private const float NearestAtWalls = 3.6f;

    /// <summary>Who fights has to see his foes whole, and the ground that they are about to strike.</summary>
    private const float NearestInFights = 9;

    private const float SecondsBetweenOpponents = 2;

    private const float StepBackTime = 0.4f;

    private const float SoftStepTime = 0.1f;

    /// <summary>Who is moved further up or down at once was put elsewhere.</summary>
    private const float LongestSoftStep = 3;

    /// <summary>The turn back ends when this little is left, in degrees.</summary>
    private const float TurnedBack = 0.5f;

    private readonly QXCameraEffectZoom _zoomCamera = new();
    private readonly CameraShakes _shakeCameras = new();
    private readonly CameraWalls _walls = new();
    private readonly CameraTilt _tilt = new();
    private readonly CameraRest _rest = new();
    private Transform? _target;
    private Commander? _targetCommander;
    private QXCameraAnchorRoot? _targetAnchorRoot;

    /// <summary>The orbit; a greater pitch looks down more steeply.</summary>
    private float _yAngle;
    private float _xAngle;
    private float _distance;
    private float _currentRotateSpeed;

    /// <summary>Where the camera looked in the last frame.</summary>
    private Vector3 _targetPosition;
    private float _heightSpeed;
    private float _awayAtWalls = NearestAtWalls, _awayAtWallsSpeed;
    private double _fightsUntil;
    private float? _moveToBackPositionAngle;
    private bool _reverse;

    /// <summary>False lets the camera look at the character's place without following its body.</summary>
    public bool IsUpdateFollow { get; set; } = true;

    /// <summary>Takes up another character's trail.</summary>
    /// <param name="loadDefaultSetting">Begins behind it, as the present preset has it.</param>
    public void SetTargetTransform(Transform targetTransform, bool loadDefaultSetting)
    {
        _target = targetTransform;
        _targetCommander = targetTransform.GetComponentInChildren<Commander>();
        _targetAnchorRoot = _targetCommander.Live()?.GetCameraAnchorRoot();
        if (!_targetAnchorRoot) _targetAnchorRoot = targetTransform.GetComponentInChildren<QXCameraAnchorRoot>();
        _targetCommanderUid = (OwnPlayer.Current?._peerInfo as NetPlayer)?.CharacterUID ?? 0;
        _targetPosition = GetTargetAnchorPosition(0);
        TakeFov(SettingOf<QXCameraSettingFov>());
        if (!loadDefaultSetting) return;
        _yAngle = targetTransform.EulerAngles.Y;
        SetDefaultSetting();
    }

    /// <summary>Whom it follows has another body. While it shows somebody else, it goes on doing so.</summary>
    public void OnBodyChanged(Commander character)
    {
        if (_targetCommander == character) SetTargetTransform(character.TF, false);
    }

    /// <summary>Works the pose out anew without a frame's time.</summary>
    public void ResetCamera()
    {
        UpdateTransform(0);
        UpdateFov(0);
    }

    /// <summary>Stands straight behind the character.</summary>
    public void ResetLookAt()
    {
        if (!_target) return;
        _yAngle = _target.EulerAngles.Y;
        _targetPosition = GetTargetAnchorPosition(0);
        UpdateTransform(0);
    }

    /// <summary>Swings behind the character.</summary>
    public void MoveToBackPosition() => _moveToBackPositionAngle = _target ? _target.EulerAngles.Y : null;

    /// <summary>Looks from the opposite side.</summary>
    public void SetReverse(bool reverse) => _reverse = reverse;

    /// <summary>The point at which the camera looks; a step also lets it follow the body.</summary>
    public Vector3 GetTargetAnchorPosition(float deltaTime)
    {
        if (_targetAnchorRoot) return _targetAnchorRoot.GetRootPosition() + _targetAnchorRoot.UpdateAnchor(deltaTime, IsUpdateFollow);
        return _target ? _target.Position + new Vector3(0, 0.5f, 0) : Vector3.Zero;
    }

    public Vector3 GetTargetAnchorRootPosition()
    {
        if (_targetAnchorRoot) return _targetAnchorRoot.GetRootPosition();
        return _target ? _target.Position + Vector3.UnitY : Vector3.Zero;
    }

    /// <summary>The heading of a direction on the ground, 0 to 360.</summary>
    public static float GetYAngle(Vector3 dir) => Angles.Circle(MathF.Atan2(dir.X, dir.Z) * Rotation.Degrees);

    public override void UpdateCamera(float deltaTime)
    {
        UpdateInput();
        UpdateTransform(deltaTime);
        UpdateFov(deltaTime);
    }

    public override void OnDetach()
    {
        // In a designer's scene there is nobody to keep it for.
        if (_targetCommanderUid != 0) SaveCameraSetting();
        ReleaseStick();
    }

    public override void AddZoom(float zoomFov, float zoomTime, float zoomKeepTime, float zoomEndTime)
    {
        (_zoomCamera.zoomFov, _zoomCamera.zoomTime) = (zoomFov, zoomTime);
        (_zoomCamera.zoomKeepTime, _zoomCamera.zoomEndTime) = (zoomKeepTime, zoomEndTime);
        _zoomCamera.StartZoom();
    }

    public override void AddShake(
        float startTime, float shakeTime, Vector3 shakeVector, float friction, QXCameraEffectShake.RandomType shakeType, float shakePurlse) =>
        _shakeCameras.Add(startTime, shakeTime, shakeVector, friction, shakeType, shakePurlse);

    private void UpdateFov(float deltaTime) =>
        cameraFov = Math.Clamp(_defaultFov + (_zoomCamera.Update(deltaTime) ? _zoomCamera.zoomFovResult : 0), _minFov, _maxFov);

    private void UpdateTransform(float deltaTime)
    {
        if (!_target) return;
        var lookAt = GetTargetAnchorPosition(deltaTime);
        lookAt.Y = SoftHeight(lookAt.Y, deltaTime);
        lookAt = _rest.Follow(lookAt, MayRest(), deltaTime);
        TurnAfter(lookAt, deltaTime);
        _targetPosition = lookAt;

        var yaw = _reverse ? _yAngle + 180 : _yAngle;
        var isFight = IsInFight();
        _awayAtWalls = Damp.To(_awayAtWalls, isFight ? NearestInFights : NearestAtWalls, ref _awayAtWallsSpeed, StepBackTime, deltaTime);
        var pitch = _xAngle + _tilt.PastWalls(cameraMan, lookAt, _xAngle, yaw, MathF.Min(_distance, NearestView), NearestAtWalls, deltaTime, isFight);
        cameraPosition = lookAt - CameraTilt.Forward(pitch, yaw) * _distance + FocusOffset(deltaTime);
        cameraRotation = CameraTilt.Look(lookAt - cameraPosition);
        Shake(_shakeCameras.Update(deltaTime), Vector3.Distance(lookAt, cameraPosition));
        if (_cutScene is not null) BlendCutScene(deltaTime);
        cameraPosition = _walls.InFrontOf(cameraMan, lookAt, cameraPosition, _awayAtWalls, deltaTime);
    }

    /// <summary>A stair lifts the character by whole steps, but must not shake the picture.</summary>
    private float SoftHeight(float height, float deltaTime)
    {
        if (deltaTime > 0 && MathF.Abs(height - _rest.Goal.Y) < LongestSoftStep)
            return Damp.To(_rest.Goal.Y, height, ref _heightSpeed, SoftStepTime, deltaTime);
        _heightSpeed = 0;
        return height;
    }

    /// <summary>Each blow is a step. With a graphics card the view goes along with it.</summary>
    private bool MayRest()
    {
        if (DrawQuality.Index > 0 || !_targetCommander) return false;
        if (_targetCommander.TargetCharacter != null) _fightsUntil = Clock.GameTime + SecondsBetweenOpponents;
        return Clock.GameTime < _fightsUntil && !FollowsByItself() && !IsSteering;
    }

    private void TurnAfter(Vector3 lookAt, float deltaTime)
    {
        if (FollowsByItself())
        {
            _yAngle = LerpAngle(_yAngle, _target!.EulerAngles.Y, AutoFollowTurnTime, deltaTime);
            _moveToBackPositionAngle = null;
        }
        else if (_moveToBackPositionAngle is { } back)
        {
            var turned = LerpAngle(_yAngle, back, MoveBackTurnTime, deltaTime);
            if (MathF.Abs(_yAngle - turned) < TurnedBack) _moveToBackPositionAngle = null;
            _yAngle = turned;
        }
        else
        {
            _currentRotateSpeed = 0;
            var way = lookAt - (_targetPosition - CameraTilt.Forward(_xAngle, _yAngle) * _distance);
            // Rounding would let a camera creep that has nothing to follow.
            if (!lookAt.Near(_targetPosition)) _yAngle = GetYAngle(way);
        }
    }

    private bool FollowsByItself() =>
        _targetCommander && ReferenceEquals(OwnPlayer.Current, _targetCommander)
        && Global.GameManager.IngameSetting.AutoBattleMode is eAutoModeType.AutoMove or eAutoModeType.AutoQuest
        && !_targetCommander.IsOnState(QXComponent.ReturnTowntState) && _touchCamera is not { OnTouch: true };

    private float LerpAngle(float from, float to, float rotateTime, float deltaTime) =>
        Angles.Circle(Damp.ToAngle(from, to, ref _currentRotateSpeed, rotateTime, deltaTime));

    /// <summary>The first component on what is followed, else the one for all.</summary>
    private T SettingOf<T>() where T : QXCameraSetting, new()
    {
        if (_target.Live()?.GetComponentInChildren<T>() is { } own) return own;
        return cameraMan.GetCameraSetting<T>() is { } common ? common : QXCameraSetting.GetDefaultSetting<T>();
    }
}
