/*
 * Brings the NPCs in a guild's hall into line with the guild's list of elite positions. Each step
 * compares the listed slots with who stands there and touches only those that differ, so a new
 * placement shows at the next step.
 */
using System.Numerics;
using DB;
using DB.game.guild;
using MultiGame;
using TBL.GuildTable;

namespace Service;

/// <summary>The hall of a guild. Its elites stand where the guild has placed them.</summary>
internal sealed class Guildhall(FieldChannel channel, GameService service, GuildTables guild) : Ground(channel, service)
{
    /// <summary>
    /// Keyed by the index in the position list, which also picks the spawn point. Step compares
    /// against it, so it must change together with Channel.Things.
    /// </summary>
    private readonly Dictionary<int, NetNPC> _elites = [];

    protected override bool IsAtHome(FieldSession member, GuildUid uid) => uid == guild.info.guild_uid;

    /// <summary>Lets them come and go as the guild decides.</summary>
    public override void Step(DateTime now)
    {
        base.Step(now);
        var places = guild.guild_agit_elite_position_info?.elite_position_list ?? [];
        for (var i = 0; i < places.Length; i++)
        {
            // An empty slot and an elite without a level both give 0, the same as nobody standing
            // there.
            var row = places[i] > 0 ? GuildElites.LevelOf(guild, places[i])?.NPCID ?? 0 : 0;
            var standing = _elites.GetValueOrDefault(i);
            // From 5 to 7 the old NPC goes and a new one comes; from 5 to 0 it only goes.
            if ((standing?.tblID ?? 0) == row) continue;
            if (standing is not null)
            {
                _elites.Remove(i);
                Channel.Things.Remove(standing);
            }
            // Without a spawn point nothing is stored, so the next step tries again.
            if (row > 0 && PlaceOf(i) is { } place) Channel.Things.Add(_elites[i] = Describe(row, place));
        }
    }

    /// <summary>The places are written into the level, one gate after the other.</summary>
    private Position? PlaceOf(int index) => Channel.Level?._summonSpawnPoints is { } places && index < places.Length ? new Position(places[index].Position, places[index].radY) : null;

    private NetNPC Describe(int row, Position place) => new()
    {
        networkSceneID = Channel.NewSceneId(),
        tblID = row,
        type = eObjectType.NPC,
        position = place.position,
        radY = place.radY,
        localScale = Vector3.One,
        state = CharacterState.Idle,
        HealthPoint = 1,
        MaxHealthPoint = 1,
        authority_network_scene_id = -1,
    };
}
