namespace TBL.Message_MessagePopup;

/// <summary>What the message popups say.</summary>
[Sheet(typeof(Message_UI.Word))]
public sealed partial class Message;
