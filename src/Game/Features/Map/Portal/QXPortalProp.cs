/*
 * Sends the player's character elsewhere when it enters the portal's trigger. OnCreate takes the
 * target from the level design, and OnFrame keeps the lock up to date. A portal with a fixed
 * target acts on entry: it asks to join the guild territory, teleports within the present zone or
 * joins another zone. A warp portal shows a button instead, or takes the zone from the path of an
 * auto-moving character. The target fields are shared by these ways, and auto-move may fill in the
 * zone later.
 */
using LevelDesign;
using MultiGame;
using TBL.PropTable;
using TBL.Reaction;
using TBL.WorldMap;

namespace Game;

/// <summary>A gate to another zone, to the guild territory or to another place of its zone.</summary>
public partial class QXPortalProp : QXProp, IInteract, ITriggerListener
{
    /// <summary>
    /// Means that no zone is fixed yet, as PlaceNames.AnyZone does. CheckWarpMove and GoToZone may
    /// replace it with a zone from the auto-move path.
    /// </summary>
    private const int AnyZone = -1;

    /// <summary>
    /// The id of the trigger, which GoToZone sends along; CheckWarpMove and Warp send the portal's
    /// own scene id.
    /// </summary>
    private int _triggerBoxID;
    private eWorldType _worldType = eWorldType.NONE;
    private int _zoneID = AnyZone;
    private int _warpGateID;
    private PortalProp? _tblProp;
    private LockedModel? _lockedModel;
    private bool _isLocked;

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private static UIActionControlWidget? Actions => Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl);

    /// <summary>The player chooses where to go, or auto-move does.</summary>
    public bool IsWarpPortal => _tblProp is { IsWarpPortal: true };

    /// <summary>The map leads to the portal itself, which nobody reaches where it is a boat on the water.</summary>
    private bool IsLedHere =>
        Global.AutoMoveManager is { AutoMoveTargetType: AutoMoveManager.TargetType.Position, AutoMoveTargetPosition: var goal } && goal.Near(Transform.Position);

    public override bool OnCreate(IObjectInfo info)
    {
        if (!base.OnCreate(info)) return false;
        // The order counts: Lead sets the table row from which the lock path is read, and
        // UpdatePortalLocked needs both the target and the locked model. A portal that the design
        // does not know keeps NONE and AnyZone.
        if (PortalTarget.Find(NetworkSceneId) is { } portal) Lead(portal);
        _lockedModel = new LockedModel(this, _tblProp?.LockPath ?? "");
        UpdatePortalLocked();
        return true;
    }

    public int GetNetworkSceneID() => 0;

    /// <summary>Opens the list of destinations.</summary>
    public void OnInteract(int ID)
    {
        if (ReactionGroup.Map_.TryGetValue(ID, out var reaction)) Main.Instance.OpenContentsAction(reaction.ContentsID);
    }

    /// <summary>Quests open the way to a zone.</summary>
    public void UpdatePortalLocked()
    {
        // Only towns and hunting fields whose zone names a quest, with an id of 1 or more, can
        // change the lock. Others leave _isLocked as it is.
        if (_worldType is not (eWorldType.Town or eWorldType.HuntingField) || !Zone.Map_.TryGetValue(_zoneID, out var zone) || zone.ClearQuestID < 1) return;
        var isLocked = !DB.RecordHost.Player.ClearQuest(zone.ClearQuestID);
        // This runs on each frame, so the model is touched only when the state flips. As the state
        // starts as false, a portal that is open from the beginning never calls Show.
        if (isLocked == _isLocked) return;
        _isLocked = isLocked;
        _lockedModel!.Show(_avObject, isLocked);
    }

    public void OnTriggerEnter(Collider other)
    {
        // A path that ends 8 away from the portal only passes it and is ignored; one that ends 3
        // away is meant for it.
        if (!OwnPlayer.Is(other) || PortalTarget.IsPassed(Transform.Position)) return;
        if (IsWarpPortal)
        {
            // Stopping comes first, because Offer shows no button while auto-move runs.
            if (IsLedHere) PortalTarget.StopPlayerMoving();
            Offer();
            return;
        }
        PortalTarget.EndWalk();
        // Guild is tested first, so a portal to a guild zone goes through the guild request even
        // when that zone is the present one.
        if (_worldType == eWorldType.Guild)
        {
            GuildPortal.RequestJoinGuild(_zoneID, _warpGateID);
        }
        else if (_worldType == Ingame.WorldType && _zoneID == Ingame.IngameID)
        {
            RequestTeleportWarp();
        }
        else
        {
            GoToZone();
        }
    }

    public void OnTriggerStay(Collider other)
    {
        if (!IsWarpPortal || !OwnPlayer.Is(other)) return;
        // Repeated during the stay, so that auto-move which starts, or gets its node, only inside
        // the trigger is still served.
        CheckWarpMove(OwnPlayer.Current!);
        // Whoever has strolled past has taken the button along.
        if (Actions is { IsShow: false }) Offer();
    }

    public void OnTriggerExit(Collider other)
    {
        if (IsWarpPortal && OwnPlayer.IsBody(other)) Actions?.Hide();
    }

    /// <summary>Leads an auto-moving player on along the path; false when nobody moves by itself.</summary>
    public bool CheckWarpMove(Commander player)
    {
        if (!Global.AutoMoveManager.IsAutoMove) return false;
        // The zone was found by an earlier call, or is fixed. Returning here keeps further stays
        // from sending the join request again.
        if (_zoneID != AnyZone) return true;
        if (player.Movement.WarpNode.Live() is not { } node) return false;
        _zoneID = node.zoneID;
        if (Zone.Map_.TryGetValue(_zoneID, out var zone)) Main.Instance.RequestJoinWorld(zone.WorldType, _zoneID, _warpGateID, NetworkSceneId);
        // True says that auto-move has its zone; a zone missing from the table gives true as well,
        // without a request.
        return true;
    }

    protected override void OnFrame() => UpdatePortalLocked();

    private void Offer()
    {
        // The callers have passed IsWarpPortal, which is true only with a table row, so _tblProp
        // is not null here.
        if (!Global.AutoMoveManager.IsAutoMove && _zoneID == AnyZone) Actions?.ShowInteract(this, _tblProp!.ReactionID);
    }

    private void Lead(LevelDesignDataManager.LDPortalInfo portal)
    {
        _triggerBoxID = portal._trigger._networkSceneID;
        // Without a way in the design the target is the present world and zone, with gate 0, which
        // outside guild worlds ends in a teleport on entry.
        if (portal._operateLoadScene is { } way) (_worldType, _zoneID, _warpGateID) = (way._worldType, way._zoneID, way._targetWarpGateID);
        else (_worldType, _zoneID) = (Ingame.WorldType, Ingame.IngameID);
        PortalProp.Map_.TryGetValue(portal._spawner._tblID, out _tblProp);
    }

    private void GoToZone()
    {
        if (_zoneID == AnyZone && Global.AutoMoveManager.IsAutoMove && OwnPlayer.Current?.Movement.WarpNode.Live() is { } node) _zoneID = node.connectionZoneID;
        // The table is asked before the lock, since a zone outside it has no world type with which
        // to join.
        if (!Zone.Map_.TryGetValue(_zoneID, out var zone))
        {
            Log.Error($"The portal {NetworkSceneId} leads nowhere.");
            PortalTarget.StopPlayerMoving();
            Global.UIManager.OpenMsgPopup(PortalTarget.NoWay);
        }
        else if (_isLocked)
        {
            PortalTarget.StopPlayerMoving();
            ContentsOpenManager.ShowZoneNotOpenPopup(_zoneID);
        }
        else
        {
            Main.Instance.RequestJoinWorld(zone.WorldType, _zoneID, _warpGateID, _triggerBoxID);
        }
    }

    /// <summary>The channel moves the character and tells where it is then.</summary>
    private void RequestTeleportWarp() => Warp().LeaveRunning();

    private async Task Warp()
    {
        // Without a character or a channel the warp ends silently.
        if (OwnPlayer.Current is not { } player || Global.NetworkDevice.GetMultiGameServerPrx().Value is not { } channel) return;
        try
        {
            await channel.TeleportWarp(player.Transform.Position, NetworkSceneId);
        }
        catch (Exception error)
        {
            // No caller awaits this task, so a failed call has to be reported here.
            Log.Exception(error, this);
        }
    }
}
