using System.Numerics;
using DB;
using TBL.WorldMap;
using UIExtension;

namespace Game;

/// <summary>What all screens have in common that send the player to another place.</summary>
internal static class ZoneTravel
{
    /// <summary>How near the character comes to what was chosen on a map.</summary>
    public const float KeepDistance = 2;

    private const int NoMapPopup = 2500030, ClosedZonePopup = 101001, InPassing = 4400100;

    /// <summary>The present zone, if coming back to it takes a ticket.</summary>
    public static Zone? TicketZone =>
        Ingame.World.IsZone && Zone.Map_.GetValueOrDefault(Ingame.IngameID) is { NeedTicket: true } zone
            ? zone
            : null;

    /// <summary>No way leads on foot from a guild's grounds to a zone.</summary>
    public static bool HasWays => Ingame.WorldType != eWorldType.Guild;

    /// <summary>
    /// Nothing leads out of one but its own exit: no zone lies on its ground, and a portal would end the battle, and with it the entry that was spent
    /// on it. A guild's mine is one, its hall is not.
    /// </summary>
    public static bool IsInBattle => !Ingame.World.IsZone && !BaseGameManager.IsInOwnTerritory();

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    /// <summary>Lets the player set out for a zone: on foot, or after the offer of a portal. Tells him when he cannot.</summary>
    /// <param name="walk">Begins the walk when no portal is offered.</param>
    /// <param name="chosen">Hears whether he took the portal that was offered.</param>
    public static void SetOut(int zoneId, Action walk, Action<bool> chosen)
    {
        if (!Zone.Map_.TryGetValue(zoneId, out var zone) || !CheckStanding()) return;
        if (!SharedProcess.IsOpenZone(RecordHost.Player, zoneId))
        {
            TellHowToOpen(zone);
        }
        else if (IsInBattle)
        {
            TellOfNoMap();
        }
        else if (zoneId == Ingame.IngameID || !Global.AutoMoveManager.IsZoneMoveUse(zone.WorldType, zoneId))
        {
            if (!CheckWalk()) return;
            UIUsePortalMsgPopup.EndLesson();
            walk();
        }
        else if (UIUsePortalMsgPopup.CheckEntranceTicket(zoneId))
        {
            UIUsePortalMsgPopup.Offer(zoneId, chosen);
        }
    }

    /// <summary>Whether the player may be led on foot now; tells him when not.</summary>
    public static bool CheckWalk()
    {
        if (!CheckStanding()) return false;
        if (HasWays && Global.AutoMoveManager.IsMinimapFunctionEnable(Ingame.WorldType, Ingame.IngameID)) return true;
        TellOfNoMap();
        return false;
    }

    public static void TellOfNoMap() => Global.UIManager.OpenMsgPopup(NoMapPopup);

    /// <summary>Whether the character may leave its zone now; tells the player when not.</summary>
    public static bool CheckLeaving() => OwnPlayer.Current is not { Battle.IsChangeZoneEnable: false } player || Refuse(player, CharacterBattle.WasHit);

    /// <summary>The same before a portal is paid for, and before a change of the channel. Both would leave the fallen where they lie.</summary>
    public static bool CheckPortal() => CheckLeaving() && CheckStanding();

    /// <summary>Whoever has fallen travels nowhere, and no question may cover how he gets up again.</summary>
    public static bool CheckStanding() => OwnPlayer.Current is not { Battle.IsDeathState: true } player || Refuse(player, player.Battle.WhyNotMove());

    /// <summary>Where the player comes into a zone. Zones stand in the order in which one comes through them.</summary>
    public static Vector3 ArrivalIn(eWorldType worldType, int zoneId)
    {
        Global.DataManager.LevelDesignData.GetSpawnPostion(worldType, zoneId, zoneId < Ingame.IngameID ? 1 : 0, out var arrival);
        return arrival;
    }

    /// <summary>
    /// The open town with the shortest way from here; without one that to which this zone sends back. From a dungeon, whose ground lies nowhere between
    /// them, that of the zone before it. None in a world without towns.
    /// </summary>
    public static int? FindNearestTown()
    {
        if (OwnPlayer.Current is not { } player) return null;
        if (!Ingame.World.IsZone) return Zone.Map_.GetValueOrDefault(RecordHost.Player.recent_play_zone.world_map_id)?.ReturnTownID;
        int? nearest = null;
        var shortest = float.MaxValue;
        foreach (var zone in Zone.Array_)
        {
            if (zone.WorldType != eWorldType.Town || !SharedProcess.IsOpenZone(RecordHost.Player, zone.ZoneID)
                || !Global.PathFinder.CalculatePathLength(player.GetPosition(), ArrivalIn(eWorldType.Town, zone.ZoneID), zone.ZoneID, out var length)
                || length >= shortest) continue;
            (nearest, shortest) = (zone.ZoneID, length);
        }
        return nearest ?? Zone.Map_.GetValueOrDefault(Ingame.IngameID)?.ReturnTownID;
    }

    /// <summary>Whether a portal leads to no zone of its own, so that its place says all of the way.</summary>
    public static bool IsPlainPlace(int targetZoneId, eWorldType targetWorld) => targetZoneId == PlaceNames.AnyZone || targetWorld == eWorldType.Dungeon;

    public static void WalkTo(int zoneId, Vector3 place) =>
        Global.AutoMoveManager.SetAutoMove(AutoMoveManager.TargetType.Position, zoneId, -1, place, KeepDistance);

    /// <summary>Walks to a portal of the zone that a map shows.</summary>
    public static void WalkToPortal(int zoneId, Vector3 place, int targetZoneId, eWorldType targetWorld)
    {
        var manager = Global.AutoMoveManager;
        if (IsPlainPlace(targetZoneId, targetWorld)) manager.SetAutoMove(AutoMoveManager.TargetType.Position, zoneId, -1, place, AutoMoveManager.GateDistance);
        else if (zoneId == Ingame.IngameID) manager.SetAutoMoveToPortalPositionInCurrentZone(targetZoneId, place, AutoMoveManager.GateDistance);
        else manager.SetAutoMove(AutoMoveManager.TargetType.OtherZonePortal, zoneId, targetZoneId, place, KeepDistance);
    }

    /// <summary>Maps and other screens hide the page on which the character's own answers stand.</summary>
    private static bool Refuse(Player player, int reason)
    {
        if (Global.UIManager.hud is { IsSeen: false }) Global.UIManager.OpenMsgPopup(InPassing, null, null, TextExtension.GetMessageText(reason));
        else player.TellWhyNot(reason);
        return false;
    }

    private static void TellHowToOpen(Zone zone)
    {
        if (TBL.Quest.QuestGroup.Map_.TryGetValue(zone.ClearQuestID, out var quest))
            Global.UIManager.OpenMsgPopup(ClosedZonePopup, null, null, TextExtension.GetMessageText(quest.Title));
    }
}
