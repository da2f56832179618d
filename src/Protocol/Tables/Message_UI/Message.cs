namespace TBL.Message_UI;

/// <summary>Sentences of the screens.</summary>
[Sheet(typeof(Word))]
public sealed partial class Message;
