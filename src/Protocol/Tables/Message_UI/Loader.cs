namespace TBL.Message_UI;

[TableFile(typeof(Word), typeof(Message))]
public sealed partial class Loader;
