using MultiGame;
using OutGame;

namespace Game;

/// <summary>How a battle ended, for those who show it.</summary>
public sealed class BattleResultData
{
    public eWorldType BattleType { get; set; } = eWorldType.NONE;

    public eGameResult GameResult { get; set; } = eGameResult.GameResult_Win;

    public List<RewardInfo>? rewardInfo { get; set; }

    public List<GameResultStat>? stats { get; set; }

    public float BattleElapsedTime { get; set; }

    /// <summary>The experience before the battle.</summary>
    public long before_Exp { get; set; }

    /// <summary>Who left early.</summary>
    public Dictionary<int, int> leavePlayerData { get; } = [];

    public DateTime resetGameTime { get; set; }

    public string? bossName { get; set; }

    public Commander? bossCommander { get; set; }

    /// <summary>Before the next battle. Rewards and the boss stay until that one replaces them.</summary>
    public void Init()
    {
        GameResult = eGameResult.GameResult_Win;
        before_Exp = 0;
        leavePlayerData.Clear();
    }
}
