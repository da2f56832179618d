namespace TBL.Message_MessagePopup;

[TableFile(typeof(Message))]
public sealed partial class Loader;
