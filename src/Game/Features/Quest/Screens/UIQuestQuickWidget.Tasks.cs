using DB;
using TBL.Quest;
using UIExtension;

namespace Game;

// How the character pursues quests by itself, and what it does where it arrives.
public sealed partial class UIQuestQuickWidget
{
    /// <summary>The character is on the way to a quest.</summary>
    public static bool IsAutoQuest => Global.AutoMoveManager is { IsAutoMove: true, AutoMoveTargetType: AutoMoveManager.TargetType.Quest };

    /// <summary>The character is on the way to this one: another press stops it.</summary>
    internal static bool IsPursuing(QuestInfo info) => info.tbl_questTask is { } task && IsWalkingTo(task.TaskID);

    /// <summary>Hands in the current task of a quest, for the next one or for the reward.</summary>
    public void TryQuestTaskComplete(QuestInfo info)
    {
        if (info.quest is not null && !CheckStoryMode_ZoneWarp(info)) CompleteTask(info).LeaveRunning();
    }

    /// <summary>The character has arrived where a quest led it: does what the quest asks for there.</summary>
    public void SetQuestAction()
    {
        if (!IsAutoQuest || IsStillUnderWay) return;
        if (FindQuestInfo(Global.AutoMoveManager.AutoMoveTargetId) is not { } info)
        {
            // The task was done on the way. Who gathers things goes on to the next.
            if (!Global.AutoInteractManager.IsAutoCollect) Global.AutoMoveManager.StopAutoMove();
            return;
        }
        var entry = EntryOf(info);
        if (!info.IsAccepted)
        {
            Global.AutoMoveManager.StopAutoMove();
            Level.Instance.Live()?.PlayerTransformSync();
            StartRoutine(UIActionControlWidget.PressWhenOffered(Global.ObjectManager.FindByNID<NonPlayer>(info.tblQuestGroup.NPCNetworkSceneID), static actions => actions.OnTalk()));
            return;
        }
        switch (info.tbl_questTask)
        {
            case { ActionType: eObjectActionType.Clear }:
                Global.AutoMoveManager.StopAutoMove();
                entry.Live()?.SetArrived();
                // Whom it aimed at elsewhere would lead it away again, and the quest back, without end.
                if (OwnPlayer.Current is { } fighter) fighter.SetTargetCharacter(null, lookAt: false, attachedFx: false);
                FightOn();
                break;
            case { TargetType: eQuestTargetType.Monster }:
                Global.AutoMoveManager.StopAutoMove();
                TellHowToFight();
                break;
            case { ActionType: eObjectActionType.NPC_Conversation } task when AutoMoveManager.FindPerson(task) is { } person && !person.IsWithinReach():
                // Some stroll about.
                Global.AutoMoveManager.WalkTo(person, task.TaskID);
                break;
            case { ActionType: eObjectActionType.NPC_Conversation } task:
                Global.AutoMoveManager.StopAutoMove();
                StartRoutine(UIActionControlWidget.PressWhenOffered(AutoMoveManager.FindPerson(task), static actions => actions.OnTap()));
                break;
            case { } task when task.IsInteractPropQuest():
                entry.Live()?.SetArrived();
                Global.AutoInteractManager.SetAutoInteractProp(info.quest!.id, task);
                break;
            default:
                Global.AutoMoveManager.StopAutoMove();
                Acting(info);
                break;
        }
    }

    /// <summary>Who takes another body asks on the way, too, or before he goes on in the next zone.</summary>
    private static bool IsStillUnderWay => OwnPlayer.Current?.Movement.isAutoMove == true || Global.UIManager.IsLoadingProgress();

    private static bool IsWalkingTo(int questTaskId) => IsAutoQuest && Global.AutoMoveManager.AutoMoveTargetId == questTaskId;

    private QuestInfo? FindQuestInfo(int questTaskId) => questList.Find(info => info.tbl_questTask is { } task && task.TaskID == questTaskId);

