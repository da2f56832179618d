namespace TBL.PCConnectCondition;

/// <summary>How good a connection of some delay is.</summary>
[Sheet]
public sealed partial class ConnectCondition
{
    [Key] public readonly int ID;
    /// <summary>Lower end of the ping range.</summary>
    public readonly short MinPing;
    /// <summary>Upper end of the ping range.</summary>
    public readonly short MaxPing;
    /// <summary>The grade of the range.</summary>
    public readonly eConnectConditionType ConnectConditionType;
    /// <summary>A path that goes with the grade.</summary>
    public readonly string ConnectPathInfo;
}
