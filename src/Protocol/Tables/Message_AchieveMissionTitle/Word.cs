namespace TBL.Message_AchieveMissionTitle;

/// <summary>Words of achievements, missions and titles.</summary>
[Sheet]
public sealed partial class Word
{
    [Key] public readonly int ID;
    public readonly string Text;
}
