namespace TBL.PCConnectCondition;

/// <summary>How good a connection of some delay is.</summary>
[Sheet]
public sealed partial class ConnectCondition
{
    [Key] public readonly int ID;
    public readonly short MinPing; // lower end of the ping range
    public readonly short MaxPing; // upper end of the ping range
    public readonly eConnectConditionType ConnectConditionType; // the grade of the range
    public readonly string ConnectPathInfo; // a path that goes with the grade
}
