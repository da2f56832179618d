/*
 * Shows the short messages over an honor battle, each kind with its own part and timer. Scores
 * wait in a queue and OnUpdate shows them one after another, while a new buff, alarm or departure
 * replaces the message of its kind and restarts its time. Deaths get rows of their own, which are
 * used again once inactive. GameResult clears the parts and the queue, and leaves one banner at
 * most.
 */
using Engine.UI;
using MultiGame;
using TBL.PvpHonorBattle;
using UIExtension;

namespace Game;

/// <summary>What happens in an honor battle: the own victories, who has beaten whom, who grew stronger, and how long it still takes.</summary>
public sealed partial class UIPVPHonorCombatNotice : UIHUD
{
    private const float ScoreTime = 1, buffTime = 3, DepartureTime = 4;
    private const int PointText = 40000093, OwnBuff = 81000067, TeamBuff = 81000066, EnemyBuff = 81000061;
    private const int FirstScore = (int)ePvPHonorBattleScoreType.Kill, MostStreak = 99;

    [Authored] private SceneObject linkKillNotice = null!;
    [Authored] private SceneObject linkGameEndAlert = null!;
    [Authored] private TextGraphic linkGameEndAlertText = null!;
    [Authored] private SceneObject linkBuffMessage = null!;
    [Authored] private TextGraphic linkBuffMessageText = null!;
    [Authored] private Graphic linkBuffMessageBg = null!;
    [Authored] private SceneObject linkTimeOver = null!;
    [Authored] private SceneObject linkGameSet = null!;
    [Authored] private SceneObject linkGiveUp = null!;
    [Authored] private SceneObject linkDepartureWarning = null!;
    [Authored] private SceneObject linkKillRoot = null!;
    [Authored] private TextGraphic linkKillText = null!;
    [Authored] private TextGraphic linkKillPointText = null!;
    [Authored] private UIKillNotice linkKillNoticePrefab = null!;

    /// <summary>The name of each kind of score, from kills on.</summary>
    [Authored] private int[] killTexts = null!;
    [Authored] private Color ourMessageBgColor = Color.White;
    [Authored] private Color enemyMessageBgColor = Color.White;

    /// <summary>
    /// Grows only when all rows are in use, so it holds as many as were ever shown together.
    /// </summary>
    private readonly List<UIKillNotice> listKillNotices = [];
    private readonly Queue<PvPHonorBattleScore> queueBattleScoreNotice = [];
    private float scoreTimer;
    private float buffTimer;
    private float gameEndTimer;
    private float departureTimer;

    private static PVPHonorGameManager? gameMgr => Level.Instance.Live()?.GetGameMgr<PVPHonorGameManager>();

    public override void InitializeHUD()
    {
        base.InitializeHUD();
        CloseAll();
    }

    public void CloseAll()
    {
        foreach (var part in (SceneObject[])[linkGameEndAlert, linkBuffMessage, linkTimeOver, linkDepartureWarning, linkGameSet, linkGiveUp, linkKillRoot]) part.SetActive(false);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // The next score is taken only when the timer has run out, so three scores at once take a
        // little over three seconds.
        if (scoreTimer > 0) CountDown(ref scoreTimer, deltaTime, linkKillRoot);
        else if (queueBattleScoreNotice.TryDequeue(out var next)) SetKillUI(next);
        CountDown(ref buffTimer, deltaTime, linkBuffMessage);
        CountDown(ref gameEndTimer, deltaTime, linkGameEndAlert);
        CountDown(ref departureTimer, deltaTime, linkDepartureWarning);
    }

    /// <summary>A row of victories is told once, by its length, in place of the single ones.</summary>
    public void OnPVPHonorCombatNotice(List<PvPHonorBattleScore> scoreList)
    {
        // The longest streak of the list, or -1 without any, which lets everything through. From a
        // kill, streaks of 2 and 3 and an assist, the maximum is 3, and only the streak of 3 and
        // the assist are queued.
        var streak = scoreList.Where(static score => score.ScoreType == ePvPHonorBattleScoreType.NKillStreak).Select(static score => score.ContinuedKillCount).DefaultIfEmpty(-1).Max();
        foreach (var score in scoreList)
            if (streak < 0 || score.ScoreType != ePvPHonorBattleScoreType.Kill && (score.ScoreType != ePvPHonorBattleScoreType.NKillStreak || score.ContinuedKillCount == streak))
                queueBattleScoreNotice.Enqueue(score);
    }

