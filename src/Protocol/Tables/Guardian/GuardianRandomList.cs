namespace TBL.Guardian;

/// <summary>Guardian groups to draw from, by weight.</summary>
[Sheet]
public sealed partial class GuardianRandomList
{
    [Key] public readonly int ID;
    public readonly int GuardianRandomGroup;
    [Length(5)] public readonly int[] GuardianGroupID; // guardian groups (Guardian.GroupID) that can be drawn
    [Length(5)] public readonly int[] Prob; // weight of each group, paired by index
}
