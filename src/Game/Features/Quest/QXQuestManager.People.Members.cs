using TBL.Quest;

namespace Game;

public sealed partial class QXQuestManager
{
    /// <summary>Adds the sub-quests that a person offers now.</summary>
    public void CollectAcceptableSubQuests(NetworkSceneId networkSceneID, bool checkPlayerLevel, List<QuestGroup> acceptableQuests) => Unbuilt.Tell();

    /// <summary>Lets a conversation run; the callback comes at its end.</summary>
    public void OpenConversationBox(int objectiveID, Action? callback) => Unbuilt.Tell();
}
