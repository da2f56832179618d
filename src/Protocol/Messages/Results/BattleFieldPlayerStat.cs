/*
 * Carries one player's battlefield totals; teamType names the side, as it does in
 * BattleFieldTeamStat, and DestroyCristal is a flag, not a count.
 */
using Shared;

namespace MultiGame;

/// <summary>The score of a player on a battlefield.</summary>
[Wire(0x5B0ABEAA)]
public partial class BattleFieldPlayerStat
{
    public NetworkSceneId network_scene_id;
    public eTeamType teamType;
    public int Point;
    public int DeathCount;
    public int KillPlayerCount;
    public int KillGuadianCount;
    public int DestroyTowerCount;
    public int TotalAttackDamage;
    public bool DestroyCristal;
}
