using TBL.Quest;

namespace Game;

public sealed partial class QXQuestManager
{
    /// <summary>Adds the sub-quests that a person offers now.</summary>
    public void CollectAcceptableSubQuests(NetworkSceneId networkSceneID, bool checkPlayerLevel, List<QuestGroup> acceptableQuests) => Unbuilt.Tell();
}
