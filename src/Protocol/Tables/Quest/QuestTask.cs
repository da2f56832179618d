namespace TBL.Quest;

/// <summary>A task of a quest.</summary>
[Sheet]
public sealed partial class QuestTask
{
    [Key] public readonly int TaskID;
    public readonly int QuestGroupID;
    public readonly string TaskIcon;
    public readonly int TaskDesc;
    public readonly eWorldType TargetWorldType;
    public readonly bool isZoneWarpUse;
    public readonly int TargetZoneID;
    public readonly int TargetPos;
    public readonly bool TargetZoneIDComparison;
    public readonly int TargetZoneIDComparisonPopupID;
    public readonly bool CheckZoneID;
    public readonly eQuestTargetType TargetType;
    public readonly int TargetID;
    public readonly eObjectActionType ActionType;
    public readonly eQuestObjectiveTargetType ObjectiveType;
    [Length(2)] public readonly int[] ObjectiveID;
    public readonly int ObjectiveQuantity;
    public readonly float ObjectiveGetProb;
    public readonly int PreEventID;
    public readonly int PostEventID;
    public readonly int ThumbnailConversation;
}
