namespace TBL.Things;

[TableFile(typeof(Answer))]
public sealed partial class Loader;
