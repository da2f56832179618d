namespace TBL.VIP;

[TableFile(typeof(VIPInfo), typeof(ChatGrade))]
public sealed partial class Loader;
