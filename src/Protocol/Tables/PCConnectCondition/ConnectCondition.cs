namespace TBL.PCConnectCondition;

/// <summary>How good a connection of some delay is.</summary>
[Sheet]
public sealed partial class ConnectCondition
{
    [Key] public readonly int ID;
    public readonly short MinPing;
    public readonly short MaxPing;
    public readonly eConnectConditionType ConnectConditionType;
    public readonly string ConnectPathInfo;
}
