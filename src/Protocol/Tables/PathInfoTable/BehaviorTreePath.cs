namespace TBL.PathInfoTable;

/// <summary>Behaviour of characters that play by themselves.</summary>
[Sheet]
public sealed partial class BehaviorTreePath
{
    [Key] public readonly int ID;
    public readonly string BehaviorTree_Path; // resource path of a behaviour tree
}
