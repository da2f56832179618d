namespace TBL.ItemExtract;

[TableFile(typeof(ItemExtract))]
public sealed partial class Loader;
