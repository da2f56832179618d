namespace TBL.Immune;

[TableFile(typeof(Immune))]
public sealed partial class Loader;
