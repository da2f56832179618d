namespace TBL.ItemBuff;

[TableFile(typeof(BasicInfo), typeof(ItemBuff), typeof(ItemBuffGroupAttribution))]
public sealed partial class Loader;
