/*
 * Reads the tables, dresses the body and hands it to a follow camera at the start, then moves both
 * once a frame. The keys become a heading relative to the camera, Slide turns that into a place
 * that respects walls, and Climb puts the place on the ground or refuses the step. The camera
 * turns after the body has moved. Without a QXCameraMan in the scene, OnFrame does nothing at all.
 */
using System.Numerics;
using Hash = Game.CharacterAnimatorHash;

namespace Game;

/// <summary>
/// Lets a designer walk through a scene without login and servers: a body that slides along walls and climbs what is not too steep,
/// and a camera that follows it.
/// </summary>
[Waiting("Developers put it into scenes of their own.")]
public sealed partial class EnvironmentTester : Component
{
    /// <summary>
    /// Apart has to stay larger than Thickness: a body set back from a wall by 0.3 leaves room for
    /// the sphere of 0.25 that the next cast starts with.
    /// </summary>
    private const float Thickness = 0.25f, Apart = 0.3f, Above = 10;
    private const int MostTurns = 3, Walls = 1 << (int)eObjectLayer.Wall, AllButBodies = ~(1 << (int)eObjectLayer.Friend);

    public float _defaultSpeed = 12;

    /// <summary>How fast the body moves, too.</summary>
    public float _moveSpeed = 1;

    /// <summary>Degrees.</summary>
    public float _maxSlopeAngle = 60;

    public float controlSensitive = 0.5f;
    public SceneObject? _actorObject;
    public SceneObject[] _parts = [];

    /// <summary>In place of the body's own.</summary>
    public AnimationController? _animatorController;

    private QXCameraMan? _cameraMan;
    private QXFollowCamera? _followCamera;
    private Animator? _animator;
    /// <summary>
    /// Where the mouse was in the last frame; null while no button was held.
    /// </summary>
    private Vector2? _mousePos;

    /// <summary>Where a step along the ground ends: it goes on along each wall that it meets.</summary>
    public static Vector3 Slide(Vector3 from, Vector3 direction, float distance)
    {
        for (var turn = 0; turn < MostTurns; turn++)
        {
            // Nothing in the way, or no direction left after a wall met head-on: the rest of the
            // distance is walked in one go.
            if (direction == default || !Physics.SphereCast(from, Thickness, direction, distance, Walls, out var hit)) return from + direction * distance;
            var next = hit.Point + hit.Normal * Apart;
            // Takes out the part that leads into the wall. The rest is not brought back to length
            // 1, so a slanting hit slows the body: (0.71, 0, 0.71) against a wall with normal (-1,
            // 0, 0) leaves (0, 0, 0.71).
            direction -= Vector3.Dot(direction, hit.Normal) * hit.Normal;
            distance = MathF.Max(0, distance - Vector3.Distance(from, next));
            from = next;
        }
        // After three walls the body stays where the last one left it, and what remains of the
        // distance is dropped.
        return from;
    }

    /// <summary>The ground at the end of a step; where it started when that is too steep, or there is none.</summary>
    public static Vector3 Climb(Vector3 from, Vector3 to, float maxSlope)
    {
        // The ray starts above the target, so that ground higher than the body's feet is found
        // too.
        if (!Physics.Raycast(to + new Vector3(0, Above, 0), -Vector3.UnitY, float.PositiveInfinity, AllButBodies, out var ground)) return from;
        var step = (ground.Point - from).Unit();
        // Both the way to the new place and the ground there must be gentle. With a limit of 60, a
        // step rising at 45 degrees is 45 from the vertical and passes the 30 needed; one rising
        // at 70 is only 20 from it and fails.
        var isGentle = Degrees(step.Y) >= 90 - maxSlope && Degrees(ground.Normal.Y) <= maxSlope;
        // Level and falling steps are taken however steep the ground is; the limit holds for
        // climbing only.
        return step.Y <= 0 || isGentle ? ground.Point : from;
    }

