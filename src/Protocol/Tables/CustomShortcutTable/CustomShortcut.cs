namespace TBL.CustomShortcutTable;

/// <summary>An entry that a player can put among the shortcuts.</summary>
[Sheet]
public sealed partial class CustomShortcut
{
    [Key] public readonly int ID; // the shortcut entry
    public readonly int GroupID; // the group it belongs to (a GroupID of the next sheet)
    public readonly int EUIName;
    public readonly int Name; // word id of the entry's label
    public readonly string IconName; // sprite name of the entry's icon
}
