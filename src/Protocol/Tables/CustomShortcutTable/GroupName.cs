namespace TBL.CustomShortcutTable;

/// <summary>A group of shortcut entries.</summary>
[Sheet]
public sealed partial class GroupName
{
    [Key] public readonly int GroupID;
    public readonly int Name; // word id of the group's label
}
