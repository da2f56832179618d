namespace TBL.Message_UI;

/// <summary>Sentences of the screens.</summary>
[Sheet]
public sealed partial class Message
{
    [Key] public readonly int ID;
    public readonly string Text;
}
