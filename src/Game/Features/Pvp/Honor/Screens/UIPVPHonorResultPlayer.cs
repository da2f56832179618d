/*
 * Shows one player's figures on a score board and marks the player's own line. Both the running
 * score and the result page call the static Fill, which sorts a side, hides spare lines and passes
 * the rest to SetPlayerStat.
 */
using Engine.UI;

namespace Game;

/// <summary>A line of the score board.</summary>
public sealed partial class UIPVPHonorResultPlayer : Component
{
    [Authored] private TextGraphic linkName = null!;
    [Authored] private TextGraphic linkAssist = null!;
    [Authored] private TextGraphic linkKill = null!;
    [Authored] private TextGraphic linkDeath = null!;
    [Authored] private TextGraphic linkBattleScore = null!;
    [Authored] private SceneObject linkMyMark = null!;
    [Authored] private Color myColor = Color.White;

    /// <summary>
    /// The colors the texts had before the first fill, in the order of Texts; null until then.
    /// </summary>
    private Color[]? resetColor;

    private TextGraphic[] Texts => [linkName, linkAssist, linkKill, linkDeath, linkBattleScore];

    /// <summary>Fills the lines of a side, the best first, and hides what is left over.</summary>
    public static void Fill(UIPVPHonorResultPlayer[] lines, List<UIPVPHonorResultData> players, int ownId)
    {
        // This reorders the caller's list. Players beyond the last line are not shown, and those
        // are the lowest in the order.
        players.SortStably(UIPVPHonorPlayerStat.SortPlayer);
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i].Owner.SetActive(i < players.Count);
            if (i < players.Count) lines[i].SetPlayerStat(players[i], players[i].network_scene_id == ownId);
        }
    }

    public void SetPlayerStat(UIPVPHonorResultData stat, bool isMe)
    {
        // Read once, before the first recoloring; read later, it could take myColor for the normal
        // color, and a reused line would stay marked.
        resetColor ??= Array.ConvertAll(Texts, static text => text.Color);
        linkName.Text = Engine.Text.Markup.Plain(stat.playerName);
        (linkKill.Text, linkDeath.Text, linkAssist.Text) = (stat.KillPlayerCount.ToString(), stat.DeathCount.ToString(), stat.AssistCount.ToString());
        linkBattleScore.Text = stat.BattleScore.ToString();
        linkMyMark.SetActive(isMe);
        foreach (var (i, text) in Texts.Index()) text.Color = isMe ? myColor : resetColor[i];
    }
}