    protected override void OnCreated()
    {
        QXLoginManager.enabled = false;
        if (Scenes.FindComponent<Level>() is { } level) level._HUD = "";
    }

    protected override void OnStarted()
    {
        var tables = new ReadTableList();
        Global.DataManager.ReadTables(tables);
        tables.RunAll();
        Dress();
        _cameraMan = Scenes.FindComponent<QXCameraMan>();
        if (!_cameraMan) return;
        _followCamera = new QXFollowCamera(_cameraMan);
        _cameraMan.SetCamera(_followCamera, true);
        _followCamera.SetTargetTransform(Transform, true);
    }

    protected override void OnFrame()
    {
        if (!_cameraMan) return;
        Move(Heading(_cameraMan.TF));
        TurnCamera();
    }

    private void Dress()
    {
        // The copies come first, since the searches below are to find their animator, parts and
        // bones.
        _actorObject.Live()?.Copy(Transform);
        foreach (var part in _parts) part.Live()?.Copy(Transform);
        _animator = GetComponentInChildren<Animator>(true);
        if (!_animator) return;
        if (_animatorController) _animator.Controller = _animatorController;
        _animator.Enabled = true;
        _animator.SetBool(Hash.EnableSprint, false);
        foreach (var part in Owner.GetComponentsInChildren<CharacterPart>(true)) part.Initialize(_animator);
        foreach (var bones in Owner.GetComponentsInChildren<CharacterPartRootBone>(true)) EngineObject.Destroy(bones.Owner);
        // Clears triggers that are already set, so that none of them starts a transition by
        // itself.
        foreach (var parameter in _animator.Parameters)
            if (parameter.Kind == ParameterKind.Trigger) _animator.ResetTrigger(parameter.NameHash);
        var aim = Owner.GetComponentsInChildren<TransformAnchor>(true).Find(anchor => anchor._anchorType == eTransformAnchorType.Aim);
        if (aim.Live() is { } middle) middle.Owner.AddComponent<QXCameraAnchorRoot>();
    }

    /// <summary>Where the keys point, as the camera sees it.</summary>
    private static Vector3 Heading(Transform camera)
    {
        // Without their height both axes stay level, so a camera that looks down does not slow the
        // walk. The outer Unit makes a diagonal no faster than a straight way.
        var (ahead, right) = ((camera.Forward with { Y = 0 }).Unit(), (camera.Right with { Y = 0 }).Unit());
        return (right * Input.GetAxis("Horizontal") + ahead * Input.GetAxis("Vertical")).Unit();
    }

    private void Move(Vector3 direction)
    {
        if (_animator)
        {
            // The same factor scales the step below, so animation and movement speed up together.
            _animator.Speed = _moveSpeed;
            _animator.SetBool(Hash.Run, direction != default);
        }
        if (direction != default)
        {
            Transform.WorldRotation = Rotation.Look(direction);
            Transform.Position = Climb(Transform.Position, Slide(Transform.Position, direction, _defaultSpeed * _moveSpeed * Clock.Delta), _maxSlopeAngle);
        }
        if (_animator) Transform.WorldRotation *= _animator.DeltaRotation;
    }

    private void TurnCamera()
    {
        // Null without a button, so the first frame of a press has no earlier place to compare
        // with and the camera does not jump. Later, 10 pixels at a sensitivity of 0.5 turn it by
        // 5.
        Vector2? held = Input.Held(MouseButton.Left) || Input.Held(MouseButton.Right) ? Input.MousePosition : null;
        var turn = held is { } now && _mousePos is { } before ? (now - before) * controlSensitive : default;
        _mousePos = held;
        _followCamera?.UpdateInputForLevelDesign(Input.GetAxis("Wheel") * controlSensitive, turn.X, turn.Y);
    }

    /// <summary>The angle to the vertical of a direction that rises so much.</summary>
    private static float Degrees(float rise) => MathF.Acos(Math.Clamp(rise, -1, 1)) * Rotation.Degrees;
}
