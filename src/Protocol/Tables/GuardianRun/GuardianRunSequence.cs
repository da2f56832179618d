namespace TBL.GuardianRun;

/// <summary>How a runner races.</summary>
[Sheet]
public sealed partial class GuardianRunSequence
{
    [Key] public readonly int ID;
    public readonly int GuardianID; // the running guardian
    public readonly short EntryNumber; // the runner's entry number, shown on its minimap label, in the runner list and in the result
    public readonly eGuardianRunConditionType Condition;
    public readonly float RunSpeed;
    public readonly eGuardianRunRouteType TrackRoute;
    [Length(10)] public readonly float[] RelaxEventTime;
    [Length(10)] public readonly float[] RelaxEventLength;
}
