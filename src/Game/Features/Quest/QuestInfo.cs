using DB;
using DB.game;
using TBL.Quest;

namespace Game;

/// <summary>A quest that the player pursues, or that somebody offers.</summary>
public sealed class QuestInfo
{
    /// <summary>None while the quest is only offered.</summary>
    public t_quest? quest;
    public QuestGroup tblQuestGroup = null!;

    /// <summary>The current task; of an offered quest the first one.</summary>
    public QuestTask? tbl_questTask => quest is { id: > 0 } ? quest.tbl_questTask : QuestTask.Map_.GetValueOrDefault(tblQuestGroup.TaskID is [var first, ..] ? first : 0);

    public bool completed => quest is { completed: true };
    public bool taskCompleted => quest is not null && quantity >= maxQuantity;
    public int quantity => quest?.quantity ?? 0;
    public int maxQuantity => tbl_questTask?.ObjectiveQuantity ?? 0;
    public bool is_new => quest is { is_new: true };
    public int taskIndex => quest?.task_index ?? 0;
    public eQuestType questType => tblQuestGroup.QuestType;
    public bool IsAccepted => quest is not null && tblQuestGroup is not null;

    /// <summary>It is meant for somebody stronger than the character.</summary>
    public bool IsAboveLevel => RecordHost.Player.character.level < tblQuestGroup.RequireLevel;
}
