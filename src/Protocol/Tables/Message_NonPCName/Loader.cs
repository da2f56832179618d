namespace TBL.Message_NonPCName;

[TableFile(typeof(Word))]
public sealed partial class Loader;
