namespace TBL.Quest;

/// <summary>What happens before or after a task.</summary>
[Sheet(IsNamed = true)]
public sealed partial class QuestEvent
{
    [Key] public readonly int EventID;
    public readonly eQuestEventType QuestEventType;
    /// <summary>By QuestEventType: a cut scene, story dungeon, conversation group or movie clip.</summary>
    public readonly int TypeID;
    public readonly eQuestSummonType SummonType;
}
