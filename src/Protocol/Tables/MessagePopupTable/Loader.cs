namespace TBL.MessagePopupTable;

[TableFile(typeof(MessagePopup))]
public sealed partial class Loader;
