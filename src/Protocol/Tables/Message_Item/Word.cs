namespace TBL.Message_Item;

/// <summary>Names of items.</summary>
[Sheet]
public sealed partial class Word
{
    [Key] public readonly int ID;
    public readonly string Text;
}
