namespace TBL.Message_AchieveMissionTitle;

[TableFile(typeof(Word), typeof(Message))]
public sealed partial class Loader;
