using DB.game;
using DB.game.guild;
using MultiGame;
using TBL.GuildTable;

namespace Service;

// The way to the grounds of the own guild, and in war to those of another.
internal sealed partial class LobbySession
{
    /// <summary>The mine has two: one comes home, or as a stranger.</summary>
    private const int ByTheBackDoor = 1;

    public override void JoinGuildChannelAsync(int zoneId, int warpGateId, Delegate_JoinGuildChannelAsync__out__ return_action__, Current current__)
    {
        var guild = Service.Guilds.Find(player.Character.Guild.guild_info.guild_uid.Value);
        if (guild == null || !GuildZone.Map_.TryGetValue(zoneId, out var zone) || guild.info.guild_agit_grade == 0)
        {
            Refuse(eSERVER_ERROR.GUILD_AGIT_BUY_FAILURE_1_4);
            return;
        }
        if (zone.ZoneType == eGuildZoneType.Agit)
        {
            Enter(Service.GuildGrounds.Hall(zone, guild), eTeamType.NONE, warpGateId);
            return;
        }
        if (zone.ZoneType != eGuildZoneType.Mine || guild.info.guild_mine_grade == 0)
        {
            Refuse(eSERVER_ERROR.GUILD_MINE_OPEN_FAILURE_1_6);
            return;
        }
        var isAttack = warpGateId == ByTheBackDoor;
        if (!MineMatches.IsOpen(Service.Now) || MineMatches.HasFought(guild, Service.Now))
        {
            GoToMine();
            return;
        }
        player.Do(deed => MineMatches.Draw(deed, guild, isAttack), _ => GoToMine());

        void GoToMine()
        {
            var war = MineMatches.Find(Service, guild);
            // Whoever attacks elsewhere has peace at home.
            if (war is { } fight && fight.Attacker == guild == isAttack) Enter(Service.GuildGrounds.Mine(zone, fight.Defender, fight.Attacker), isAttack ? eTeamType.Red : eTeamType.Blue, warpGateId);
            else if (isAttack) Refuse(eSERVER_ERROR.GUILD_MINE_OPEN_FAILURE_2_3);
            else Enter(Service.GuildGrounds.Mine(zone, guild, null), eTeamType.Blue, warpGateId);
        }

        void Enter(FieldChannel channel, eTeamType side, int gate)
        {
            if (channel.Members.Count >= channel.Stage.MostPlayers)
            {
                Refuse(eSERVER_ERROR.ROOM_IS_FULL);
                return;
            }
            var session = new FieldSession(player, channel, Service.World.Levels.Arrival(channel.Stage, gate));
            session.Hero.Team = side;
            // The way back leads to where the character stood before; only its client knows that it is at its guild's.
            var place = player.Character.Tables.recent_play_zone.Sent();
            (place.zone_type, place.zone_id) = (eWorldType.Guild, zone.ID);
            return_action__(eSERVER_ERROR.SUCCESS, session.Proxy, place);
        }

        void Refuse(eSERVER_ERROR code) => return_action__(code, new ServerPrx(), new t_recent_play_zone());
    }
}
