namespace TBL.Message_NickName;

/// <summary>Names that the game gives to players it plays itself.</summary>
[Sheet(typeof(Message_UI.Word))]
public sealed partial class NickName;
