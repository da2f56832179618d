namespace TBL.Message_Quest;

/// <summary>Texts of quests.</summary>
[Sheet(typeof(Message_UI.Word))]
public sealed partial class Message;
