namespace TBL.Quest;

/// <summary>What happens before or after a task.</summary>
[Sheet]
public sealed partial class QuestEvent
{
    [Key] public readonly int EventID;
    public readonly eQuestEventType QuestEventType;
    public readonly int TypeID; // by QuestEventType: a cut scene, story dungeon, conversation group or movie clip
    public readonly eQuestSummonType SummonType;
}
