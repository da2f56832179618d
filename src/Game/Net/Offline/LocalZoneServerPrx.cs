/*
 * Finds the zone and its scene once, during construction, for the request handlers of the base
 * class to use.
 */
using DB.game;
using DB.game.friend;
using DB.game.guild;
using MultiGame;
using TBL.WorldMap;

namespace Game;

/// <summary>A zone of offline play, with the characters that its level design places.</summary>
public abstract class LocalZoneServerPrx : LocalMultiGameServerPrx
{
    protected LocalZoneServerPrx(ClientCallbackDisp_? clientCallback, int zoneId, PCTables localPCTables, Friends localFriendTables, GuildTables localGuildTables)
        : base(clientCallback, localPCTables, localFriendTables, localGuildTables)
    {
        Zone = Array.Find(Zone.Array_, zone => zone.ZoneID == zoneId);
        // An unknown zone leaves LDScene null, and LoadingCompletedAsync then reports no NPCs.
        if (Zone != null) LDScene = Global.DataManager.LevelDesignData.GetLDScene(Zone.ScenePathID);
    }

    protected Zone? Zone { get; }
}
