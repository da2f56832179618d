namespace TBL.Mercenary;

/// <summary>What a mercenary earns.</summary>
[Sheet]
public sealed partial class EmploymentAmount
{
    [Key] public readonly int ID;
    /// <summary>Pay for employing a member of level ID.</summary>
    public readonly int RequiredAmount;
    /// <summary>Factor for a member whose level is ID above one's own.</summary>
    public readonly float AddAmount;
}
