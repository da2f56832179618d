namespace TBL.Quest;

/// <summary>What happens before or after a task.</summary>
[Sheet]
public sealed partial class QuestEvent
{
    [Key] public readonly int EventID;
    public readonly eQuestEventType QuestEventType;
    public readonly int TypeID;
    public readonly eQuestSummonType SummonType;
}
