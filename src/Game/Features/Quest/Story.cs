using DB;
using TBL.Quest;

namespace Game;

/// <summary>How far the main quests have been told.</summary>
internal static class Story
{
    /// <summary>The first quest, whose ways and fights are the player's own, is not done yet.</summary>
    public static bool IsBeginning => !RecordHost.Player.ClearQuest(QuestGroup.Array_[0].QuestID);

    /// <summary>The last chapter is done.</summary>
    public static bool IsTold => !Array.Exists(QuestGroup.Array_, static row => row.QuestType == eQuestType.Main && !RecordHost.Player.ClearQuest(row.QuestID));
}
