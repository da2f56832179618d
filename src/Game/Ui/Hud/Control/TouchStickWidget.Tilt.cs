using System.Numerics;

namespace Game;

// The stick without a finger: the device is tilted. A desktop cannot be, so its mouse stands in.
public partial class TouchStickWidget
{
    /// <summary>How fast the rest position follows the tilt, as a part of the way in a second.</summary>
    [Authored] private float _accelerationBaseRetoreSpeed = 0.5f;
    [Authored] private float _accelerationApplySpeed = 5;

    public bool accelerationInverseUpDown;
    public bool accelerationInverseLeftRight;
    public bool hideOnUsingAcceleration = true;

    private bool _isUsingAcceleration;

    public bool IsUsingAcceleration
    {
        get => _isUsingAcceleration;
        set => OnChangeIsUsingAcceleration(value);
    }

    /// <summary>What takes the tilt back to rest.</summary>
    public Vector2 AccelerationBase { get; private set; } = new(0, 0.5f);

    private Vector2 TiltNow => ToCanvas(Input.MousePosition);

    public void OnChangeIsUsingAcceleration(bool enable)
    {
        if (_isUsingAcceleration == enable) return;
        _isUsingAcceleration = enable;
        touchStickBase.Enabled = !enable;
        touchStick.Enabled = !enable || !hideOnUsingAcceleration;
        OnReleasedTouchStick();
    }

    private void FollowTilt()
    {
        var tilted = (TiltNow + AccelerationBase) * 2;
        if (accelerationInverseLeftRight) tilted.X = -tilted.X;
        if (accelerationInverseUpDown) tilted.Y = -tilted.Y;
        _stickOffset = Vector2.Lerp(_stickOffset, tilted, Math.Clamp(Clock.Delta * _accelerationApplySpeed, 0, 1));
        AccelerationBase = Vector2.Lerp(AccelerationBase, -TiltNow, Clock.Delta * _accelerationBaseRetoreSpeed);
        _stickTouchInertiaOffset = Vector2.Zero;
        FollowSecondFinger(isThere: false);
    }
}
