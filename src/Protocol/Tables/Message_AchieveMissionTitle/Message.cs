namespace TBL.Message_AchieveMissionTitle;

/// <summary>Sentences of achievements, missions and titles.</summary>
[Sheet(typeof(Message_UI.Word))]
public sealed partial class Message;
