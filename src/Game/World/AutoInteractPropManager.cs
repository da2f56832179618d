using System.Numerics;
using DB;
using TBL.PropTable;
using TBL.Quest;

namespace Game;

/// <summary>
/// Uses things for the player: those that a quest asks for, until it has enough, or whatever is near, until the player ends it.
/// </summary>
public sealed partial class AutoInteractPropManager : GlobalManager
{
    /// <summary>Seconds between two looks around.</summary>
    private const float updateAutoTime = 0.2f;
    private const float MostWaiting = 3;
    private const float DefaultRange = 2, WithinReach = 0.9f;

    /// <summary>Who finds nothing this near to where the quest leads looks no further.</summary>
    private const float AtQuest = 5;
    private const int Nothing = -1;

    private int questId;
    private QuestTask? tblQuestTask;
    private int netSceneId;
    private Vector3 propPosition;
    private float interactRange;
    private bool isAutoInteract, checkQuestState, checkFindingProp;
    private eAutoModeType autoModeState;
    private float elapsedTime, secondsOfWaiting;

    /// <summary>Seconds for which the character is still left to who fights by hand.</summary>
    private float _secondsByHand;

    /// <summary>The character gathers one thing after the other.</summary>
    public bool IsAutoCollect { get; private set; }

    private static AutoMoveManager Walk => Global.AutoMoveManager;

    private static int Zone => Global.GameManager.IngameSetting.IngameID;

