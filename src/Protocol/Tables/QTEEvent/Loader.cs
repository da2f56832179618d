namespace TBL.QTEEvent;

[TableFile(typeof(QTEEvent))]
public sealed partial class Loader;
