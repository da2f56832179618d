namespace TBL.Message_AchieveMissionTitle;

/// <summary>Sentences of achievements, missions and titles.</summary>
[Sheet]
public sealed partial class Message
{
    [Key] public readonly int ID;
    public readonly string Text;
}
