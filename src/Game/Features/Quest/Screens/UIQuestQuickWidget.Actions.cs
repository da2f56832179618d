using DB;
using TBL.ContentsTable;
using TBL.Quest;

namespace Game;

// What a press on a quest does: it leads there, acts, or hands the task in.
public sealed partial class UIQuestQuickWidget
{
    private const int OtherStory = 2500200, LevelTooLow = 101505, StrongOnes = 913000020, StoryWaits = 913000021;

    public void QuestAction(QuestInfo info)
    {
        if (Ingame.IsStoryMode && !CheckStoryModeQuestTask(info))
        {
            Global.UIManager.OpenMsgPopup(OtherStory);
            return;
        }
        if (info.IsNextOfStory)
        {
            TakeUp(info).LeaveRunning();
            return;
        }
        if (info.IsAccepted) InPlay.Of<PursuedQuest>().Id = info.tblQuestGroup.QuestID;
        var entry = EntryOf(info);
        if (entry) entry.autoCloseExpireTime = entry.autoCloseExpireTime;
        if (info is { taskCompleted: false, tbl_questTask: { } fight } && IsInBattleOf(fight))
        {
            Global.AutoMoveManager.StopAutoMove();
            FightOn();
        }
        else if (info.tbl_questTask is { } current && IsWalkingTo(current.TaskID))
        {
            if (HasJustGoneOn) return;
            NoteSteering();
            Global.AutoMoveManager.StopAutoMove();
        }
        else if (info.IsAccepted) GoOn(info, entry);
        else if (info.IsAboveLevel) Global.UIManager.OpenMsgPopup(LevelTooLow, null, null, info.tblQuestGroup.RequireLevel);
        else if (info.tblQuestGroup.NPCNetworkSceneID >= 1) Pursue(info, entry);
    }

    /// <summary>Goes on with the story, or shows what brings the levels that it waits for.</summary>
    private async Task TakeUp(QuestInfo info)
    {
        if (info.IsAboveLevel)
        {
            OpenMissions();
            Global.UIManager.OpenMsgPopup(StoryWaits, null, null, info.tblQuestGroup.RequireLevel);
        }
        else if (OwnPlayer.Current is { } player)
        {
            _takenUp = info.tblQuestGroup.QuestID;
            await Requests.Ask(server => server.QuestGroupAccept(_takenUp, player.TF.Position));
        }
    }

    private UIQuestQuickContainer? EntryOf(QuestInfo info) => _questContainer.GetValueOrDefault(info.tblQuestGroup.QuestID).Live();

    /// <summary>As if the first entry were pressed, which need not be opened first. Only that it never ends what it has begun: who presses
    /// once too often would stand in the middle of nowhere.</summary>
    private void TapFirst()
    {
        // Where nothing is offered, the key goes on with what was taken on.
        if (_questContainer.Count == 0) SelectQuestGroup(QuestWidgetGroup.Progress);
        for (var i = 0; i < _scrollContent.ChildCount; i++)
            if (_scrollContent.GetChild(i).Owner is { Active: true } owner && owner.GetComponent<UIQuestQuickContainer>() is { questInfo: { } info })
            {
                TellTutorial(eTutorialConditionType.SelectQuestSlot, 0);
                if (!IsUnderWay(info)) QuestAction(info);
                updateFlag |= UIUpdateFlag.QuestContainerSorting;
                return;
            }
        if (Story.IsTold) OpenMissions();
    }

    /// <summary>Where those of the day are done, the way leads on to the dungeons.</summary>
    private static void OpenMissions()
    {
        const int Dungeons = 12;
        if (RecordHost.Player.mission_info is { is_reward_daily: var paid } && Array.TrueForAll(paid, static isPaid => isPaid))
        {
            Main.Instance.OpenContentsAction(Dungeons);
            return;
        }
        if (Global.UIManager.CheckContents(nameof(UIMissionPage))) Global.UIManager.OpenUIScene<UIMissionPage>();
    }

    /// <summary>The character walks to the quest by itself, or fights for it there.</summary>
    private bool IsUnderWay(QuestInfo info) => !info.taskCompleted && info.tbl_questTask is { } task
        && (IsWalkingTo(task.TaskID) || Ingame.IsAutoBattleMode() && EntryOf(info) is { IsOnToggle: true });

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
            _wantsNext = info;
            return;
        }
        // Who sets out for a fight above his level hears what helps, but may go.
        if (info is { IsAboveLevel: true, quantity: 0 } && task.ActionType == eObjectActionType.Clear)
            Global.UIManager.OpenMsgPopup(StrongOnes, null, null, info.tblQuestGroup.RequireLevel);
        if (task.ActionType == eObjectActionType.DungeonUI)
        {
            Acting(info);
            return;
        }
        if (task.IsQuickOpenContentsUIAction()) Acting(info);
        else if (IsInAnyBattle && !BaseGameManager.IsInOwnTerritory()) Global.UIManager.FindChildHUD<UIShortcutWidget>(eHUDName.Shortcut)?.SetReturnTownPopup();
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
        OfferPortal(task, Walk);

        // Nobody listens to a comment while he is asked how he wants to go.
        void Walk()
        {
            if (EntryOf(info) is { IsOnToggle: false } entry)
            {
                _group.OnTap(entry);
                entry.ShowThumbnail();
            }
            SetAutoMove(info, isAuto: true);
        }
    }

    private static bool OfferPortal(QuestTask task, Action walk)
    {
        if (!ZoneTravel.CheckStanding() || !UIUsePortalMsgPopup.CheckEntranceTicket(task.TargetZoneID)) return false;
        // Who only closes the offer wants to go by himself.
        WalksByHand = true;
        UIUsePortalMsgPopup.Offer(task.TargetZoneID, usesPortal =>
        {
            WalksByHand = false;
            if (usesPortal) Global.AutoMoveManager.GoOnBehindPortal(task.TaskID);
            else walk();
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
