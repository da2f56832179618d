using TBL;
using TBL.ClientOnlyTable;
using TBL.ContentsTable;
using TBL.Quest;

/// <summary>What a quest task asks of its player.</summary>
public static class TblQuestTaskExtension
{
    private const int NoTargetPosition = -1;

    public static bool IsQuestRequiresAutoMove(this QuestTask tblQuestTask) => tblQuestTask.TargetPos != NoTargetPosition;

    /// <summary>Some tasks mean only who lives where they lead to, and not others of the kind who are met elsewhere.</summary>
    /// <param name="zoneId">0 for a place that is no zone.</param>
    public static bool CountsIn(this QuestTask tblQuestTask, int zoneId) => !tblQuestTask.CheckZoneID || tblQuestTask.TargetZoneID == zoneId;

    /// <summary>Whether the task's button opens its screen at once.</summary>
    public static bool IsQuickOpenContentsUIAction(this QuestTask? tblQuestTask) =>
        tblQuestTask.IsContentsUIOpen() && Contents.Find(tblQuestTask!.TargetID) is { IsQuickMenu: true };

    /// <summary>Whether opening a screen completes the task.</summary>
    public static bool IsContentsUIOpenQuestComplete(this QuestTask? tblQuestTask) =>
        tblQuestTask is { TargetType: eQuestTargetType.UIOpen, ObjectiveType: eQuestObjectiveTargetType.ContentsUIOpen };

    /// <summary>Whom a client names when it has opened the task's screen: nobody, but another one for each screen.</summary>
    public static NetworkSceneId ScreenTarget(this QuestTask tblQuestTask) => -1 - tblQuestTask.TargetID;

    public static bool IsContentsUIOpen(this QuestTask? tblQuestTask) =>
        tblQuestTask is { TargetType: eQuestTargetType.UIOpen, TargetID: > 0 };

    public static bool IsPreEventType(this QuestTask? tblQuestTask, eQuestEventType eventType) =>
        tblQuestTask.IsPreEventType(eventType, out _);

    /// <summary>The event is given whatever its type.</summary>
    public static bool IsPreEventType(this QuestTask? tblQuestTask, eQuestEventType eventType, out QuestEvent? outTblQuestEvent) =>
        IsEventType(tblQuestTask?.PreEventID ?? 0, eventType, out outTblQuestEvent);

    public static bool IsPostEventType(this QuestTask? tblQuestTask, eQuestEventType eventType) =>
        tblQuestTask.IsPostEventType(eventType, out _);

    /// <summary>The event is given whatever its type.</summary>
    public static bool IsPostEventType(this QuestTask? tblQuestTask, eQuestEventType eventType, out QuestEvent? outTblQuestEvent) =>
        IsEventType(tblQuestTask?.PostEventID ?? 0, eventType, out outTblQuestEvent);

    public static bool IsInteractPropQuest(this QuestTask? tblQuestTask) =>
        tblQuestTask is { TargetType: eQuestTargetType.Prop, ActionType: eObjectActionType.PropInteract };

    /// <summary>The word for what the task counts.</summary>
    public static string GetObjectiveTypeName(this QuestTask tblQuestTask) =>
        QuestObjectiveType.Find(tblQuestTask.ObjectiveType) is { } objective ? TableHost.GetText(objective.Word) : "";

    private static bool IsEventType(int eventId, eQuestEventType eventType, out QuestEvent? questEvent)
    {
        questEvent = eventId > 0 ? QuestEvent.Find(eventId) : null;
        return questEvent?.QuestEventType == eventType;
    }
}
