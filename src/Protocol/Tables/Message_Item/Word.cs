namespace TBL.Message_Item;

/// <summary>Names of items.</summary>
[Sheet(typeof(Message_UI.Word))]
public sealed partial class Word;
