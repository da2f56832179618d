namespace TBL.CustomShortcutTable;

/// <summary>An entry that a player can put among the shortcuts.</summary>
[Sheet]
public sealed partial class CustomShortcut
{
    [Key] public readonly int ID;
    public readonly int GroupID;
    public readonly int EUIName;
    public readonly int Name;
    public readonly string IconName;
}
