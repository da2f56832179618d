using TBL.Quest;

namespace Game;

// What a press on a quest does: it leads there, acts, or hands the task in.
public sealed partial class UIQuestQuickWidget
{
    private const int OtherStory = 2500200, LevelTooLow = 101505;

    public void QuestAction(QuestInfo info)
    {
        if (Ingame.IsStoryMode && !CheckStoryModeQuestTask(info))
        {
            Global.UIManager.OpenMsgPopup(OtherStory);
            return;
        }
        var entry = EntryOf(info);
        if (entry) entry.autoCloseExpireTime = entry.autoCloseExpireTime;
        if (IsPursuing(info)) Global.AutoMoveManager.StopAutoMove();
        else if (info.IsAccepted) GoOn(info, entry);
        else if (info.IsAboveLevel) Global.UIManager.OpenMsgPopup(LevelTooLow, null, null, info.tblQuestGroup.RequireLevel);
        else if (info.tblQuestGroup.NPCNetworkSceneID >= 1 && ZoneTravel.CheckStanding()) Pursue(info, entry);
    }

    private UIQuestQuickContainer? EntryOf(QuestInfo info) => _questContainer.GetValueOrDefault(info.tblQuestGroup.QuestID).Live();

    /// <summary>As if the first entry were pressed, which opens meanwhile: its player reads where he is led.</summary>
    private void TapFirst()
    {
        // Where nothing is offered, the key goes on with what was taken on.
        if (_questContainer.Count == 0) SelectQuestGroup(QuestWidgetGroup.Progress);
        for (var i = 0; i < _scrollContent.ChildCount; i++)
            if (_scrollContent.GetChild(i).Owner is { Active: true } owner && owner.GetComponent<UIQuestQuickContainer>() is { questInfo: { } info } entry)
            {
                entry.Unfold();
                TellTutorial(eTutorialConditionType.SelectQuestSlot, 0);
                QuestAction(info);
                return;
            }
    }

    private void GoOn(QuestInfo info, UIQuestQuickContainer? entry)
    {
        if (info.is_new && entry) entry.RequestNewAlarmOff();
        if (info.tbl_questTask is not { } task) return;
        var leadsSomewhere = task.IsQuestRequiresAutoMove();
        if (!leadsSomewhere && !info.taskCompleted)
        {
            Acting(info);
            return;
        }
        if (info.taskCompleted)
        {
            TryQuestTaskComplete(info);
            return;
        }
        // Whatever leads elsewhere would end the battle, and with it the entry that was spent on it.
        if (IsInAnyBattle)
        {
            ZoneTravel.TellOfNoMap();
            return;
        }
        if (task.ActionType == eObjectActionType.DungeonUI)
        {
            Acting(info);
            return;
        }
        if (task.IsQuickOpenContentsUIAction()) Acting(info);
        else if (task.TargetZoneIDComparison && task.TargetZoneID == Ingame.IngameID) Global.UIManager.OpenMsgPopup(task.TargetZoneIDComparisonPopupID);
        else if (task.isZoneWarpUse && Global.AutoMoveManager.IsZoneMoveUse(task.TaskID)) QuestZoneMove(info, task);
        else if (ZoneTravel.CheckWalk()) Pursue(info, entry);
        if (entry is { IsOnToggle: true }) entry.ShowThumbnail();
    }

    /// <summary>Lets the character pursue a quest by itself, or stops it.</summary>
    private void Pursue(QuestInfo info, UIQuestQuickContainer? entry)
    {
        if (entry) _group.OnTap(entry);
        SetAutoMove(info, entry == null || entry.IsOnToggle);
    }

    /// <summary>Offers a portal to where the quest leads.</summary>
    private void QuestZoneMove(QuestInfo info, QuestTask task)
    {
        if (!OfferPortal(task, Walk)) return;
        if (EntryOf(info) is { IsOnToggle: false } entry) entry.ShowThumbnail();

        void Walk()
        {
            if (EntryOf(info) is { IsOnToggle: false } entry) _group.OnTap(entry);
            SetAutoMove(info, isAuto: true);
        }
    }

    private static bool OfferPortal(QuestTask task, Action walk)
    {
        if (!ZoneTravel.CheckStanding() || !UIUsePortalMsgPopup.CheckEntranceTicket(task.TargetZoneID)) return false;
        UIUsePortalMsgPopup.Offer(task.TargetZoneID, usesPortal =>
        {
            if (!usesPortal) walk();
        });
        return true;
    }

    /// <summary>Does on the spot what the task asks for.</summary>
    private void Acting(QuestInfo info)
    {
        if (!info.IsAccepted || info.tbl_questTask is not { } task) return;
        Global.AutoMoveManager.StopAutoMove();
        if (Global.UIManager.IsNetworkCommunicationProgress()) return;
        if (task is { ActionType: eObjectActionType.NPC_Conversation, ObjectiveID: [var conversation, ..] })
            Global.QuestManager.OpenConversationBox(conversation, () => Report(task, task.TargetID).LeaveRunning());
        else if (task.IsContentsUIOpenQuestComplete()) OpenContents(task).LeaveRunning();
        else if (task.IsContentsUIOpen()) Main.Instance.OpenContentsAction(task.TargetID);
        else if (task.IsPostEventType(eQuestEventType.StoryMode) && info.taskCompleted) TryQuestTaskComplete(info);
    }

    private static async Task OpenContents(QuestTask task)
    {
        if (await Report(task, task.ScreenTarget())) Main.Instance.OpenContentsAction(task.TargetID);
    }

    /// <summary>Tells the channel that the player does what the task asks for.</summary>
    private static async Task<bool> Report(QuestTask task, NetworkSceneId target)
    {
        if (!Main.Instance.CheckChannel() || OwnPlayer.Current is not { } player) return false;
        return await Requests.Ask(server => server.RequestActionAsync(target, task.ActionType, player.GetPosition()));
    }
}
