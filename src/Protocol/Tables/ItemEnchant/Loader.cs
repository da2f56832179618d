namespace TBL.ItemEnchant;

[TableFile(typeof(ItemEnchantGroup), typeof(ItemEnchantInfo), typeof(ItemEnchantCost), typeof(ItemEnchantStat))]
public sealed partial class Loader;
