namespace TBL.PlayerLevelTable;

[TableFile(typeof(Character))]
public sealed partial class Loader;
