using DB;
using TBL.Quest;

namespace Game;

/// <summary>Which things quests ask the player to use.</summary>
internal static class QuestThings
{
    /// <summary>An unfinished task of the player asks for such things.</summary>
    public static bool IsWanted(int row)
    {
        foreach (var quest in RecordHost.Player.quest)
            if (!quest.IsTaskComplete && Asks(quest.tbl_questTask, row)) return true;
        return false;
    }

    public static bool Asks(QuestTask? task, int row) => task is { ObjectiveType: eQuestObjectiveTargetType.Operate } && Array.IndexOf(task.ObjectiveID, row) >= 0;
}
