namespace TBL.GuardianRun;

/// <summary>How a runner races.</summary>
[Sheet]
public sealed partial class GuardianRunSequence
{
    [Key] public readonly int ID;
    public readonly int GuardianID;
    public readonly short EntryNumber;
    public readonly eGuardianRunConditionType Condition;
    public readonly float RunSpeed;
    public readonly eGuardianRunRouteType TrackRoute;
    [Length(10)] public readonly float[] RelaxEventTime;
    [Length(10)] public readonly float[] RelaxEventLength;
}
