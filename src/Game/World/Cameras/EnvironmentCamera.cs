/*
 * Turns mouse movement into two angles and places its object on a sphere around the target,
 * looking at it. OnStarted takes the angles from the present pose, OnFrame changes them through
 * Aim while the left button is held, and OnLateFrame limits the pitch and sets the pose.
 */
using System.Numerics;

namespace Game;

/// <summary>Circles an object of a viewer's scene under the mouse.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class EnvironmentCamera : Component
{
    private const float StepOfAnAxis = 0.02f;

    public SceneObject? Target;
    public float distance = 5;
    public float xSpeed = 120;
    public float ySpeed = 120;
    public float yMinLimit = -20;
    public float yMaxLimit = 80;
    public float AimSensitivity = 0.1f;

    [Authored] private float[] _layerCullDistances = [];
    private float _x;
    private float _y;

    public void Aim(Vector2 direction)
    {
        // Sideways turning grows with the distance, the pitch does not: with the defaults a
        // direction of 1 gives 120 * 5 * 0.02 = 12 degrees of yaw, but 120 * 0.02 = 2.4 of pitch.
        _x += direction.X * xSpeed * distance * StepOfAnAxis;
        _y -= direction.Y * ySpeed * StepOfAnAxis;
    }

    public static float ClampAngle(float angle, float min, float max)
    {
        // Takes off one turn at most: 370 becomes 10, while 800 becomes 440 and then ends at the
        // maximum.
        if (angle < -360) angle += 360;
        if (angle > 360) angle -= 360;
        return Math.Clamp(angle, min, max);
    }

    protected override void OnStarted()
    {
        (_y, _x, _) = (Transform.EulerAngles.X, Transform.EulerAngles.Y, 0f);
        if (GetComponent<Camera>() is not { } camera) return;
        for (var layer = 0; layer < _layerCullDistances.Length; layer++) camera.LayerDistances[layer] = _layerCullDistances[layer];
    }

    protected override void OnFrame()
    {
        if (Input.Held(MouseButton.Left)) Aim(new Vector2(Input.GetAxis("Mouse X"), Input.GetAxis("Mouse Y")) * AimSensitivity);
    }

    protected override void OnLateFrame()
    {
        // Without a target the pose stays, though Aim still changes the angles and the pitch isn't
        // limited meanwhile.
        if (!Target) return;
        _y = ClampAngle(_y, yMinLimit, yMaxLimit);
        var rotation = Rotation.FromEuler(_y, _x);
        Transform.SetPositionAndRotation(Target.Transform.Position - Vector3.Transform(Vector3.UnitZ, rotation) * distance, rotation);
    }
}
