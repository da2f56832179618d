using System.Numerics;

namespace Game;

/// <summary>
/// Walks the player's character to a place. It remembers the target, so that the walk goes on in the next level until it is reached, and
/// judges whether a portal would serve the player better.
/// </summary>
public sealed partial class AutoMoveManager
{
    /// <summary>Who stopped further from a gate would stand before it instead of going through.</summary>
    public const float GateDistance = 0.5f;

    /// <summary>How near the character comes to what it walks to.</summary>
    private const float KeepDistance = 2;

    /// <summary>The way to a thing ends before it: who stopped further from there, and is small, would not reach it.</summary>
    private const float ThingDistance = 0.7f;

    /// <summary>Of how far people notice somebody.</summary>
    private const float NearEnough = 0.6f;

    private TargetType _targetType;
    private int _targetZoneID = -1;
    private int _targetId = -1;
    private Vector3 _targetPosition;
    private float _distance;
    private bool _isToPerson;

    /// <summary>What the character walks to.</summary>
    public enum TargetType
    {
        None = 0,
        Position = 1,
        Quest = 2,
        Portal = 3,
        Npc = 4,
        Monster = 5,
        Dungeon = 6,
        Mission = 7,
        Contents = 8,
        OtherZonePortal = 9,
    }

    public bool IsAutoMove { get; set; }

    public TargetType AutoMoveTargetType => _targetType;

    /// <summary>The zone of the target, or −1.</summary>
    public int TargetZoneID => _targetZoneID;

    /// <summary>What the target is, by its kind, or −1.</summary>
    public int AutoMoveTargetId => _targetId;

    public Vector3 AutoMoveTargetPosition => _targetPosition;

    /// <summary>Somebody speaks at the end of the way, or a screen opens.</summary>
    public bool IsAwaited => _targetType == TargetType.Contents || _isToPerson;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <summary>The own character's movement, if there is one.</summary>
    private static CharacterMovement? OwnMovement => OwnPlayer.Current?.Movement;

    /// <summary>Walks to a place, across zones when need be, and stops so far from it.</summary>
    public void SetAutoMove(TargetType targetType, int targetZoneID, int targetId, Vector3 targetPosition, float keepDist)
    {
        if (IsOnTheWay(targetType, targetZoneID, targetId, targetPosition) || OwnMovement is not { } movement) return;
        Begin(movement, targetZoneID, targetPosition, keepDist);
        SetTarget(targetType, targetZoneID, targetId, targetPosition);
    }

    /// <summary>Walks to a special node of the paths.</summary>
    public void SetAutoMove(TargetType targetType, int specialNodeID, int targetID)
    {
        if (Global.PathFinder.GetSpecialNodePosition(specialNodeID, out var zoneId, out var position))
            SetAutoMove(targetType, zoneId, targetID, position, KeepDistance);
    }

    /// <summary>Walks to whom or where a quest has its next task.</summary>
    public void SetAutoMoveQuest(int questTaskId)
    {
        if (FindPerson(TBL.Quest.QuestTask.Map_.GetValueOrDefault(questTaskId)) is { } wanted) WalkTo(wanted, questTaskId);
        else if (FindSpecialNodePositionByQuest(questTaskId, out var zoneId, out var position))
            SetAutoMove(TargetType.Quest, zoneId, questTaskId, position, DistanceFor(questTaskId));
    }

    /// <summary>Goes near enough to be noticed, and no nearer.</summary>
    public void WalkTo(NonPlayer person, int questTaskId)
    {
        SetAutoMove(TargetType.Quest, Ingame.IngameID, questTaskId, person.GetPosition(), person.InteractRange * NearEnough);
        _isToPerson = IsAutoMove;
    }

    /// <summary>
    /// Whom a task leads to, if he is in this zone. Some come along with the story, and hear of side quests wherever they are; the story itself is told
    /// in its own places.
    /// </summary>
    public static NonPlayer? FindPerson(TBL.Quest.QuestTask? task) =>
        task is { TargetType: eQuestTargetType.Npc }
        && (task.TargetZoneID == Ingame.IngameID || TBL.Quest.QuestGroup.Map_.GetValueOrDefault(task.QuestGroupID)?.QuestType == eQuestType.Sub)
            ? Global.ObjectManager.FindByNID<NonPlayer>(task.TargetID) : null;

    public bool FindSpecialNodePositionByQuest(int questTaskID, out int destZoneId, out Vector3 destPos)
    {
        (destZoneId, destPos) = (-1, Vector3.Zero);
        return TBL.Quest.QuestTask.Map_.TryGetValue(questTaskID, out var task)
            && Global.PathFinder.GetSpecialNodePosition(task.TargetPos, task.TargetZoneID, out destZoneId, out destPos);
    }

