namespace TBL.PotionTable;

[TableFile(typeof(QuickPotion), typeof(QuickPotionAutoUse))]
public sealed partial class Loader;
