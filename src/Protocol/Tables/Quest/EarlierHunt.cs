using DB.game;
using TBL.Quest;

/// <summary>Somebody may have beaten a great opponent before anybody asks for it. Where people have words for that, it counts.</summary>
public static class EarlierHunt
{
    /// <summary>What they say then, instead of what sends one there, has this more as its group.</summary>
    private const int OtherWords = 800_000;

    /// <summary>How many of those whom a task asks for the character has beaten already; 0 where it is to be done again.</summary>
    public static int CountFor(PCTables character, QuestGroup quest, QuestTask task) =>
        task.ObjectiveType == eQuestObjectiveTargetType.Clear && TasksOf(quest).Any(static told => told.IsPreEventType(eQuestEventType.Conversation, out var talk) && HasOtherWords(talk!.TypeID))
            ? character.boss_dictionary.Where(held => task.ObjectiveID.Contains(held.id)).Sum(static held => held.kill_amount.Sum())
            : 0;

    /// <summary>The conversation that fits who listens.</summary>
    public static int WordsFor(PCTables character, int conversation)
    {
        if (!HasOtherWords(conversation)) return conversation;
        var isKnown = character.quest.Exists(held => held.tbl_quest is { } quest && TasksOf(quest) is var tasks
            && tasks.Any(task => task.IsPreEventType(eQuestEventType.Conversation, out var talk) && talk!.TypeID == conversation)
            && tasks.Any(task => task.ObjectiveQuantity > 0 && CountFor(character, quest, task) >= task.ObjectiveQuantity));
        return isKnown ? conversation + OtherWords : conversation;
    }

    private static bool HasOtherWords(int conversation) => Array.Exists(Conversation.Array_, line => line.GroupID == conversation + OtherWords);

    private static IEnumerable<QuestTask> TasksOf(QuestGroup quest) => quest.TaskID.Select(QuestTask.Map_.GetValueOrDefault).OfType<QuestTask>();
}