    private static void SetAutoMove(QuestInfo info, bool isAuto)
    {
        if (!isAuto) Global.AutoMoveManager.StopAutoMove();
        else if (info is { IsAccepted: true, quest: { } quest, tbl_questTask: { } task })
        {
            if (task.IsInteractPropQuest()) Global.AutoInteractManager.SetAutoInteractProp(quest.id, task);
            else Global.AutoMoveManager.SetAutoMoveQuest(task.TaskID);
        }
        else if (Global.ObjectManager.FindByNID<NonPlayer>(info.tblQuestGroup.NPCNetworkSceneID) is { } person)
        {
            Global.AutoMoveManager.WalkTo(person, info.tblQuestGroup.TaskID[0]);
        }
    }

    /// <summary>Whether a quest belongs to the story dungeon that the player is in.</summary>
    private static bool CheckStoryModeQuestTask(QuestInfo info)
    {
        if (!info.IsAccepted) return false;
        if (!info.tbl_questTask.IsPreEventType(eQuestEventType.StoryMode, out var story)
            && !TaskAt(info, info.taskIndex - 1).IsPostEventType(eQuestEventType.StoryMode, out story)) return false;
        return story!.TypeID == Ingame.StoryDungeonId;
    }

    /// <summary>A story begins around who stands where its task leads. True when he has to get there, or up, first: he is shown the way, or told why not.</summary>
    private bool CheckStoryMode_ZoneWarp(QuestInfo info)
    {
        var next = TaskAt(info, info.taskIndex + 1);
        var task = info.tbl_questTask.IsPostEventType(eQuestEventType.StoryMode) ? info.tbl_questTask
            : next.IsPreEventType(eQuestEventType.StoryMode) ? next : null;
        if (task is null) return false;
        if (!ZoneTravel.CheckStanding()) return true;
        if (task.TargetZoneID == Ingame.IngameID) return false;
        if (IsInAnyBattle) ZoneTravel.TellOfNoMap();
        else if (task.isZoneWarpUse && Global.AutoMoveManager.IsZoneMoveUse(task.TaskID)) OfferPortal(task, Walk);
        else if (ZoneTravel.CheckWalk()) Walk();
        return true;

        void Walk() => SetAutoMove(info, isAuto: true);
    }

    private static QuestTask? TaskAt(QuestInfo info, int index) => QuestTask.Map_.GetValueOrDefault(info.tblQuestGroup.TaskID.ElementAtOrDefault(index));

    private async Task CompleteTask(QuestInfo info)
    {
        if (!Main.Instance.CheckChannel()) return;
        _panel.Interactable = false;
        var isDone = await Requests.Ask(server => server.RequestQuestTaskCompleteAsync(info.quest!.id));
        if (!this) return;
        _panel.Interactable = true;
        if (isDone) EntryOf(info)?.SetQuestAutoMode(false);
    }

    /// <summary>A story is none: its quests go on inside it.</summary>
    public static bool IsInAnyBattle => !Ingame.IsStoryMode && ZoneTravel.IsInBattle;

    /// <summary>A fight that is left to the player begins with the keys for it.</summary>
    private static void TellHowToFight()
    {
        const int ByKeys = 40031220, ByButtons = 40031230;
        const float Seconds = 8;
        if (OwnPlayer.Current is not { } player) return;
        var text = TextExtension.GetMessageText(player.PlayerController.Live() is { IsSteeredByStick: true } ? ByButtons : ByKeys);
        player.AddScreenMessageText(InGameTextMsgType.Game, text, Seconds, 0, clearPrevTexts: true);
    }

    /// <summary>Lets the character fight as well as it can by itself.</summary>
    private static void FightOn() => Ingame.AutoBattleMode = HasAutoSkills() ? eAutoModeType.AutoSkill : eAutoModeType.ManualSkill;

    private static bool HasAutoSkills()
    {
        var kind = Ingame.TblGameMode is { IsPvpSkillSet: true } ? eSkillAutoSetType.PVP : eSkillAutoSetType.PVE;
        return RecordHost.Player.skillAutoSetInfoList.Exists(set => set.type == kind && Array.Exists(set.id, skill => skill != 0));
    }
}
