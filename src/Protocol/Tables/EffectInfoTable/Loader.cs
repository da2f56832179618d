namespace TBL.EffectInfoTable;

[TableFile(typeof(EffectInfo))]
public sealed partial class Loader;
