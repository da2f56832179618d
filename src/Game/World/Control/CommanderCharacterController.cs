using System.Numerics;

namespace Game;

/// <summary>
/// Joins a character to its motor: hands on the steps that its movement asks for, says whom it bumps into, and keeps it on the ground.
/// Whoever places the character does it through here.
/// </summary>
public partial class CommanderCharacterController : Component, IMotorController
{
    private const int GroundLayerMask = 1 << (int)eObjectLayer.Ground;
    private const int FriendLayer = (int)eObjectLayer.Friend;
    private const int EnemyLayer = (int)eObjectLayer.Enemy;

    /// <summary>Seconds over nothing at all before the character is put back.</summary>
    private const float LongestFall = 3;

    /// <summary>How far above a place the search for its ground begins.</summary>
    private const float HighAbove = 100;

    /// <summary>Ground within a step above the feet is found before a roof.</summary>
    private const float JustAbove = 1;

    /// <summary>Metres a second; nobody walks as fast.</summary>
    private const float Rush = 7;

    private static readonly List<Collider> s_ignoreCollider = [];

    /// <summary>Lets the own side pass through its enemies.</summary>
    public static bool IgnorePlayerEnemy;

    public CharacterMotor? Motor;

    /// <summary>True once the character has its size and place; it stands still before.</summary>
    public bool IsLoaded;
    public Commander? owner;
    public float capsuleScale = 1;

    /// <summary>Passes through enemies.</summary>
    public bool ignoreEnemy = true;

    private Vector3 _updateDeltaPosition;
    private Quaternion _updateDeltaRotation = Quaternion.Identity;
    private Vector3 _lastGround;
    private float _airTime;

    /// <summary>What no character bumps into.</summary>
    public static IReadOnlyList<Collider> IgnoreCollider => s_ignoreCollider;

    /// <summary>Passes through all characters.</summary>
    public bool ForceIgnoreCollide { get; set; }

    public static void AddIgnoreCollider(Collider collider)
    {
        s_ignoreCollider.RemoveAll(static known => !known);
        if (!s_ignoreCollider.Contains(collider)) s_ignoreCollider.Add(collider);
    }

    public static void RemoveIgnoreCollider(Collider collider) => s_ignoreCollider.Remove(collider);

    /// <summary>Adds to the way and the turn that the next step of the motor takes.</summary>
    public void UpdateDelta(Vector3 deltaPosition, Quaternion deltaRotation)
    {
        _updateDeltaPosition += deltaPosition;
        _updateDeltaRotation = deltaRotation * _updateDeltaRotation;
    }

    public void ResetDelta() => (_updateDeltaPosition, _updateDeltaRotation) = (Vector3.Zero, Quaternion.Identity);

    /// <param name="isInitPosition">The character comes back here when it loses the ground.</param>
    public void SetPosition(Vector3 position, bool isInitPosition)
    {
        if (isInitPosition) _lastGround = position;
        if (Motor) Motor.SetPosition(position);
        else Transform.Position = position;
    }

    public void SetRotation(Quaternion rotation)
    {
        if (Motor) Motor.SetRotation(rotation);
        else Transform.WorldRotation = rotation;
    }

    public void SetEulerAngles(Vector3 eulerAngles) => SetRotation(Rotation.FromEuler(eulerAngles));

    public void SetPositionAndRoration(Vector3 position, Quaternion rotation)
    {
        if (Motor) Motor.SetPositionAndRotation(position, rotation);
        else Transform.SetPositionAndRotation(position, rotation);
    }

    /// <summary>The size before <see cref="capsuleScale"/>; the offsets lead from the feet to the middle.</summary>
    public void SetCapsuleDimensions(float radius, float height, float yOffset, float xOffset, float zOffset)
    {
        if (Motor) Motor.SetCapsule(radius * capsuleScale, height * capsuleScale, new Vector3(xOffset, yOffset, zOffset) * capsuleScale);
    }

