namespace TBL.CustomShortcutTable;

[TableFile(typeof(CustomShortcut), typeof(GroupName))]
public sealed partial class Loader;
