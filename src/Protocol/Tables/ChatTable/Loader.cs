namespace TBL.ChatTable;

[TableFile(typeof(Report), typeof(EtcChatSetting))]
public sealed partial class Loader;
