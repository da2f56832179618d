namespace TBL.Guardian;

/// <summary>Skills that cool down together.</summary>
[Sheet]
public sealed partial class ActiveCoolTimeGroup
{
    [Key] public readonly short CoolTimeGroupID;
    /// <summary>Cool-down of the group's active skills, in seconds.</summary>
    public readonly float CoolTime;
}
