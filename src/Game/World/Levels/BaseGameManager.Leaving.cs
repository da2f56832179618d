using TBL.GuildTable;
using TBL.WorldMap;

namespace Game;

public partial class BaseGameManager
{
    /// <summary>Leaves for a zone.</summary>
    /// <param name="keepAuto">The character walks on by itself there.</param>
    public void OutgameTransition(bool keepAuto, eWorldType worldType, int zoneID)
    {
        if (Zone.Map_.ContainsKey(zoneID)) Join(worldType, zoneID, 0, keepAuto);
    }

    /// <summary>Goes back to where the character was before this world, and remembers the open screens.</summary>
    public void OutgameTransition_RecentPlayZone()
    {
        try
        {
            Ingame.SaveRecentUIData();
            var recent = GameDataTable.recent_play_zone;
            if (recent.zone_type == eWorldType.Guild)
            {
                if (GuildManager.HasGuild() && GuildManager.HasAgit() && !IsInOwnTerritory())
                {
                    Global.AutoMoveManager.StopAutoMove();
                    GuildManager.RequestJoinGuildAgit();
                    return;
                }
                if (Zone.Map_.TryGetValue(recent.world_map_id, out var zone)) (recent.zone_type, recent.zone_id) = (zone.WorldType, zone.ZoneID);
            }
            // Whoever waited in a party's room until the tide came has heard of it from nobody.
            if (Zone.Map_.TryGetValue(recent.zone_id, out var last) && !ZoneScheduler.HasStayedOpen(last, recent.update_date, NetworkDevice.Now))
                OutgameTransition(false, eWorldType.Town, last.ReturnTownID);
            else if (recent.zone_type is eWorldType.Town or eWorldType.HuntingField) Join(recent.zone_type, recent.zone_id, -1, keepAuto: false);
        }
        catch (Exception error)
        {
            Log.Exception(error, this);
        }
    }

    /// <summary>Back from a party's room, for which the character has left its world: also into the guild's hall.</summary>
    public void ReturnFromRoom()
    {
        if (IsInOwnTerritory() && GuildManager.HasGuild()) GuildManager.RequestJoinGuildAgit();
        else OutgameTransition_RecentPlayZone();
    }

    /// <summary>The player is on his way, or it is being asked whether he may go. Who is refused stays, and needs his way out again.</summary>
    internal static bool IsLeaving => Global.IsTransitionScene || Global.UIManager.IsLoadingProgress() || Global.UIManager.IsNetworkCommunicationProgress();

    internal static bool IsInOwnTerritory() =>
        Ingame.WorldType == eWorldType.Guild && GuildZone.Map_.TryGetValue(Ingame.IngameID, out var zone) && zone.ZoneType == eGuildZoneType.Agit;

    /// <summary>Whoever leaves his guild's hall comes into this zone, and need not pay for the way.</summary>
    internal static bool IsBehindTheDoor(int zoneId) =>
        IsInOwnTerritory() && Global.DataManager.GameDataTable.recent_play_zone is var recent && zoneId == (recent.zone_type == eWorldType.Guild ? recent.world_map_id : recent.zone_id);

    private static void Join(eWorldType worldType, int zoneID, int gate, bool keepAuto)
    {
        // A way that fails at once takes the loading screen away again.
        Global.UIManager.OnLoadingProgress(true, worldType);
        Main.Instance.RequestJoinWorld(worldType, zoneID, gate, gate);
        if (!keepAuto) Global.AutoMoveManager.StopAutoMove();
    }
}
