using DB.game;
using DB.game.friend;
using DB.game.guild;
using MultiGame;

namespace Game;

/// <summary>The town of offline play.</summary>
public class LocalTownServerPrx(ClientCallbackDisp_? clientCallback, int zoneId, PCTables localPCTables, Friends localFriendTables, GuildTables localGuildTables)
    : LocalZoneServerPrx(clientCallback, zoneId, localPCTables, localFriendTables, localGuildTables);
