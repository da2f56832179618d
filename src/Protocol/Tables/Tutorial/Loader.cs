namespace TBL.Tutorial;

[TableFile(typeof(Tutorial))]
public sealed partial class Loader;
