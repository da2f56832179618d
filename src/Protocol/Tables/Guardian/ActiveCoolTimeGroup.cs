namespace TBL.Guardian;

/// <summary>Skills that cool down together.</summary>
[Sheet]
public sealed partial class ActiveCoolTimeGroup
{
    [Key] public readonly short CoolTimeGroupID;
    public readonly float CoolTime; // cool-down of the group's active skills, in seconds
}
