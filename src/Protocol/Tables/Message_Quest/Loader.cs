namespace TBL.Message_Quest;

[TableFile(typeof(Message))]
public sealed partial class Loader;
