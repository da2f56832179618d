using System.Numerics;
using DB;
using MultiGame;
using TBL.DungeonTable;
using TBL.PropTable;
using TBL.Quest;

namespace Game;

/// <summary>The entrance of a dungeon.</summary>
public partial class QXOpenUIProp : QXProp, IInteract, ITriggerListener
{
    private static readonly QXEventTriggerType[] s_changes =
    [
        QXEventTriggerType.PlayerLevelup, QXEventTriggerType.ChangeEquipItemAvgLevel, QXEventTriggerType.QuestClear, QXEventTriggerType.QuestInfoChange,
    ];

    /// <summary>Who is led this near is led here.</summary>
    private const float AtEntrance = 2.5f;
    private const double SecondsBetweenWords = 3;

    private readonly QXEventTrigger _listener;
    private int _zoneID;
    private LockedModel? _lockedModel;
    private bool _isLocked;

    /// <summary>He has just come out, or was brought here: he has no wish to go in.</summary>
    private bool _isOnlyThere;
    private double _nextWord;

    public QXOpenUIProp() => _listener = _ => UpdatePortalLocked();

    public override bool OnCreate(IObjectInfo info)
    {
        if (!UIPopupProp.Map_.TryGetValue(info.GetTblID(), out var row) || !base.OnCreate(info)) return false;
        if (PortalTarget.Find(NetworkSceneId)?._operateLoadScene is { } way) _zoneID = way._zoneID;
        _lockedModel = new LockedModel(this, row.LockPath);
        UpdatePortalLocked();
        return true;
    }

    public int GetNetworkSceneID() => 0;

    public void OnInteract(int ID) { }

    /// <summary>The level, the equipment and quests open the dungeon.</summary>
    public void UpdatePortalLocked()
    {
        if (_lockedModel is null || !DungeonInfo.Map_.TryGetValue(_zoneID, out var dungeon)) return;
        _isLocked = !IsOpen(dungeon);
        _lockedModel.Show(_avObject, _isLocked);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (!OwnPlayer.Is(other)) return;
        _isOnlyThere = !Global.AutoMoveManager.IsAutoMove && !IsPressing && OwnPlayer.Current is { IsPeaceful: true };
        LetIn(IsPressing);
    }

    /// <summary>Whoever was pushed here may well want in now. That the entrance is closed he was told at its border.</summary>
    public void OnTriggerStay(Collider other)
    {
        if (!_isLocked && OwnPlayer.Is(other)) LetIn(IsPressing && OwnPlayer.Current is { } player && Vector3.Dot(player.TF.Forward, Transform.Position - player.GetPosition()) > 0);
    }

    /// <param name="walksIn">By hand, and on the way to its middle.</param>
    private void LetIn(bool walksIn)
    {
        // Who has come out is led in again, without a step; who is on his way elsewhere is not.
        if (BaseGameManager.IsLeaving || Clock.GameTime < _nextWord || !(Global.AutoMoveManager.IsAutoMove ? IsLedHere : walksIn && !_isOnlyThere)) return;
        _nextWord = Clock.GameTime + SecondsBetweenWords;
        if (Global.AutoMoveManager.IsAutoMove) Global.AutoMoveManager.StopAutoMove();
        if (!DungeonInfo.Map_.TryGetValue(_zoneID, out var dungeon) || dungeon.RequireLevel.Length == 0) return;
        if (_isLocked) ContentsOpenManager.ShowDungeonNotOpenPopup(_zoneID);
        else if (dungeon.IsStoryMode) NetRequestCreateRoom(_zoneID).LeaveRunning();
        else CreateSingleDungeonChannel(_zoneID).LeaveRunning();
    }

    /// <summary>Makes a party room for the dungeon and starts at once.</summary>
    public async Task NetRequestCreateRoom(int dungeonID)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        try
        {
            var party = Global.PartyManager;
            if (!await party.RequestCreatePartyAsync(eWorldType.Dungeon, Channel.eWaitingRoomMode.Invite, dungeonID, 0)) return;
            DungeonGameManager.SetAutoRepeatOn(false, false);
            await party.RequestWaitingRoomPlayers();
            Global.NetworkDevice.GetPartyPrx().Value?.RequestReadyAsync();
            // For the room he has left the world: whoever is refused would stand in an empty one.
            if (!await party.RequestWaitingRoomGameStartAsync()) Level.Instance.Live()?.GetGameMgr<BaseGameManager>()?.ReturnFromRoom();
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }

    /// <summary>Enters the dungeon alone.</summary>
    public async Task CreateSingleDungeonChannel(int dungeonId)
    {
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        try
        {
            if (await Main.Instance.RequestMatchAsync(eWorldType.Dungeon, true, dungeonId, 0, false, 0) is null) return;
            DungeonGameManager.SetAutoRepeatOn(false, false);
            Main.Instance.OnTransitionIngameBattleScene(eWorldType.Dungeon, dungeonId, 0, 0);
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        foreach (var change in s_changes) Global.EventTriggerManager.AddListener(_listener, change);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        foreach (var change in s_changes) Global.EventTriggerManager?.DetachListener(_listener, change);
    }

    private static bool IsPressing => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.PlayerController.Live() is { IsPressingMovingButtons: true };

    /// <summary>And not to somebody on the other side, or who has sat down before it.</summary>
    private bool IsLedHere => !IsLedToSomebody && Vector3.Distance(Global.AutoMoveManager.AutoMoveTargetPosition, Transform.Position) <= AtEntrance;

    /// <summary>Whom a quest leads to, or who offers one.</summary>
    internal static bool IsLedToSomebody => Global.AutoMoveManager is { AutoMoveTargetType: AutoMoveManager.TargetType.Quest, AutoMoveTargetId: var task }
        && (!RecordHost.Player.quest.Exists(quest => quest.tbl_questTask?.TaskID == task) || QuestTask.Map_.GetValueOrDefault(task) is { ActionType: eObjectActionType.NPC_Conversation });

    /// <summary>Asks for the easiest difficulty. Quests have ids from 1 on; anything below asks for none.</summary>
    internal static bool IsOpen(DungeonInfo dungeon)
    {
        var player = RecordHost.Player;
        return (dungeon.RequireLevel is not [var level, ..] || player.character.level >= level)
            && (dungeon.RequireItemLevel is not [var itemLevel, ..] || player.equipItemAvgLevel >= itemLevel)
            && (dungeon.ClearQuestID is not [> 0 and var quest, ..] || player.ClearQuest(quest));
    }
}
