using System.Numerics;

namespace Game;

/// <summary>Bends an arm or a leg so that its end reaches a handle, after the animation has posed it.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class SimpleIK : Component
{
    public Transform? RootBone;
    public Transform? ChildBone;
    public Transform? EndEffector;

    /// <summary>What the end reaches for.</summary>
    public Transform? IKHandle;

    /// <summary>The side to which the limb bends, with <see cref="UseRightVector"/>.</summary>
    public Transform? RightHandle;
    public bool UseIKHandleRotation;
    public bool UseRightVector;

    /// <summary>0 leaves the limb as animated, 1 takes it to the handle.</summary>
    public float FKIKRatio;

    /// <summary>Degrees between a direction and a bone that lies along it.</summary>
    [Authored] private Vector3 _offsetRotEuler = new(0, 90, 0);

    private float _upperLength;
    private float _lowerLength;

    /// <summary>1 or −1: the way that the joint bends.</summary>
    private float _bendDirection = 1;
    private bool _isInitialized;

    /// <summary>The axes of the last solution: from the handle to the root, across the limb, and the third one.</summary>
    public Vector3 RightVector { get; private set; } = Vector3.UnitX;

    public Vector3 UpVector { get; private set; } = Vector3.UnitY;

    public Vector3 Forward { get; private set; } = Vector3.UnitZ;

    /// <param name="log">Tells what is missing.</param>
    public bool IsValid(bool log)
    {
        var fault = FindFault();
        if (log && fault is not null) Log.Warning($"{Name}: {fault}");
        return fault is null;
    }

    public void Init()
    {
        if (!IsValid(false)) return;
        _upperLength = Vector3.Distance(RootBone!.Position, ChildBone!.Position);
        _lowerLength = Vector3.Distance(ChildBone.Position, EndEffector!.Position);
        _bendDirection = Vector3.Dot(Vector3.Cross(RootBone.Right, ChildBone.Right), RootBone.Forward) < 0 ? -1 : 1;
        _isInitialized = true;
    }

    public void UpdateIK()
    {
        var (root, child) = (RootBone!, ChildBone!);
        var (rootAnimated, childAnimated) = (root.WorldRotation, child.WorldRotation);
        var way = IKHandle!.Position - root.Position;
        var distance = way.Length();
        // A handle inside the root names no direction.
        if (distance < 1e-5f) return;
        var toHandle = way / distance;
        var along = (distance * distance + _upperLength * _upperLength - _lowerLength * _lowerLength) / (2 * distance);
        var across = MathF.Sqrt(MathF.Max(0, _upperLength * _upperLength - along * along));
        RightVector = -toHandle;
        UpVector = Vector3.Cross(UseRightVector && RightHandle ? (RightHandle.Position - root.Position).Unit() : root.Forward, RightVector).Unit();
        Forward = Vector3.Cross(RightVector, UpVector).Unit();

        var joint = along * toHandle + across * _bendDirection * UpVector;
        var bend = (MathF.Atan2(across, along) - MathF.Atan2(distance - along, across)) * Rotation.Degrees + 90;
        var rootSolved = Rotation.Look(joint, UpVector) * Rotation.FromEuler(_offsetRotEuler);
        var childSolved = rootSolved * Rotation.AroundAxis(Vector3.UnitZ, bend * _bendDirection);
        root.WorldRotation = Rotation.Nlerp(rootAnimated, rootSolved, FKIKRatio);
        child.WorldRotation = Rotation.Nlerp(childAnimated, childSolved, FKIKRatio);
    }

    public void UpdateEffectorRotation()
    {
        if (UseIKHandleRotation && IKHandle && EndEffector)
            EndEffector.WorldRotation = Rotation.Nlerp(EndEffector.WorldRotation, IKHandle.WorldRotation, FKIKRatio);
    }

    protected override void OnEnabled() => Init();

    protected override void OnFrame()
    {
        if (!_isInitialized) Init();
    }

    protected override void OnLateFrame()
    {
        if (FKIKRatio <= 0 || !_isInitialized || !IsValid(false)) return;
        UpdateIK();
        UpdateEffectorRotation();
    }

    private string? FindFault()
    {
        if (RootBone == null || ChildBone == null || EndEffector == null || IKHandle == null) return "a bone or the handle is missing.";
        if (RootBone == ChildBone || ChildBone == EndEffector || RootBone == EndEffector) return "one bone is used twice.";
        if (RootBone.Position.Near(ChildBone.Position)) return "the upper bone has no length.";
        return ChildBone.Position.Near(EndEffector.Position) ? "the lower bone has no length." : null;
    }
}
