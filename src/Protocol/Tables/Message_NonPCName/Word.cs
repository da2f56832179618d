namespace TBL.Message_NonPCName;

/// <summary>Names of monsters and other characters.</summary>
[Sheet(typeof(Message_UI.Word))]
public sealed partial class Word;
