namespace TBL.Quest;

/// <summary>A quest with its tasks and reward.</summary>
[Sheet]
public sealed partial class QuestGroup
{
    [Key] public readonly int QuestID;
    public readonly int NextGroupID;
    public readonly int TargetZoneID;
    public readonly int NPCNetworkSceneID;
    [Length(5)] public readonly int[] TaskID;
    public readonly int NotRevertTaskID;
    public readonly int RollbackTaskID;
    public readonly eQuestType QuestType;
    public readonly int RequireLevel;
    public readonly int RequireClearQuest;
    public readonly int Title;
    public readonly int Desc;
    public readonly int RewardID;
    public readonly eOpenContents OpenContents;
}