    public void SetKillUI(PvPHonorBattleScore score)
    {
        scoreTimer = ScoreTime;
        // The kind counted from Kill picks the text: Kill takes the first, and a kind beyond the
        // table the last. The table must not be empty, or the clamp throws. A streak of 120 is
        // told as 99.
        linkKillText.Text = TextExtension.GetText(killTexts[Math.Clamp((int)score.ScoreType - FirstScore, 0, killTexts.Length - 1)], Math.Clamp(score.ContinuedKillCount, 0, MostStreak));
        // A score without points shows its name alone.
        linkKillPointText.Text = score.Score > 0 ? TextExtension.GetText(PointText, score.Score) : "";
        linkKillRoot.SetActive(true);
    }

    public void OnPvPHonorCharacterDeath(Player? targetPlayer, Player? attackerPlayer, eTeamType playerTeam)
    {
        linkKillNotice.SetActive(true);
        var notice = listKillNotices.Find(static notice => !notice.Owner.Active);
        if (notice == null) listKillNotices.Add(notice = linkKillNoticePrefab.Copy(linkKillNotice.Transform));
        // A row used again moves behind its siblings, so the newest death is last.
        notice.Transform.SetAsLastSibling();
        notice.SetCharacterDeath(targetPlayer, attackerPlayer, playerTeam);
    }

    public void OnPropAbilityState(Player buffPlayer, string buffName)
    {
        buffTimer = buffTime;
        var isOwn = buffPlayer == OwnPlayer.Current;
        // The own player counts as of the team without a look at the manager. For others a missing
        // manager gives false, and the message is that for an enemy.
        var isOfTeam = isOwn || buffPlayer.characterTeam == gameMgr?.PlayerTeamType;
        linkBuffMessageBg.Color = isOfTeam ? ourMessageBgColor : enemyMessageBgColor;
        linkBuffMessageText.Text = TextExtension.GetMessageText(isOwn ? OwnBuff : isOfTeam ? TeamBuff : EnemyBuff, Engine.Text.Markup.Plain(buffPlayer.DisplayName ?? ""), buffName);
        linkBuffMessage.SetActive(true);
    }

    public void OnGameEndAlarm(BattleTimeAlarm alarm)
    {
        // How long the alarm stays comes from its row, unlike the fixed times of the other
        // messages.
        gameEndTimer = alarm.AutoDestroyTime;
        linkGameEndAlertText.Text = TextExtension.GetMessageText(alarm.DescID, alarm.AlarmTime.Minutes, alarm.AlarmTime.Seconds);
        linkGameEndAlert.SetActive(true);
    }

    public void DepartureWarning()
    {
        departureTimer = DepartureTime;
        linkDepartureWarning.SetActive(true);
    }

    public void GameResult(eGameEndReason reason)
    {
        // Closing comes first, as it also hides the three banners, of which one may be shown
        // below. Timers still running do no harm to the banner: they only hide their own parts. A
        // reason other than these three shows none.
        CloseAll();
        // Nobody reads below the banner what the last blows have brought.
        queueBattleScoreNotice.Clear();
        linkTimeOver.SetActive(reason == eGameEndReason.TimeOut);
        linkGameSet.SetActive(reason == eGameEndReason.EndBattleScore);
        linkGiveUp.SetActive(reason == eGameEndReason.Withdraw);
    }

    /// <summary>
    /// Zero means idle. The time is held at zero, so the part is hidden once, in the frame that
    /// uses up the rest: 0.01 left and 0.02 passed gives 0 and hides it, and later frames return at
    /// once.
    /// </summary>
    private static void CountDown(ref float timer, float passed, SceneObject shown)
    {
        if (timer <= 0) return;
        timer = Math.Max(0, timer - passed);
        if (timer == 0) shown.SetActive(false);
    }
}
