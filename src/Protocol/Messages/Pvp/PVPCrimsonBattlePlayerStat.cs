/*
 * Carries one player's duel result: rank before and after, side, deaths, damage, and kills both in
 * total and split by class.
 */
using Shared;

/// <summary>What a player reached in a duel.</summary>
[Wire(0x936F7B0B)]
public partial class PVPCrimsonBattlePlayerStat
{
    public int old_rank;
    public int new_rank;
    public NetworkSceneId network_scene_id;
    public eTeamType team_type;
    public int DeathCount;
    public int KillPlayerCount;
    public List<PlayerClassKillCount> ClassTypeKillPlayerCount;
    public int TotalReceiveDamage;
    public int TotalAttackDamage;
}
