namespace TBL.Guardian;

/// <summary>Guardian groups to draw from, by weight.</summary>
[Sheet]
public sealed partial class GuardianRandomList
{
    [Key] public readonly int ID;
    public readonly int GuardianRandomGroup;
    /// <summary>Guardian groups (Guardian.GroupID) that can be drawn.</summary>
    [Length(5)] public readonly int[] GuardianGroupID;
    /// <summary>Weight of each group, paired by index.</summary>
    [Length(5)] public readonly int[] Prob;
}
