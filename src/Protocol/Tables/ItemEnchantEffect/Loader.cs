namespace TBL.ItemEnchantEffect;

[TableFile(typeof(ItemEnchantEffect))]
public sealed partial class Loader;
