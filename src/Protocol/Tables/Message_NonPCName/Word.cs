namespace TBL.Message_NonPCName;

/// <summary>Names of monsters and other characters.</summary>
[Sheet]
public sealed partial class Word
{
    [Key] public readonly int ID;
    public readonly string Text;
}
