namespace TBL.AIBotData;

[TableFile(typeof(BotData))]
public sealed partial class Loader;
