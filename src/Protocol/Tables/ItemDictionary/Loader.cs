namespace TBL.ItemDictionary;

[TableFile(typeof(ItemDictionary), typeof(ItemDictionayTab))]
public sealed partial class Loader;
