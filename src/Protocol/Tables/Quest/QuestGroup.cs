namespace TBL.Quest;

/// <summary>A quest with its tasks and reward.</summary>
[Sheet]
public sealed partial class QuestGroup
{
    [Key] public readonly int QuestID;
    public readonly int NextGroupID;
    public readonly int TargetZoneID;
    /// <summary>Network scene id of the NPC that offers the quest.</summary>
    public readonly int NPCNetworkSceneID;
    /// <summary>Task ids (TBL.Quest.QuestTask keys) in task order, ended by the first 0.</summary>
    [Length(5)] public readonly int[] TaskID;
    public readonly int NotRevertTaskID;
    public readonly int RollbackTaskID;
    public readonly eQuestType QuestType;
    /// <summary>Character level needed to accept the quest.</summary>
    public readonly int RequireLevel;
    /// <summary>Quest that must be cleared first.</summary>
    public readonly int RequireClearQuest;
    /// <summary>Message id of the quest title.</summary>
    public readonly int Title;
    public readonly int Desc;
    /// <summary>Fixed-reward id of the quest reward.</summary>
    public readonly int RewardID;
    public readonly eOpenContents OpenContents;
}
