using DB.game;
using TBL.Quest;

namespace Game;

public sealed partial class QXQuestManager
{
    /// <summary>Begins with the quests of a character.</summary>
    public void Init(List<t_quest> quests) => Unbuilt.Tell();

    /// <summary>Adds the sub-quests that a person offers now.</summary>
    public void CollectAcceptableSubQuests(NetworkSceneId networkSceneID, bool checkPlayerLevel, List<QuestGroup> acceptableQuests) => Unbuilt.Tell();
}
