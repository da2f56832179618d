namespace TBL.Quest;

/// <summary>A task of a quest.</summary>
[Sheet]
public sealed partial class QuestTask
{
    [Key] public readonly int TaskID;
    /// <summary>The quest (QuestID) the task belongs to.</summary>
    public readonly int QuestGroupID;
    /// <summary>Name of the task's icon sprite in the HUD sprite atlas "AT_HUD".</summary>
    public readonly string TaskIcon;
    /// <summary>Message id of the task description.</summary>
    public readonly int TaskDesc;
    public readonly eWorldType TargetWorldType;
    /// <summary>The target may be reached through a zone portal when it lies in another zone.</summary>
    public readonly bool isZoneWarpUse;
    /// <summary>World-map zone id of the task's target.</summary>
    public readonly int TargetZoneID;
    /// <summary>Special node id of the target in that zone.</summary>
    public readonly int TargetPos;
    /// <summary>Who stands in TargetZoneID already gets the message popup below instead of moving.</summary>
    public readonly bool TargetZoneIDComparison;
    public readonly int TargetZoneIDComparisonPopupID;
    public readonly bool CheckZoneID;
    public readonly eQuestTargetType TargetType;
    /// <summary>Network scene id of a character or prop, or a TBL.ContentsTable.Contents id.</summary>
    public readonly int TargetID;
    /// <summary>What the player does at the target.</summary>
    public readonly eObjectActionType ActionType;
    /// <summary>What counts toward the task.</summary>
    public readonly eQuestObjectiveTargetType ObjectiveType;
    /// <summary>Table ids of the monsters or props that count, or the conversation group.</summary>
    [Length(2)] public readonly int[] ObjectiveID;
    /// <summary>Count that completes the task.</summary>
    public readonly int ObjectiveQuantity;
    public readonly float ObjectiveGetProb;
    /// <summary>TBL.Quest.QuestEvent played when the task begins.</summary>
    public readonly int PreEventID;
    /// <summary>TBL.Quest.QuestEvent played when the task ends.</summary>
    public readonly int PostEventID;
    /// <summary>TBL.Quest.ThumnailConversation shown for the task.</summary>
    public readonly int ThumbnailConversation;
}
