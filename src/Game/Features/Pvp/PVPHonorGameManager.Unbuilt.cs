using MultiGame;

namespace Game;

/// <summary>Runs honor battles.</summary>
public partial class PVPHonorGameManager : BattleGameManager
{
    /// <summary>The next round ends then.</summary>
    public Task BattleStart(DateTime end_Time) => Unbuilt.Answer(Task.CompletedTask);

    public void OnGameResult(PvPHonorGameEnd game_end) => Unbuilt.Tell();

    public void OnPvPHonorCharacterDeath(int target_network_scene_id, int attacker_network_scene_id) => Unbuilt.Tell();

    public void OnPvPHonorCharacterKill(List<PvPHonorBattleScore> scoreList, int attackerNetworkSceneId, eTeamType attackerTeam) => Unbuilt.Tell();

    /// <summary>A player has used a thing that strengthens.</summary>
    public void OnPropAbilityState(NetObject networkObject, int operatorNetworkSceneId, ePropState out_state) => Unbuilt.Tell();
}