    public void SetScale(float scale) => capsuleScale = scale;

    public void SetMotorEnable(bool isEnabled)
    {
        ResetDelta();
        if (Motor) Motor.Enabled = isEnabled;
    }

    public void IgnoreEnemyLayer(bool ignore) => ignoreEnemy = ignore;

    /// <summary>Whether there is ground at a place on which one can walk.</summary>
    public bool IsValidDestination(Vector3 dest) =>
        FindGround(dest, HighAbove, out var ground) && Navigation.Nearest(ground, 0.1f, out _);

    void IMotorController.UpdateMotorRotation(ref Quaternion rotation, float seconds) => rotation = _updateDeltaRotation * rotation;

    void IMotorController.UpdateMotorVelocity(ref Vector3 velocity, float seconds)
    {
        if (!IsLoaded || !Motor) return;
        var wanted = seconds > 0 ? _updateDeltaPosition / seconds : Vector3.Zero;
        if (Motor.IsOnStableGround)
        {
            velocity = CharacterMotor.AlongSurface(wanted, Motor.GroundNormal);
            _airTime = 0;
            _lastGround = Transform.Position;
        }
        else if (FindGround(Transform.Position, JustAbove, out var ground) || FindGround(Transform.Position, HighAbove, out ground))
        {
            velocity = wanted;
            SetPosition(ground, false);
        }
        else
        {
            velocity = wanted;
            Fall(ref velocity, seconds);
        }
    }

    /// <summary>
    /// Whom the character bumps into: never its own side, and enemies only where the player walks by hand. Who runs over it passes on:
    /// nobody is carried along.
    /// </summary>
    public bool IsColliderValid(Collider collider)
    {
        var (own, other) = (Owner.Layer, collider.Owner.Layer);
        if (own is not (FriendLayer or EnemyLayer) || other is not (FriendLayer or EnemyLayer)) return true;
        if (own == other || own == EnemyLayer || ForceIgnoreCollide || IgnorePlayerEnemy || ignoreEnemy) return false;
        return !s_ignoreCollider.Contains(collider) && !RunsOver(collider);
    }

    /// <summary>Nobody climbs onto a crab to strike it.</summary>
    public bool IsFooting(Collider collider) => collider.Owner.Layer is not (FriendLayer or EnemyLayer);

    void IMotorController.AfterMotorUpdate(float seconds) => ResetDelta();

    protected override void OnCreated()
    {
        if (!Motor) Motor = GetComponent<CharacterMotor>();
        if (!Motor) return;
        Motor.Controller = this;
        Motor.SolvesCollisions = true;
    }

    protected override void OnStarted()
    {
        if (!Motor) return;
        if (owner && owner.Movement.IsFixture)
        {
            Motor.Enabled = Enabled = false;
            return;
        }
        Motor.CollidableLayers = Host.Current.Physics.Layers.MaskOf(Owner.Layer);
    }

    private bool RunsOver(Collider other)
    {
        if (!(other.GetComponent<Commander>()?.Movement.MoveSpeed.LengthSquared() > Rush * Rush)) return false;
        var way = (other.Bounds.Center - Transform.Position) with { Y = 0 };
        var reach = other.Bounds.Size.X / 2 + (owner.Live()?.Collider.Live()?.Radius ?? 0);
        return way.LengthSquared() < reach * reach;
    }

    private void Fall(ref Vector3 velocity, float seconds)
    {
        _airTime += seconds;
        if (_airTime <= LongestFall) return;
        _airTime = 0;
        velocity = Vector3.Zero;
        Log.Error($"{Name} lost the ground at {Transform.Position} and returns to {_lastGround}.");
        SetPosition(_lastGround, false);
    }

    private static bool FindGround(Vector3 place, float above, out Vector3 ground)
    {
        var found = Physics.Raycast(place + new Vector3(0, above, 0), -Vector3.UnitY, float.PositiveInfinity, GroundLayerMask, out var hit);
        ground = hit.Point;
        return found;
    }
}
