namespace TBL.Quest;

/// <summary>A task of a quest.</summary>
[Sheet]
public sealed partial class QuestTask
{
    [Key] public readonly int TaskID;
    public readonly int QuestGroupID; // the quest (QuestID) the task belongs to
    public readonly string TaskIcon; // name of the task's icon sprite in the HUD sprite atlas "AT_HUD"
    public readonly int TaskDesc; // message id of the task description
    public readonly eWorldType TargetWorldType;
    public readonly bool isZoneWarpUse; // the target may be reached through a zone portal when it lies in another zone
    public readonly int TargetZoneID; // world-map zone id of the task's target
    public readonly int TargetPos; // special node id of the target in that zone
    public readonly bool TargetZoneIDComparison; // who stands in TargetZoneID already gets the message popup below instead of moving
    public readonly int TargetZoneIDComparisonPopupID;
    public readonly bool CheckZoneID;
    public readonly eQuestTargetType TargetType;
    public readonly int TargetID; // network scene id of a character or prop, or a TBL.ContentsTable.Contents id
    public readonly eObjectActionType ActionType; // what the player does at the target
    public readonly eQuestObjectiveTargetType ObjectiveType; // what counts toward the task
    [Length(2)] public readonly int[] ObjectiveID; // table ids of the monsters or props that count, or the conversation group
    public readonly int ObjectiveQuantity; // count that completes the task
    public readonly float ObjectiveGetProb;
    public readonly int PreEventID; // TBL.Quest.QuestEvent played when the task begins
    public readonly int PostEventID; // TBL.Quest.QuestEvent played when the task ends
    public readonly int ThumbnailConversation; // TBL.Quest.ThumnailConversation shown for the task
}
