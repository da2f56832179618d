namespace TBL.Message_Item;

/// <summary>Descriptions of items.</summary>
[Sheet]
public sealed partial class Message
{
    [Key] public readonly int ID;
    public readonly string Text;
}
