namespace TBL.ClientOnlyTable;

/// <summary>The word for a kind of quest objective.</summary>
[Sheet]
public sealed partial class QuestObjectiveType
{
    /// <summary>The objective kind.</summary>
    [Key] public readonly eQuestObjectiveTargetType ObjectiveType;
    /// <summary>Word id of its display name.</summary>
    public readonly int Word;
}
