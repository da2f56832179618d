namespace TBL.LoginMessageTable;

/// <summary>Texts needed before the other tables are there.</summary>
[Sheet]
public sealed partial class LoginMessage
{
    [Key] public readonly int ID;
    public readonly string Text; // the text in the file's language
}
