/*
 * Shows the end of an honor battle, tells the earned rewards and lets the player leave.
 * UpdateResult takes the server's result, plays the matching animation, fills the boards through
 * UIPVPHonorResultPlayer.Fill, lets ShowStanding write the ladder part and starts GameEnd for the
 * rewards. LadderPointsOf picks the points from the base rules, from the Out values if somebody
 * has left. The exit button's active state is shared by OnExitButton, OnBackButton and OnUpdate
 * and tells whether a press still counts.
 */
using Engine.UI;
using MultiGame;
using TBL.PvpHonorBattle;
using UIExtension;

namespace Game;

/// <summary>How an honor battle ended: for the teams, for everybody, and for the player's place on the ladder.</summary>
public sealed partial class UIPVPHonorResultPage : UIScene
{
    /// <summary>
    /// GainText serves twice: for the change of ladder points and for the bonus of a winning
    /// streak.
    /// </summary>
    private const int RankText = 40000119, LadderText = 40000128, GainText = 40000132, StreakText = 40000086, PointText = 40000122;
    private const int FirstRankPopup = 3001008, PointPopup = 3001007;

    /// <summary>
    /// Any result other than a win or a draw plays the lost state.
    /// </summary>
    private static readonly int s_won = Maths.TextHash.Of("Anim_PVPBattle4_Result_Win01"), s_draw = Maths.TextHash.Of("Anim_PVPBattle4_Result_Draw"),
        s_lost = Maths.TextHash.Of("Anim_PVPBattle4_Result_Lose01");

    [Authored] private Button exitButton = null!;
    [Authored] private Animator linkAnimRoot = null!;

