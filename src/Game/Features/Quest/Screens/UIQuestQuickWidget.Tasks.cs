using System.Collections;
using DB;
using TBL.Quest;
using UIExtension;
using MonsterRow = TBL.MonsterTable.Monster;

namespace Game;

// How the character pursues quests by itself, and what it does where it arrives.
public sealed partial class UIQuestQuickWidget
{
    /// <summary>The character is on the way to a quest.</summary>
    public bool IsAutoQuest => IsOnWayToQuest;

    private static bool IsOnWayToQuest => Global.AutoMoveManager is { IsAutoMove: true, AutoMoveTargetType: AutoMoveManager.TargetType.Quest };

    /// <summary>Hands in the current task of a quest, for the next one or for the reward.</summary>
    public void TryQuestTaskComplete(QuestInfo info)
    {
        if (info.quest is not null && !CheckStoryMode_ZoneWarp(info)) CompleteTask(info).LeaveRunning();
    }

    /// <summary>The character has arrived where a quest led it: does what the quest asks for there.</summary>
    public void SetQuestAction()
    {
        if (!IsAutoQuest) return;
        WalksByHand = false;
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
                if (IsFirst(info)) TellHowToFight();
                else if (FindGreatOne(info.tbl_questTask) is { } great) StartRoutine(LeaveFirstBlow(info, TextExtension.GetText(great.Name)));
                else FightOn();
                break;
            case { ActionType: eObjectActionType.NPC_Conversation } task when AutoMoveManager.FindPerson(task) is { } person && !person.IsWithinReach():
                // Some stroll about.
                Global.AutoMoveManager.WalkTo(person, task.TaskID);
                break;
            case { ActionType: eObjectActionType.NPC_Conversation } task:
                Global.AutoMoveManager.StopAutoMove();
                StartRoutine(UIActionControlWidget.PressWhenOffered(AutoMoveManager.FindPerson(task), static actions => actions.OnTap()));
                break;
            case { } task when task.IsInteractPropQuest() && !AutoInteractPropManager.IsPlayersOwn(task):
                entry.Live()?.SetArrived();
                Global.AutoInteractManager.SetAutoInteractProp(info.quest!.id, task);
                break;
            default:
                Global.AutoMoveManager.StopAutoMove();
                Acting(info);
                break;
        }
    }

    /// <summary>Takes up a walk that something has cut short, if the quest still asks for it.</summary>
    public void WalkOnTo(int questTaskId)
    {
        if (FindQuestInfo(questTaskId) is { IsAccepted: true, taskCompleted: false }) Global.AutoMoveManager.SetAutoMoveQuest(questTaskId);
    }

    private static bool IsWalkingTo(int questTaskId) =>
        Global.AutoMoveManager is { IsAutoMove: true, AutoMoveTargetType: AutoMoveManager.TargetType.Quest } walk && walk.AutoMoveTargetId == questTaskId;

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

    /// <summary>A story that begins in another zone needs the way there first; true when that was offered.</summary>
    private bool CheckStoryMode_ZoneWarp(QuestInfo info)
    {
        var next = TaskAt(info, info.taskIndex + 1);
        var task = info.tbl_questTask.IsPostEventType(eQuestEventType.StoryMode) ? info.tbl_questTask
            : next.IsPreEventType(eQuestEventType.StoryMode) ? next : null;
        return task is { isZoneWarpUse: true } && Global.AutoMoveManager.IsZoneMoveUse(task.TaskID)
            && OfferPortal(task, () => SetAutoMove(info, isAuto: true));
    }

    private static QuestTask? TaskAt(QuestInfo info, int index) => QuestTask.Map_.GetValueOrDefault(info.tblQuestGroup.TaskID.ElementAtOrDefault(index));

    private async Task CompleteTask(QuestInfo info, bool quiet = false)
    {
        if (!Main.Instance.CheckChannel()) return;
        _panel.Interactable = false;
        var isDone = await Requests.Ask(server => server.RequestQuestTaskCompleteAsync(info.quest!.id), quiet: quiet);
        if (!this) return;
        _panel.Interactable = true;
        if (isDone) EntryOf(info)?.SetQuestAutoMode(false);
    }

    /// <summary>No way leads from here to any quest: one leaves first.</summary>
    private static bool IsInAnyBattle => !Ingame.IsStoryMode && !Ingame.World.IsZone;

    /// <summary>Who is in the battle that a quest means has arrived.</summary>
    private static bool IsInBattleOf(QuestTask task) => task.ObjectiveType switch
    {
        eQuestObjectiveTargetType.DungeonClear => Ingame.WorldType == eWorldType.Dungeon && task.ObjectiveID.Contains(Ingame.IngameID),
        eQuestObjectiveTargetType.Velmarch => Ingame.WorldType == eWorldType.Velmarch,
        eQuestObjectiveTargetType.ChallengeTower => Ingame.WorldType == eWorldType.ChallengeTower,
        _ => false,
    };

    /// <summary>The first quest of the story, whose ways and fights are the player's own.</summary>
    private static bool IsFirst(QuestInfo info) => info.tblQuestGroup == QuestGroup.Array_[0];

    private static void TellHowToFight()
    {
        const int ByKeys = 40031220, ByButtons = 40031230;
        const float Seconds = 8;
        if (OwnPlayer.Current is not { } player) return;
        var text = TextExtension.GetMessageText(player.PlayerController.Live() is { IsSteeredByStick: true } ? ByButtons : ByKeys);
        player.AddScreenMessageText(InGameTextMsgType.Game, text, Seconds, 0, clearPrevTexts: true);
    }

    /// <summary>The elite or boss that a quest asks for.</summary>
    private static MonsterRow? FindGreatOne(QuestTask task) =>
        task.ObjectiveID.Select(static id => MonsterRow.Map_.GetValueOrDefault(id)).FirstOrDefault(static row => row?.MonsterGrade is eMonsterGradeType.ELITE or eMonsterGradeType.BOSS);

    /// <summary>A great fight begins with a breath: time to lay one's hands on the keys. Who does not is fought for.</summary>
    private static IEnumerator LeaveFirstBlow(QuestInfo info, string name)
    {
        const int FirstBlow = 40031260;
        const double Breath = 5;
        OwnPlayer.Current?.TellWhyNot(FirstBlow, name);
        for (var end = Clock.GameTime + Breath; Clock.GameTime < end;)
        {
            yield return null;
            // Who looks into his bag first begins after that.
            if (!Global.UIManager.IsWorldInFront) end = Clock.GameTime + Breath;
            if (Global.AutoMoveManager.IsAutoMove || OwnPlayer.Current is not { Battle.IsDodgeState: false } player) yield break;
            if (player.PlayerController.Live() is { IsControllingByUser: true } or { IsPressingSkillButtons: true }) yield break;
        }
        if (!info.taskCompleted) FightOn();
    }

    /// <summary>Lets the character fight as well as it can by itself, until the player takes over.</summary>
    public static void FightOn() => Ingame.FightForQuest(HasAutoSkills() ? eAutoModeType.AutoSkill : eAutoModeType.ManualSkill);

    private static bool HasAutoSkills()
    {
        var kind = Ingame.TblGameMode is { IsPvpSkillSet: true } ? eSkillAutoSetType.PVP : eSkillAutoSetType.PVE;
        return RecordHost.Player.skillAutoSetInfoList.Exists(set => set.type == kind && Array.Exists(set.id, skill => skill != 0));
    }
}
