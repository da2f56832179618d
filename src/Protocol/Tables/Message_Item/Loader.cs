namespace TBL.Message_Item;

[TableFile(typeof(Word), typeof(Message))]
public sealed partial class Loader;
