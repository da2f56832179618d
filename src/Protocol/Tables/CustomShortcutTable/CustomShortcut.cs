namespace TBL.CustomShortcutTable;

/// <summary>An entry that a player can put among the shortcuts.</summary>
[Sheet]
public sealed partial class CustomShortcut
{
    /// <summary>The shortcut entry.</summary>
    [Key] public readonly int ID;
    /// <summary>The group it belongs to (a GroupID of the next sheet).</summary>
    public readonly int GroupID;
    public readonly int EUIName;
    /// <summary>Word id of the entry's label.</summary>
    public readonly int Name;
    /// <summary>Sprite name of the entry's icon.</summary>
    public readonly string IconName;
}
