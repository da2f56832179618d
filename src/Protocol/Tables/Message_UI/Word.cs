namespace TBL.Message_UI;

/// <summary>Words of the screens.</summary>
[Sheet]
public sealed partial class Word
{
    [Key] public readonly int ID;
    public readonly string Text;
}
