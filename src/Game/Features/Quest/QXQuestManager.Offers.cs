using DB;
using TBL.Quest;

namespace Game;

public sealed partial class QXQuestManager
{
    /// <summary>Adds the sub-quests that a person offers now. Nobody offers a second one while the player pursues his first.</summary>
    public void CollectAcceptableSubQuests(NetworkSceneId networkSceneID, bool checkPlayerLevel, List<QuestGroup> acceptableQuests)
    {
        var player = RecordHost.Player;
        if (player.quest.Exists(quest => quest.tbl_quest is { QuestType: eQuestType.Sub } group && group.NPCNetworkSceneID == networkSceneID)) return;
        foreach (var group in QuestGroup.Array_)
            if (group.QuestType == eQuestType.Sub && group.NPCNetworkSceneID == networkSceneID && !player.ClearQuest(group.QuestID)
                && (group.RequireClearQuest <= 0 || player.ClearQuest(group.RequireClearQuest))
                && (!checkPlayerLevel || player.character.level >= group.RequireLevel)
                && !player.quest.Exists(quest => quest.id == group.QuestID)) acceptableQuests.Add(group);
    }
}
