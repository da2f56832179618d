namespace TBL.EventBuffOperation;

[TableFile(typeof(EventBuff))]
public sealed partial class Loader;
