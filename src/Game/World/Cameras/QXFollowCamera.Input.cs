/*
 * Turns a finger's drag, a pinch and the wheel into changes of the orbit's angles and distance.
 * UpdateInput sums up what the stick and the wheel give and hands it to UpdateInputForLevelDesign,
 * which keeps the orbit within the limits that the settings chose. The stick is fetched on first
 * need and held until ReleaseStick gives it back.
 */
namespace Game;

public sealed partial class QXFollowCamera
{
    private const float DegreesOfAPixel = 0.5f;
    private const float DistanceOfAPixel = 0.01f;
    private const float DistanceOfANotch = 0.5f;

    private CameraTouch? _touchCamera;
    private bool _inputEnable = true;

    /// <summary>Whether the player may turn and widen the orbit.</summary>
    public void SetInputEnable(bool inputEnable) => _inputEnable = inputEnable;

    /// <summary>Turns and widens the orbit by so much; a positive wheel comes nearer.</summary>
    public void UpdateInputForLevelDesign(float offsetWheel, float offsetX, float offsetY)
    {
        // Math.Clamp throws when a lower limit lies above its upper one, so the limits have to be
        // in order before this runs. The heading has none and goes round.
        _xAngle = Math.Clamp(_xAngle - offsetY, _minXAngle, _maxXAngle);
        _yAngle = Angles.Circle(_yAngle + offsetX);
        _distance = Math.Clamp(_distance - offsetWheel, _minDistance, _maxDistance);
    }

    private void UpdateInput()
    {
        if (!_inputEnable || Global.UIManager.hud is null) return;
        // Tried again with each call until there is a stick; Init then runs once for it.
        if (_touchCamera is null)
        {
            _touchCamera = Global.UIManager.GetCameraStick()?.cameraTouch;
            _touchCamera?.Init();
        }
        var (turn, tilt, nearer) = (0f, 0f, 0f);
        if (_touchCamera is { OnTouch: true } touch)
        {
            // A pinch of 100 pixels comes 1 nearer, a drag of 100 turns by 50 degrees. While the
            // second finger fights, the first still turns.
            if (touch.IsSecondTouch && !SecondFingerFights()) nearer = touch.TwoTouchDeltaDistance * DistanceOfAPixel;
            else (turn, tilt) = (touch.FirstTouchDelta.X * DegreesOfAPixel, touch.FirstTouchDelta.Y * DegreesOfAPixel);
        }
        // Over lists the wheel scrolls.
        if (Global.UIManager.uiCameraStick is { IsHovered: true }) nearer += Input.GetAxis("Wheel") * DistanceOfANotch;
        if (turn == 0 && tilt == 0 && nearer == 0) return;
        UpdateInputForLevelDesign(nearer, turn, tilt);
        // Reached only when something moved: the player's own turn ends a swing behind the
        // character.
        _moveToBackPositionAngle = null;
    }

    /// <summary>A finger on a button of the fight does not pinch.</summary>
    private static bool SecondFingerFights() =>
        Global.GameManager.IngameSetting.WorldType is not (eWorldType.Town or eWorldType.Guild)
        && Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is PlayerController player
        && (player.IsPressingSkillButtons || player.IsPressingAttackButton);

    private void ReleaseStick()
    {
        if (_touchCamera is null) return;
        _touchCamera = null;
        Global.UIManager?.ReleaseCameraStick();
    }
}
