using DB;
using TBL.Quest;

namespace Game;

/// <summary>How far the main quests have been told.</summary>
internal static class Story
{
    /// <summary>The first quest, whose ways and fights are the player's own, is not done yet.</summary>
    public static bool IsBeginning => !RecordHost.Player.ClearQuest(QuestGroup.Array_[0].QuestID);

    /// <summary>What the story goes on with once the player takes it up; none while he is at one of its quests.</summary>
    public static QuestGroup? Waiting => Array.Find(QuestGroup.Array_, static row => row is { QuestType: eQuestType.Main, RequireClearQuest: > 0 }
        && RecordHost.Player.ClearQuest(row.RequireClearQuest) && !RecordHost.Player.ClearQuest(row.QuestID) && !RecordHost.Player.quest.Exists(held => held.id == row.QuestID));

    /// <summary>The last chapter is done.</summary>
    public static bool IsTold => !Array.Exists(QuestGroup.Array_, static row => row.QuestType == eQuestType.Main && !RecordHost.Player.ClearQuest(row.QuestID));
}
