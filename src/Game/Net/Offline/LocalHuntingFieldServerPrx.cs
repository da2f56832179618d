using DB.game;
using DB.game.friend;
using DB.game.guild;
using MultiGame;

namespace Game;

/// <summary>A hunting field of offline play.</summary>
public class LocalHuntingFieldServerPrx(ClientCallbackDisp_? clientCallback, int zoneId, PCTables localPCTables, Friends localFriendTables, GuildTables localGuildTables)
    : LocalZoneServerPrx(clientCallback, zoneId, localPCTables, localFriendTables, localGuildTables);
