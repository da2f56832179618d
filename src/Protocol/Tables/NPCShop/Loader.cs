namespace TBL.NPCShop;

[TableFile(typeof(etcShop))]
public sealed partial class Loader;
