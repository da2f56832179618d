namespace TBL.PathInfoTable;

/// <summary>Behaviour of characters that play by themselves.</summary>
[Sheet]
public sealed partial class BehaviorTreePath
{
    [Key] public readonly int ID;
    /// <summary>Resource path of a behaviour tree.</summary>
    public readonly string BehaviorTree_Path;
}