    private static UIActionControlWidget? Actions => Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl).Live();

    public override void OnLevelStart()
    {
        // Nothing of the last level is here, and another thing may have its number.
        (autoModeState, checkFindingProp, netSceneId) = (eAutoModeType.None, false, Nothing);
        Listen(true);
    }

    public override void OnLevelEnd()
    {
        Listen(false);
        checkFindingProp = IsAutoCollect = false;
    }

    public override void OnUpdate(float deltaTime)
    {
        var isFighting = OwnPlayer.Current?.IsOnState(QXComponent.AttackState | QXComponent.SkillState | QXComponent.DodgeState) == true;
        _secondsByHand = isFighting ? SecondsToGoOn : _secondsByHand - deltaTime;
        if (_secondsByHand <= 0) GoOnForQuest();
        RepeatLostPress(deltaTime);
        if (!IsAutoCollect) return;
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is { IsControllingByUser: true })
        {
            elapsedTime = 0;
        }
        else if (isFighting || IsNeededElsewhere)
        {
            elapsedTime = -SecondsToGoOn;
        }
        else if (elapsedTime > updateAutoTime)
        {
            elapsedTime = 0;
            UpdateAutoCollect();
        }
        else
        {
            elapsedTime += deltaTime;
        }
    }

    private void GoOnForQuest()
    {
        if (checkQuestState && OwnPlayer.Current is not { Battle.IsKnockBackState: true })
        {
            checkQuestState = false;
            UpdateQuestState();
        }
        if (isAutoInteract && Walk.AutoMoveTargetType == AutoMoveManager.TargetType.Quest) GoOnToThing();
    }

    private void GoOnToThing()
    {
        // Somebody else was quicker.
        if (Global.ObjectManager.FindByNID<QXInteractProp>(netSceneId) is { IsUsed: true }) SetAutoInteractProp(questId, tblQuestTask);
        // The last step may be barred by the thing itself, or by what stands beside it.
        else if (IsNearDistanceProp()) OnInteractProp();
    }

    /// <summary>Who comes through a portal may stand beside the thing before anybody hears him press.</summary>
    private void RepeatLostPress(float deltaTime)
    {
        var isWaiting = isAutoInteract && Walk.AutoMoveTargetType == AutoMoveManager.TargetType.None && !Global.UIManager.IsPlayerAddressed
            && OwnPlayer.Current?.IsOnState(QXComponent.InteractState) == false;
        secondsOfWaiting = isWaiting ? secondsOfWaiting + deltaTime : 0;
        if (secondsOfWaiting < MostWaiting) return;
        secondsOfWaiting = 0;
        checkQuestState = true;
    }

    /// <summary>Forgets what the character was about to use.</summary>
    public void ClearInfo() => (tblQuestTask, questId, netSceneId, propPosition, interactRange) = (null, 0, 0, Vector3.Zero, DefaultRange);

    /// <summary>Goes from thing to thing until a task has enough of them.</summary>
    public void SetAutoInteractProp(int quest_id, QuestTask? tbl_quest_task)
    {
        ClearInfo();
        if (!tbl_quest_task.IsInteractPropQuest() || OwnPlayer.Current is not { } player) return;
        player.SetTargetCharacter(null, lookAt: false, attachedFx: false);
        (questId, tblQuestTask, isAutoInteract) = (quest_id, tbl_quest_task, true);
        InitTargetProp(tbl_quest_task!.ObjectiveID);
        Move();
        if (IsNearDistanceProp()) OnInteractProp();
    }

    /// <summary>The character is sent elsewhere: the things that it used for a quest would call it back.</summary>
    /// <param name="questTaskId">What it goes for, if it is a quest.</param>
    public void LeaveFor(int questTaskId)
    {
        if (!isAutoInteract || tblQuestTask?.TaskID == questTaskId) return;
        isAutoInteract = false;
        ClearInfo();
    }

    /// <summary>The character has finished with a thing, or was thrown off it.</summary>
    public void OnInteractActionCallBack()
    {
        checkQuestState = true;
        if (IsAutoCollect) checkFindingProp = true;
    }

    private void Listen(bool on)
    {
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.QuestInfoChange, OnQuestInfoChange);
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.PlayerAutoChanged, OnPlayerAutoChanged);
    }

    private void OnQuestInfoChange(object[] evt) => checkQuestState = true;

    private void OnPlayerAutoChanged(object[] evt)
    {
        if (evt is not [eAutoModeType mode, ..]) return;
        autoModeState = mode;
        if (mode != eAutoModeType.AutoQuest) StopAuto();
    }

    private void UpdateQuestState()
    {
        if (!isAutoInteract) return;
        if (RecordHost.Player.quest.Find(quest => quest.id == questId) is { IsTaskComplete: false } quest) SetAutoInteractProp(quest.id, quest.tbl_questTask);
        else StopAuto();
    }

    private void StopAuto()
    {
        if (!isAutoInteract) return;
        isAutoInteract = false;
        ClearInfo();
        ReleasePlayer();
        Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick).Live()?.AutoQuestModeOff();
        Walk.StopAutoMove();
    }

    private void Move()
    {
        if (OwnPlayer.Current is not { } player || tblQuestTask is not { } task) return;
        if (netSceneId < 1)
        {
            var leadsSomewhere = Walk.FindSpecialNodePositionByQuest(task.TaskID, out _, out var place);
            if (leadsSomewhere && Zone == task.TargetZoneID && Vector3.Distance(player.GetPosition(), place) < AtQuest) StopAuto();
            else Walk.SetAutoMoveQuest(task.TaskID);
        }
        else if (!Walk.IsAutoMove || Vector3.Distance(player.GetPosition(), propPosition) > interactRange)
        {
            Walk.SetAutoMove(AutoMoveManager.TargetType.Quest, Zone, task.TaskID, propPosition, interactRange);
        }
    }

    private bool IsNearDistanceProp() => netSceneId > 0 && OwnPlayer.Current is { } player && Vector3.Distance(player.GetPosition(), propPosition) < interactRange;

    /// <summary>Presses the button that the thing offers, and stands still meanwhile.</summary>
    private void OnInteractProp()
    {
        // Somebody who stands beside it may have been offered instead.
        if (Global.ObjectManager.FindByNID<QXInteractProp>(netSceneId) is { } prop && !ReferenceEquals(Actions?.InteractObject, prop)) prop.Offer();
        Actions?.OnTap();
        if (OwnPlayer.Current?.Movement is not { } movement) return;
        movement.Move(Vector3.Zero);
        movement.isAutoMove = false;
        movement.WarpNode = null;
        Walk.ClearTargetInfo();
    }

    /// <summary>Chooses the nearest thing that nobody has used.</summary>
    /// <param name="rows">Only of these rows; none for any.</param>
    private bool InitTargetProp(int[]? rows)
    {
        netSceneId = Nothing;
        if (OwnPlayer.Current is not { } player || FindNearestInteractProp(player.GetPosition(), rows) is not { } nearest) return false;
        (netSceneId, propPosition) = (nearest.NetworkSceneId, nearest.Transform.Position);
        interactRange = InteractProp.Map_.TryGetValue(nearest.tableIDX, out var row) ? row.InteractRange * WithinReach : DefaultRange;
        return true;
    }

    private static QXInteractProp? FindNearestInteractProp(Vector3 from, int[]? rows)
    {
        QXInteractProp? nearest = null;
        var shortest = float.MaxValue;
        Global.ObjectManager.Foreach((_, thing) =>
        {
            if (thing is not QXInteractProp { IsUsable: true, Owner.Active: true } prop || !prop || rows is not null && !rows.Contains(prop.tableIDX)) return;
            var distance = Vector3.DistanceSquared(from, prop.Transform.Position);
            if (distance < shortest) (nearest, shortest) = (prop, distance);
        });
        return nearest;
    }

    private static void ReleasePlayer()
    {
        if (OwnPlayer.Current is not { } player) return;
        player.Movement.UpdateMoveLayer(true);
        player.StopInteraction();
    }
}