    /// <summary>Walks to a gate of the present zone.</summary>
    /// <param name="targetZoneID">The zone behind it.</param>
    public void SetAutoMoveToPortalPositionInCurrentZone(int targetZoneID, Vector3 targetPosition, float keepDist)
    {
        if (IsOnTheWay(TargetType.Portal, targetZoneID, -1, targetPosition) || OwnMovement is not { } movement) return;
        Begin(movement, Ingame.IngameID, targetPosition, keepDist);
        SetTarget(TargetType.Portal, targetZoneID, -1, targetPosition);
    }

    public void StopAutoMove()
    {
        if (!IsAutoMove) return;
        // Whoever hears that the mode has changed may ask for the end again.
        IsAutoMove = false;
        ClearTargetInfo();
        if (OwnMovement is { } movement)
        {
            movement.isAutoMove = false;
            movement.WarpNode = null;
            movement.UpdateMoveLayer(true);
            movement.StopMoving();
        }
        Ingame.AutoBattleMode = eAutoModeType.None;
    }

    /// <summary>Forgets the target, while the walk goes on.</summary>
    public void ClearTargetInfo() => (_targetType, _targetZoneID, _targetId, _targetPosition, _isToPerson) = (TargetType.None, -1, -1, Vector3.Zero, false);

    /// <summary>
    /// Walks on in a new level. From a battle no way leads there, and its ground is another one; for a thing that was to be gathered nobody comes back.
    /// </summary>
    public void RecoverAutoMoveOnSceneChange()
    {
        if (!IsAutoMove || OwnMovement is not { } movement) return;
        if (!Ingame.World.IsZone || _targetType is TargetType.None or TargetType.Quest && _targetId < 1)
        {
            StopAutoMove();
        }
        else if (_targetType == TargetType.Quest && TBL.Quest.QuestTask.Map_.TryGetValue(_targetId, out var task)
            && task.TargetZoneIDComparison && task.TargetZoneID == Ingame.IngameID)
        {
            StopAutoMove();
            Global.UIManager.OpenMsgPopup(task.TargetZoneIDComparisonPopupID);
        }
        else if (_targetType == TargetType.Portal && _targetZoneID == Ingame.IngameID)
        {
            StopAutoMove();
        }
        else if (_targetType == TargetType.Quest && _targetZoneID == Ingame.IngameID)
        {
            // Whom it came to see may stand elsewhere by now.
            var reached = _targetId;
            ClearTargetInfo();
            SetAutoMoveQuest(reached);
        }
        else
        {
            Begin(movement, _targetZoneID, _targetPosition, _distance);
            Ingame.AutoBattleMode = ModeFor(_targetType);
        }
    }

    /// <summary>Who strikes from afar need not stand among those whom a quest means.</summary>
    private static float DistanceFor(int questTaskId) => TBL.Quest.QuestTask.Map_.GetValueOrDefault(questTaskId) switch
    {
        { ObjectiveType: eQuestObjectiveTargetType.DungeonClear } => GateDistance,
        { ObjectiveType: eQuestObjectiveTargetType.Operate } => ThingDistance,
        { ActionType: eObjectActionType.Clear } => Math.Max(KeepDistance, OwnPlayer.Current?.AiController.Live()?.FirstAttack?.Info._tblAttack?.validMinDistance ?? 0),
        _ => KeepDistance,
    };

    private void Begin(CharacterMovement movement, int zoneId, Vector3 position, float keepDist)
    {
        _distance = keepDist;
        movement.SetStartNodePos(zoneId, position, keepDist);
        movement.UpdateMoveLayer(false);
    }

    /// <summary>Whoever was pushed off again after the last step has to set out anew.</summary>
    private bool IsOnTheWay(TargetType type, int zoneId, int id, Vector3 position) =>
        IsAutoMove && OwnMovement is { isAutoMove: true } && _targetType == type && _targetId == id && _targetZoneID == zoneId && _targetPosition.Near(position);

    private void SetTarget(TargetType type, int zoneId, int id, Vector3 position)
    {
        Global.AutoInteractManager.LeaveFor(type == TargetType.Quest ? id : -1);
        (_targetType, _targetZoneID, _targetId, _targetPosition, _isToPerson) = (type, zoneId, id, position, false);
        IsAutoMove = true;
        Ingame.AutoBattleMode = ModeFor(type);
    }

    private static eAutoModeType ModeFor(TargetType type) => type == TargetType.Quest ? eAutoModeType.AutoQuest : eAutoModeType.AutoMove;
}
