/*
 * Shows one past honor battle: result, ladder points, age and both crews. Init finds the player's
 * own team, then calls Fill once for the own side and once for the other. The player_ arrays of a
 * result run in parallel: one index means the same player in each of them.
 */
using DB.game.ranking;
using Engine.UI;
using Shared;
using UIExtension;

namespace Game;

/// <summary>An honor battle of the past: how it ended, what it brought, and who was there. The own crew stands at the left.</summary>
public sealed partial class UIPVPHonorWarRecordSlot : Component
{
    private const int GainText = 40000132, PointText = 40000074;

    [Authored] private SceneObject linkWinObjects = null!;
    [Authored] private SceneObject linkLoseObjects = null!;
    [Authored] private SceneObject linkDrawObjects = null!;
    [Authored] private TextGraphic linkLadder = null!;
    [Authored] private TextGraphic linkLadderScore = null!;
    [Authored] private TextGraphic linkBattleTime = null!;
    [Authored] private UIPVPHonorRecordPlayer[] linkBlues = null!;
    [Authored] private UIPVPHonorRecordPlayer[] linkReds = null!;

    /// <summary>Somebody has left early.</summary>
    [Authored] private SceneObject linkPenalty = null!;

    public void Init(t_pvp_honor_result result)
    {
        linkWinObjects.SetActive(result.result == eGameResult.GameResult_Win);
        linkLoseObjects.SetActive(result.result == eGameResult.GameResult_Lose);
        linkDrawObjects.SetActive(result.result == eGameResult.GameResult_Draw);
        linkLadder.Text = TextExtension.GetText(PointText, result.ladder_point);
        linkLadderScore.Text = TextExtension.GetText(GainText, result.add_ladder_point);
        linkBattleTime.Text = PvpRules.TimeSpanToString(NetworkDevice.Now - result.battle_date);
        // One flagged player is enough, from either side.
        linkPenalty.SetActive(Array.Exists(result.player_is_penalty, static isPenalty => isPenalty));
        // The own place among the uids gives the own team. If the uid is not there, IndexOf gives
        // -1 and ElementAtOrDefault the default team instead of an exception.
        var ownTeam = result.player_team_type.ElementAtOrDefault(Array.IndexOf(result.player_character_uid, result.character_uid));
        Fill(linkBlues, result, team => team == ownTeam);
        Fill(linkReds, result, team => team != ownTeam);
    }

    private static void Fill(UIPVPHonorRecordPlayer[] lines, t_pvp_honor_result result, Func<eTeamType, bool> isMeant)
    {
        // Collects indexes, not players, and skips empty places with uid 0. With uids 7, 0, 9, 4
        // in teams A, A, B, A and 7 as the own uid, blue gets 0 and 3, red gets 2.
        int[] crew = [.. Enumerable.Range(0, result.player_character_uid.Length).Where(i => result.player_character_uid[i] != 0 && isMeant(result.player_team_type[i]))];
        foreach (var (line, slot) in lines.Index())
        {
            // Spare lines are hidden; players beyond the last line are left out.
            slot.Owner.SetActive(line < crew.Length);
            if (line >= crew.Length) continue;
            // From the line on screen back to the place in the parallel arrays; the two differ as
            // soon as somebody was skipped.
            var i = crew[line];
            slot.SetPlayerStat(result.player_nick_name[i], result.player_character_level[i], result.player_battle_power[i], result.player_class_type[i]);
        }
    }
}
