namespace TBL.CustomShortcutTable;

/// <summary>A group of shortcut entries.</summary>
[Sheet]
public sealed partial class GroupName
{
    [Key] public readonly int GroupID;
    /// <summary>Word id of the group's label.</summary>
    public readonly int Name;
}
