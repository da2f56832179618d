namespace TBL.ItemMake;

[TableFile(typeof(MakeCategoryInfo), typeof(MakeInfo), typeof(MakeEnchantCondition))]
public sealed partial class Loader;
