namespace Game;

/// <summary>A line of the score board.</summary>
public sealed class UIPVPHonorResultData
{
    public string playerName = "";
    public int network_scene_id;
    public eTeamType team_type;
    public int DeathCount;
    public int KillPlayerCount;
    public int AssistCount;
    public int BattleScore;
}