    /// <summary>The own side is blue here.</summary>
    [Authored] private TextGraphic linkBlueScore = null!;
    [Authored] private TextGraphic linkRedScore = null!;
    [Authored] private UIPVPHonorResultPlayer[] linkBluePlayerScores = null!;
    [Authored] private UIPVPHonorResultPlayer[] linkRedPlayerScores = null!;
    [Authored] private TextGraphic linkMyRankText = null!;
    [Authored] private SceneObject linkRankUp = null!;
    [Authored] private SceneObject linkRankDown = null!;
    [Authored] private SceneObject linkRankDraw = null!;
    [Authored] private TextGraphic linkMyLadderText = null!;
    [Authored] private TextGraphic linkMyLadderScoreText = null!;
    [Authored] private TextGraphic linkMyScore = null!;
    [Authored] private TextGraphic linkWinStreak = null!;
    [Authored] private SceneObject linkMyStreakWinRoot = null!;
    [Authored] private TextGraphic linkMyStreakWinScore = null!;

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        exitButton.OnClick.Set(OnExitButton);
    }

    public void UpdateResult(PvPHonorGameEnd game_end, List<Player> enemyCommanders, List<Player> ourCommanders)
    {
        // Sides, own mark and standing are all measured against the own player, so without him
        // nothing is written and no reward is told.
        if (OwnPlayer.Current is not { } own) return;
        linkAnimRoot.Play(game_end.result switch
        {
            eGameResult.GameResult_Win => s_won,
            eGameResult.GameResult_Draw => s_draw,
            _ => s_lost,
        });
        // A team that is not the own one writes to the red score, whatever its type.
        foreach (var team in game_end.teamStats) (team.team_type == own.characterTeam ? linkBlueScore : linkRedScore).Text = team.BattleScore.ToString();
        // Entries that test false are dropped first, because the name search below reads
        // NetworkSceneId from each one it visits. A stat whose player is not found keeps its line,
        // with an empty name.
        Player[] players = [.. ourCommanders.Concat(enemyCommanders).Where(static player => player)];
        var lines = game_end.playerStats.ConvertAll(stat => new UIPVPHonorResultData
        {
            playerName = Array.Find(players, player => player.NetworkSceneId == stat.network_scene_id)?.DisplayName ?? "",
            network_scene_id = stat.network_scene_id,
            team_type = stat.team_type,
            DeathCount = stat.DeathCount,
            KillPlayerCount = stat.KillPlayerCount,
            AssistCount = stat.AssistCount,
            BattleScore = stat.BattleScore,
        });
        // FindAll makes new lists, so the sorting inside Fill leaves the order of lines alone.
        UIPVPHonorResultPlayer.Fill(linkBluePlayerScores, lines.FindAll(line => line.team_type == own.characterTeam), own.NetworkSceneId);
        UIPVPHonorResultPlayer.Fill(linkRedPlayerScores, lines.FindAll(line => line.team_type != own.characterTeam), own.NetworkSceneId);
        // One player with OutOfGame is enough to switch to the Out points. If the own stat is
        // missing, the standing stays as it was.
        if (game_end.playerStats.Find(stat => stat.network_scene_id == own.NetworkSceneId) is { } mine)
            ShowStanding(mine, LadderPointsOf(game_end.result, game_end.playerStats.Exists(static stat => stat.OutOfGame)));
        // The rewards are not awaited; UpdateResult returns without waiting for them to be told.
        GameEnd(game_end).LeaveRunning();
    }

    /// <summary>
    /// The two lookups turn a reward id into its rank limit or its point limit; an unknown id gives
    /// null instead of an exception.
    /// </summary>
    public Task GameEnd(PvPHonorGameEnd game_end) => EarnedRewards.Tell(this, game_end.rewardNotify,
        FirstRankPopup, static id => FirstRankReward.Map_.GetValueOrDefault(id)?.RankingMax, PointPopup, static id => PointReward.Map_.GetValueOrDefault(id)?.BattlePointUnder);

    public void OnExitButton()
    {
        // The button goes first, so that a second press or the back button does not ask to leave
        // again while the first request runs.
        exitButton.Owner.SetActive(false);
        Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // If the press has not led to leaving by the next update, the button returns and the
        // player can try again.
        if (!exitButton.Owner.ActiveSelf && !BaseGameManager.IsLeaving) exitButton.Owner.SetActive(true);
    }

    public void OnBackButton()
    {
        // The back button works just while the exit button is active, so both ways out obey the
        // same lock.
        if (exitButton.Owner.Active) OnExitButton();
    }

    /// <summary>When somebody has left, a result counts for less.</summary>
    private static int LadderPointsOf(eGameResult result, bool isBroken) => (PVPHonorGameManager.GetBaseValue(), result) switch
    {
        ({ } rules, eGameResult.GameResult_Lose) => isBroken ? rules.OutLadderPointLose : rules.LadderPointLose,
        ({ } rules, eGameResult.GameResult_Draw) => isBroken ? rules.OutLadderPointDraw : rules.LadderPointDraw,
        ({ } rules, eGameResult.GameResult_Win) => isBroken ? rules.OutLadderPointWin : rules.LadderPointWin,
        _ => 0,
    };

    /// <summary>
    /// Writes rank, ladder points, streak and battle points. A loss is capped by what really went:
    /// with ladderPoints -20 and a fall from 15 to 0, the gain is max(-20, 0 - 15) = -15. The
    /// uncapped ladderPoints go into the streak bonus further down.
    /// </summary>
    private void ShowStanding(PVPHonorPlayerStat own, int ladderPoints)
    {
        // A negative old rank stands for none and must become NoRank before the comparisons, or it
        // would pass for a better place than rank 1.
        var oldRank = own.old_rank < 0 ? RankManager.NoRank : own.old_rank;
        linkMyRankText.Text = TextExtension.GetText(RankText, own.new_rank);
        // The smaller number is the better place: 5 to 3 lights linkRankUp, 3 to 5 linkRankDown.
        // Exactly one of the three marks is on.
        linkRankDown.SetActive(oldRank < own.new_rank);
        linkRankUp.SetActive(own.new_rank < oldRank);
        linkRankDraw.SetActive(own.new_rank == oldRank);
        linkMyLadderText.Text = TextExtension.GetText(LadderText, own.AfterLadderPoint);
        // Nobody loses more than he has.
        var gain = ladderPoints < 0 ? Math.Max(ladderPoints, own.AfterLadderPoint - own.LadderPoint) : ladderPoints;
        (linkMyLadderScoreText.Text, linkMyLadderScoreText.Color) = (TextExtension.GetText(GainText, gain), gain < 0 ? Palette.Danger : gain > 0 ? Palette.Good : Palette.Quiet);
        linkWinStreak.Text = TextExtension.GetText(StreakText, own.ContinuedWinCount);
        linkMyScore.Text = TextExtension.GetText(PointText, own.AddBattlePoint);
        // Without base rules the threshold is int.MaxValue, which in practice keeps the bonus
        // hidden.
        var hasBonus = own.ContinuedWinCount >= (PVPHonorGameManager.GetBaseValue()?.StartWinBonus ?? int.MaxValue);
        linkMyStreakWinRoot.SetActive(hasBonus);
        // The bonus is what remains of the change after the plain points: from 1000 to 1025 with
        // ladderPoints 20 leaves 5.
        if (hasBonus) linkMyStreakWinScore.Text = TextExtension.GetText(GainText, own.AfterLadderPoint - ladderPoints - own.LadderPoint);
    }
}
