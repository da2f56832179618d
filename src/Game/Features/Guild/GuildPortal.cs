/*
 * Brings the player into a guild zone. RequestJoinGuild checks the guild, a mine war and the
 * mine's hours, and may show a popup instead; GotoGuildZone skips these checks and starts Enter,
 * which asks for a match and then changes the scene.
 */
using TBL.GuildTable;

namespace Game;

/// <summary>Leads into the guild territory.</summary>
internal static class GuildPortal
{
    private const int MineClosed = 5000490;
    private const int WarGoesOn = 5000540;

    public static void RequestJoinGuild(int zone_id, int warpGateID)
    {
        // Without a guild nothing happens, not even a message. A zone that the table doesn't know
        // skips the checks below and is still asked for.
        if (!GuildManager.HasGuild()) return;
        if (GuildZone.Map_.TryGetValue(zone_id, out var zone))
        {
            if (zone.ZoneType == eGuildZoneType.Agit && GuildManager.MineWarInfo.IsGoingOn)
            {
                PortalTarget.StopPlayerMoving();
                // The player is only warned: the popup's callback enters after all.
                Global.UIManager.OpenMsgPopup(WarGoesOn, null, () => GotoGuildZone(zone_id, warpGateID));
                return;
            }
            if (zone.ZoneType == eGuildZoneType.Mine && warpGateID == 1 && MineWarInfo.Array_ is [var hours, ..])
            {
                var opening = NetworkDevice.Now.Date + hours.OpenTime;
                var closing = opening.AddSeconds(hours.PlayTime);
                // The opening counts as open, the closing no longer. With an OpenTime of 20:00 and
                // a PlayTime of 3600, the gate works from 20:00:00 to 20:59:59.
                if (NetworkDevice.Now < opening || NetworkDevice.Now >= closing)
                {
                    PortalTarget.StopPlayerMoving();
                    Global.UIManager.OpenMsgPopup(MineClosed, null, null, opening.ToString("HH\\:mm"), closing.ToString("HH\\:mm"));
                    return;
                }
            }
        }
        GotoGuildZone(zone_id, warpGateID);
    }

    public static void GotoGuildZone(int zone_id, int warpGateID) => Enter(zone_id, warpGateID).LeaveRunning();

    private static async Task Enter(int zone_id, int warpGateID)
    {
        if (!await Main.WaitUntilFree()) return;
        using var indicator = new NetworkCommunicationWidgetHelper(true, null);
        try
        {
            // Null means that no match was given, and the player stays where he is.
            if (await Main.Instance.RequestMatchAsync(eWorldType.Guild, true, zone_id, 0, false, warpGateID) is not null)
                Main.Instance.OnTransitionIngameBattleScene(eWorldType.Guild, zone_id, 0, 0);
        }
        catch (Exception error)
        {
            Log.Exception(error, $"Entering the guild zone {zone_id}");
        }
    }
}
