namespace TBL.Guardian;

/// <summary>Guardian groups to draw from, by weight.</summary>
[Sheet]
public sealed partial class GuardianRandomList
{
    [Key] public readonly int ID;
    public readonly int GuardianRandomGroup;
    [Length(5)] public readonly int[] GuardianGroupID;
    [Length(5)] public readonly int[] Prob;
}
