namespace Game;

/// <summary>Lets a bone that smooths a twisted limb point along another one; its roll stays as animated.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class UpdateTwistBone : Component
{
    public Transform? targetBone;

    public void UpdateTargetBone()
    {
        if (targetBone && Transform.Parent) Transform.WorldRotation = targetBone.WorldRotation;
    }

    public void UpdateBone()
    {
        if (targetBone && Transform.Parent) Transform.WorldRotation = Rotation.FromTo(Transform.Right, targetBone.Right) * Transform.WorldRotation;
    }

    protected override void OnStarted() => UpdateTargetBone();

    protected override void OnLateFrame() => UpdateBone();
}
