namespace TBL.Message_NickName;

/// <summary>Names that the game gives to players it plays itself.</summary>
[Sheet]
public sealed partial class NickName
{
    [Key] public readonly int ID;
    public readonly string Text;
}
