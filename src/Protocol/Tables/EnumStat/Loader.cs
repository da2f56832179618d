namespace TBL.EnumStat;

[TableFile(typeof(Info), typeof(FinalStatMinMaxType))]
public sealed partial class Loader;
