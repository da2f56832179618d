namespace TBL.GuardianRun;

/// <summary>How a runner races.</summary>
[Sheet]
public sealed partial class GuardianRunSequence
{
    [Key] public readonly int ID;
    /// <summary>The running guardian.</summary>
    public readonly int GuardianID;
    /// <summary>The runner's entry number, shown on its minimap label, in the runner list and in the result.</summary>
    public readonly short EntryNumber;
    public readonly eGuardianRunConditionType Condition;
    public readonly float RunSpeed;
    public readonly eGuardianRunRouteType TrackRoute;
    [Length(10)] public readonly float[] RelaxEventTime;
    [Length(10)] public readonly float[] RelaxEventLength;
}
