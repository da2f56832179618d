namespace TBL.Message_Item;

/// <summary>Descriptions of items.</summary>
[Sheet(typeof(Message_UI.Word))]
public sealed partial class Message;
