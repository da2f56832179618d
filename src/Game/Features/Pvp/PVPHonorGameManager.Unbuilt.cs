using MultiGame;
using TBL.PvpHonorBattle;

namespace Game;

/// <summary>Runs honor battles.</summary>
public partial class PVPHonorGameManager : BattleGameManager
{
    public static bool IsHonorBattleTime => Unbuilt.Answer(false);

    /// <summary>Whether the next battle is near; announces it when the time has come.</summary>
    public static bool ShowNextHonorBattleAlarm() => Unbuilt.Answer(false);

    public static BaseValue? GetBaseValue() => Unbuilt.Answer<BaseValue?>(null);

    /// <summary>The next round ends then.</summary>
    public Task BattleStart(DateTime end_Time) => Unbuilt.Answer(Task.CompletedTask);

    public void OnGameResult(PvPHonorGameEnd game_end) => Unbuilt.Tell();

    public void OnPvPHonorCharacterDeath(int target_network_scene_id, int attacker_network_scene_id) => Unbuilt.Tell();

    public void OnPvPHonorCharacterKill(List<PvPHonorBattleScore> scoreList, int attackerNetworkSceneId, eTeamType attackerTeam) => Unbuilt.Tell();

    /// <summary>A player has used a thing that strengthens.</summary>
    public void OnPropAbilityState(NetObject networkObject, int operatorNetworkSceneId, ePropState out_state) => Unbuilt.Tell();
}
