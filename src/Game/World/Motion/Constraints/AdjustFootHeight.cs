namespace Game;

/// <summary>Lifts a body so that its lower foot does not sink into what it stands on.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class AdjustFootHeight : Component
{
    /// <summary>How high above the object the lower foot must stay.</summary>
    public float footOffsetHeight;
    public Transform? leftFoot;
    public Transform? rightFoot;

    /// <summary>Switches the lift, which comes and goes smoothly.</summary>
    public bool enableAdjustFoot;

    [Authored] private float _blendSpeed = 1;
    private bool _enableAdjustFoot;
    private float _weight;
    private float _goalweight;

    public void UpdateGoalWeight()
    {
        if (enableAdjustFoot == _enableAdjustFoot) return;
        _enableAdjustFoot = enableAdjustFoot;
        _goalweight = enableAdjustFoot ? 1 : 0;
    }

    public void UpdateWeight() => _weight = float.Lerp(_weight, _goalweight, Math.Clamp(Clock.Delta * _blendSpeed, 0, 1));

    protected override void OnStarted() => UpdateGoalWeight();

    protected override void OnFrame()
    {
        Transform.SetLocalPositionY(0);
        UpdateGoalWeight();
        UpdateWeight();
    }

    protected override void OnLateFrame()
    {
        if (leftFoot == null || rightFoot == null) return;
        var lowest = MathF.Min(leftFoot.Position.Y, rightFoot.Position.Y);
        var missing = footOffsetHeight - (lowest - Transform.Position.Y);
        if (missing > 0) Transform.SetLocalPositionY(missing * _weight);
    }
}
