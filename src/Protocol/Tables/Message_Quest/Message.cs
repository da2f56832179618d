namespace TBL.Message_Quest;

/// <summary>Texts of quests.</summary>
[Sheet]
public sealed partial class Message
{
    [Key] public readonly int ID;
    public readonly string Text;
}
