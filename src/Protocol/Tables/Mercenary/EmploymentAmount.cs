namespace TBL.Mercenary;

/// <summary>What a mercenary earns.</summary>
[Sheet]
public sealed partial class EmploymentAmount
{
    [Key] public readonly int ID;
    public readonly int RequiredAmount; // pay for employing a member of level ID
    public readonly float AddAmount; // factor for a member whose level is ID above one's own
}
