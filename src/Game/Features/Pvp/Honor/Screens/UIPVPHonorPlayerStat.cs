/*
 * Shows the score of both teams and a line for each player there is room for, the own side in
 * blue. SetPlayersStatus hands both lists to UIPVPHonorResultPlayer.Fill, which sorts them with
 * SortPlayer from here. That order takes the higher score, then more kills, more assists and fewer
 * deaths; on a full tie the name that is later in ordinal order comes first.
 */
using Engine.UI;

namespace Game;

/// <summary>How many points everybody has.</summary>
public sealed partial class UIPVPHonorPlayerStat : Component
{
    [Authored] private TextGraphic linkBlueScore = null!;
    [Authored] private TextGraphic linkRedScore = null!;
    [Authored] private UIPVPHonorResultPlayer[] linkRedPlayerScores = null!;

    /// <summary>The own side.</summary>
    [Authored] private UIPVPHonorResultPlayer[] linkBluePlayerScores = null!;

    public void SetPlayersStatus(int ourTeamScore, int enemyTeamScore, List<UIPVPHonorResultData> ourPlayerStatList, List<UIPVPHonorResultData> enemyPlayerStatList, int networkSceneId)
    {
        (linkBlueScore.Text, linkRedScore.Text) = (ourTeamScore.ToString(), enemyTeamScore.ToString());
        // Fill sorts the caller's list in place; the id decides which line is marked as the
        // player's own.
        UIPVPHonorResultPlayer.Fill(linkBluePlayerScores, ourPlayerStatList, networkSceneId);
        UIPVPHonorResultPlayer.Fill(linkRedPlayerScores, enemyPlayerStatList, networkSceneId);
    }

    /// <summary>The best first.</summary>
    public static int SortPlayer(UIPVPHonorResultData a, UIPVPHonorResultData b) =>
        (b.BattleScore, b.KillPlayerCount, b.AssistCount, a.DeathCount).CompareTo((a.BattleScore, a.KillPlayerCount, a.AssistCount, b.DeathCount)) is not 0 and var order
            ? order : string.CompareOrdinal(b.playerName, a.playerName);
}
