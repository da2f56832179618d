namespace TBL.LoginMessageTable;

/// <summary>Texts needed before the other tables are there.</summary>
[Sheet(typeof(Message_UI.Word))]
public sealed partial class LoginMessage;
