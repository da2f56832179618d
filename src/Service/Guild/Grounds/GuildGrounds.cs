using DB.game.guild;
using TBL.GuildTable;

namespace Service;

/// <summary>The halls and mines of guilds that somebody is in. Each has one channel, so that all members meet.</summary>
internal sealed class GuildGrounds(GameService service)
{
    private readonly Dictionary<(GuildZone Zone, GuildTables Owner, GuildTables? Attacker), FieldChannel> _open = [];

    public FieldChannel Hall(GuildZone zone, GuildTables guild) => Find((zone, guild, null), channel => new Guildhall(channel, service, guild));

    /// <param name="attacker">Null in peace.</param>
    public FieldChannel Mine(GuildZone zone, GuildTables guild, GuildTables? attacker) =>
        Find((zone, guild, attacker), channel => attacker == null ? new Mine(channel, service, guild) : new MineWar(channel, service, zone, guild, attacker));

    /// <summary>Opens the mines again in which the service stopped in the middle of a fight. Those whose time has passed end at once.</summary>
    public void GoOn()
    {
        foreach (var war in service.MineWars.All.ToArray())
        {
            if (service.Guilds.Find(war.defender_uid.Value) is { } defender && service.Guilds.Find(war.attacker_uid.Value) is { } attacker && MineMatches.Rules != null
                && Array.Find(GuildZone.Array_, static zone => zone.ZoneType == eGuildZoneType.Mine) is { } zone)
                Find((zone, defender, attacker), channel => new MineWar(channel, service, zone, defender, attacker, war));
            else service.Do(deed => deed.Remove(service.MineWars, war.guild_uid.Value));
        }
    }

    private FieldChannel Find((GuildZone Zone, GuildTables Owner, GuildTables? Attacker) key, Func<FieldChannel, Ground> ground)
    {
        foreach (var (over, _) in _open.Where(entry => entry.Value.IsOver(service.Now)).ToArray()) _open.Remove(over);
        return _open.TryGetValue(key, out var known) ? known : _open[key] = service.World.Open(Stage.Of(key.Zone), ground: ground);
    }
}
