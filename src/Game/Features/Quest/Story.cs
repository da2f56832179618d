using DB;
using TBL.Quest;

namespace Game;

/// <summary>How far the main quests have been told.</summary>
internal static class Story
{
    /// <summary>The last chapter is done.</summary>
    public static bool IsTold => !Array.Exists(QuestGroup.Array_, static row => row.QuestType == eQuestType.Main && !RecordHost.Player.ClearQuest(row.QuestID));
}
