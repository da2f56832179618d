namespace TBL.Quest;

/// <summary>A quest with its tasks and reward.</summary>
[Sheet]
public sealed partial class QuestGroup
{
    [Key] public readonly int QuestID;
    public readonly int NextGroupID;
    public readonly int TargetZoneID;
    public readonly int NPCNetworkSceneID; // network scene id of the NPC that offers the quest
    [Length(5)] public readonly int[] TaskID; // task ids (TBL.Quest.QuestTask keys) in task order, ended by the first 0
    public readonly int NotRevertTaskID;
    public readonly int RollbackTaskID;
    public readonly eQuestType QuestType;
    public readonly int RequireLevel; // character level needed to accept the quest
    public readonly int RequireClearQuest; // quest that must be cleared first
    public readonly int Title; // message id of the quest title
    public readonly int Desc;
    public readonly int RewardID; // fixed-reward id of the quest reward
    public readonly eOpenContents OpenContents;
}
