namespace TBL.Message_NickName;

[TableFile(typeof(NickName))]
public sealed partial class Loader;
