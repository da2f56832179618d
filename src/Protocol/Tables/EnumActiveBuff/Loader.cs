namespace TBL.EnumActiveBuff;

[TableFile(typeof(Info), typeof(ShieldInfo))]
public sealed partial class Loader;
