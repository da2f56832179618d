using System.Numerics;

namespace Game;

public partial class CharacterMovement
{
    private const int NoWayMessage = 2500000;

    /// <summary>A node is taken at the latest when it is this near, even where its next one is not in sight yet.</summary>
    private const float AtNode = 0.3f;

    private readonly List<Vector3> _wayLeft = [];
    private readonly StepAside _aside = new();
    private List<Vector3> _autoMovePositionList = [];
    private bool _isAutoMoveToOtherZone;
    private float _autoMoveDistance = 2;

    /// <summary>The character walks along a way that was worked out for it.</summary>
    public bool isAutoMove;

    /// <summary>The gate to which the way leads.</summary>
    public dijkstras.Node? WarpNode { get; set; }

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <summary>Walks to a place, or to the gate that leads to its zone, and stops so far from it.</summary>
    public void SetStartNodePos(int targetZoneID, Vector3 destPos, float keepDist)
    {
        isAutoMove = true;
        _isAutoMoveToOtherZone = Ingame.World.IsZone && targetZoneID != Ingame.IngameID;
        _autoMoveDistance = keepDist;
        _autoMovePositionList = Global.PathFinder.CalculatePath(_owner!.GetPosition(), destPos, targetZoneID);
        _aside.Reset();
        // Who is being taken away looks for his way anew where he arrives.
        if (_autoMovePositionList.Count == 0 && !_owner.IsOnState(QXComponent.ReturnTowntState)) Global.UIManager.OpenMsgPopup(NoWayMessage);
    }

    /// <summary>Where the character stands and what is left of its way; empty when it walks none. Holds until the next call.</summary>
    public IReadOnlyList<Vector3> GetAutoMoveNodePositions(bool inCurrentScene)
    {
        _wayLeft.Clear();
        if (!isAutoMove || _owner == null) return _wayLeft;
        _wayLeft.Add(_owner.GetPosition());
        _wayLeft.AddRange(_autoMovePositionList);
        return _wayLeft;
    }

    private void UpdateAutoMove()
    {
        if (!isAutoMove || !MayAutoMove()) return;
        if ((Global.UIManager.IsAsking || Global.UIManager.IsPlayerAddressed) && _owner!.IsMyPlayerCommander())
        {
            Move(Vector3.Zero);
            return;
        }
        AimAtPortalOfThisZone();
        if (_autoMovePositionList.Count == 0)
        {
            CancelAutoMove();
            return;
        }

        var way = _autoMovePositionList[0] - _owner!.GetPosition();
        // Whoever writes finishes his line first: it would close, and his next letters turn the pages of what he is told.
        if (Input.Writing && Global.AutoMoveManager.IsAwaited && _autoMovePositionList.Count == 1 && IsAtNode(way.Length()))
        {
            Move(Vector3.Zero);
            return;
        }
        Move(way.LengthSquared() > 0.01f && Battle?.IsActionEnableState() == true ? _aside.Lead(way, Clock.Delta) : Vector3.Zero);
        var endsHere = _aside.IsInVain && _autoMovePositionList.Count == 1;
        if (!endsHere && !IsAtNode(way.Length())) return;
        // The gate itself takes over from here.
        if (_isAutoMoveToOtherZone && _autoMovePositionList.Count == 1) return;
        _autoMovePositionList.RemoveAt(0);
        _aside.Reset();
        if (_autoMovePositionList.Count == 0 || Battle?.IsDeathState == true) Arrive();
    }

    /// <summary>Who is on the way to another world goes on there.</summary>
    private bool MayAutoMove() =>
        _owner && _owner.IsActiveSceneObject() && Global.IsInGame && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress() && Stat?.HasAuthority == true
        && !_owner.IsOnState(QXComponent.ReturnTowntState);

    /// <summary>A walk that somebody else began is not the manager's to cancel.</summary>
    private void CancelAutoMove()
    {
        Global.AutoMoveManager.StopAutoMove();
        if (!isAutoMove) return;
        isAutoMove = false;
        StopMoving();
    }

    /// <summary>Whoever wanted to a gate of another zone and is there now goes on to the gate.</summary>
    private static void AimAtPortalOfThisZone()
    {
        var manager = Global.AutoMoveManager;
        if (Ingame.AutoBattleMode != eAutoModeType.AutoMove || manager.AutoMoveTargetType != AutoMoveManager.TargetType.OtherZonePortal
            || manager.TargetZoneID != Ingame.IngameID) return;
        manager.SetAutoMoveToPortalPositionInCurrentZone(manager.AutoMoveTargetId, manager.AutoMoveTargetPosition, AutoMoveManager.GateDistance);
    }

    /// <summary>Corners may be cut only where nothing stands in them.</summary>
    private bool IsAtNode(float distance) =>
        distance < _autoMoveDistance
        && (distance < AtNode || _autoMovePositionList.Count == 1 || QXPathFinder.IsEnableMoveDirect(_owner!.GetPosition(), _autoMovePositionList[1]));

    private void Arrive()
    {
        isAutoMove = false;
        var manager = Global.AutoMoveManager;
        switch (Ingame.AutoBattleMode)
        {
            case eAutoModeType.AutoMove:
                if (manager.AutoMoveTargetType == AutoMoveManager.TargetType.Contents && !Global.UIManager.IsNetworkCommunicationProgress())
                    Main.Instance.OpenContentsAction(manager.AutoMoveTargetId);
                manager.StopAutoMove();
                break;
            case eAutoModeType.AutoQuest:
                if (Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick) is { } tracker) tracker.SetQuestAction();
                else if (Global.AutoInteractManager.IsAutoCollect) Global.AutoInteractManager.InteractCollect();
                else manager.StopAutoMove();
                break;
        }
    }
}
