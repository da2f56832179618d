namespace TBL.Mercenary;

/// <summary>What a mercenary earns.</summary>
[Sheet]
public sealed partial class EmploymentAmount
{
    [Key] public readonly int ID;
    public readonly int RequiredAmount;
    public readonly float AddAmount;
}
