namespace TBL.PlayerCreateTable;

[TableFile(typeof(PlayerCreate), typeof(EquipView), typeof(SpawnPosition))]
public sealed partial class Loader;
