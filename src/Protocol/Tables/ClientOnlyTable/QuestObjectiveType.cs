namespace TBL.ClientOnlyTable;

/// <summary>The word for a kind of quest objective.</summary>
[Sheet]
public sealed partial class QuestObjectiveType
{
    [Key] public readonly eQuestObjectiveTargetType ObjectiveType; // the objective kind
    public readonly int Word; // word id of its display name
}
