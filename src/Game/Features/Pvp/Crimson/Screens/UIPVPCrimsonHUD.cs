/*
 * Shows a duel in three stages. SetPlayers fills the gauges and remembers the ranks; BattleStart
 * greets, calls the fight and then has the game manager let both loose; GameEnd calls the outcome,
 * shows the result and tells of rewards. The stages are spaced by timed waits, during which the
 * page may go away, and _isOver keeps the introduction from going on behind the result. Blue is
 * treated as the own side for the starting ranks and the victory mark.
 */
using Engine.UI;
using MultiGame;
using Shared;
using TBL.PvpCrimsonBattle;
using UIExtension;

namespace Game;

/// <summary>The page over a crimson duel: who meets whom, their health and the time, and at last how it ended.</summary>
public sealed partial class UIPVPCrimsonHUD : ModeBattlePage
{
    private const int LeaveQuestion = 3002011, NotCountedPopup = 3002008, PointPopup = 3002005, FirstRankPopup = 3002006;
    private const int Fight = 922000016, Won = 922000061, Lost = 922000062, GivenUp = 922000063, TimeIsUp = 922000011;
    /// <summary>
    /// RankMessage is the base for eight texts in a row: MessageOf adds up to 5 or takes off up to
    /// 2, so the ids 81000019 to 81000026 must keep their order.
    /// </summary>
    private const int PointMessage = 81000018, FirstRankMessage = 81000068, RankMessage = 81000021;
    private const int LastSeconds = 5;

    private static readonly TimeSpan s_greeting = TimeSpan.FromSeconds(1.7), s_call = TimeSpan.FromSeconds(1.5), s_result = TimeSpan.FromSeconds(1.5);

    [Authored] private UIPVPHpGaugeWidget linkRedPlayer = null!;
    [Authored] private UIPVPHpGaugeWidget linkBluePlayer = null!;

    /// <summary>Gives up.</summary>
    [Authored] private Button exitButton = null!;

    /// <summary>Leaves when all is over.</summary>
    [Authored] private Button linkExitButton = null!;
    [Authored] private TextGraphic displayBattleTimeLabel = null!;

    /// <summary>What is shown only while both fight.</summary>
    [Authored] private SceneObject[] hudObjects = null!;
    [Authored] private SceneObject linkPVPBattleStart = null!;
    [Authored] private UIUserInfoWidget linkBlue = null!;
    [Authored] private UIUserInfoWidget linkRed = null!;
    [Authored] private SceneObject linkPVPBattleText = null!;
    [Authored] private TextGraphic linkCall = null!;
    [Authored] private SceneObject linkPVPBattleResult = null!;
    [Authored] private SceneObject linkWon = null!;
    [Authored] private SceneObject linkLost = null!;
    [Authored] private TextGraphic linkRankText = null!;
    [Authored] private TextGraphic linkResultText = null!;

    private int gameStartMyRank = RankManager.NoRank;
    private int gameStartEnemyRank = RankManager.NoRank;
    /// <summary>
    /// The manager sends no negative count, so the first one is written, even a 0.
    /// </summary>
    private int _shownSeconds = -1;
    private bool _isOver;

    /// <summary>Whoever falls has lost.</summary>
    protected override eHUDName RevivePart => eHUDName.None;

    /// <summary>The gauges above tell of both, so nothing else does. The way out comes with the fight.</summary>
    protected override ReadOnlySpan<eHUDName> HiddenParts =>
        [eHUDName.ZoneSign, eHUDName.ThumbnailConversationBox, eHUDName.QuestQuick, eHUDName.PlayerHUD, eHUDName.TargetInfo, eHUDName.Shortcut];

    public void SetPlayers(Player red, Player blue)
    {
        (linkRedPlayer.TargetCharacter, linkBluePlayer.TargetCharacter) = (red, blue);
        (linkRed.TargetCharacter, linkBlue.TargetCharacter) = (red, blue);
        (gameStartMyRank, gameStartEnemyRank) = (RankOf(blue), RankOf(red));
        linkBlue.SetRank(UIPVPCrimsonBattleScene.GetRankText(gameStartMyRank));
        linkRed.SetRank(UIPVPCrimsonBattleScene.GetRankText(gameStartEnemyRank));
        linkPVPBattleStart.SetActive(true);
        ShowLinkHUD(eHUDName.Chat, false);
    }

    public void EnableHUD()
    {
        foreach (var part in hudObjects) part.SetActive(true);
    }

    /// <param name="startDirectionEnd">Both have been introduced.</param>
    public void OnStart(Action? startDirectionEnd) => BattleStart(startDirectionEnd).LeaveRunning();

    /// <summary>The last seconds are called out.</summary>
    public void UpdateTime(int seconds)
    {
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        displayBattleTimeLabel.Text = seconds.ToString("D3");
        // The test above lets a repeated second through only once, so 5, 4, 3, 2 and 1 are called
        // and 0 is not.
        if (seconds is > 0 and <= LastSeconds && !_isOver) Call(seconds.ToString());
    }

    public void OnGameEnd(PvPCrimsonBattleGameEnd game_end) => GameEnd(game_end).LeaveRunning();

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        linkRedPlayer.OnUpdate(deltaTime);
        linkBluePlayer.OnUpdate(deltaTime);
        // OnGameEndExit locks the button; while no leaving is under way it is given back, so that
        // the player is not stuck on the page.
        if (!linkExitButton.Interactable && !BaseGameManager.IsLeaving) linkExitButton.Interactable = true;
    }

    public override void OnBackButton()
    {
        // The key does what the visible button does. During the introduction and the closing call
        // neither shows, and it does nothing.
        if (exitButton.Owner.Active) OnExit();
        else if (linkPVPBattleResult.Active) OnGameEndExit();
    }

    /// <summary>How a duel has moved somebody, who may have been overtaken while it was fought, and his opponent as well.</summary>
    /// <param name="start">The rank that was known when the duel began.</param>
    internal static int MessageOf(int start, int before, int after, int enemyStart, int enemyBefore) => start == RankManager.NoRank ? FirstRankMessage
        : RankMessage + (start < before ? 4 : 0) + (start > after ? 1 : 0) - (enemyStart == enemyBefore ? 2 : 0);

    protected override void OnStarted()
    {
        base.OnStarted();
        exitButton.OnClick.Set(OnExit);
        linkExitButton.OnClick.Set(OnGameEndExit);
        // The stages start hidden; SetPlayers, EnableHUD, BattleStart and ShowResult each bring
        // out their own part.
        foreach (var part in hudObjects.Append(linkPVPBattleStart).Append(linkPVPBattleText).Append(linkPVPBattleResult).Append(exitButton.Owner)) part.SetActive(false);
        displayBattleTimeLabel.Text = "000";
    }

    private static PVPCrimsonGameManager? Duel => Level.Instance.Live()?.GetGameMgr<PVPCrimsonGameManager>();

    /// <summary>Who is in no list has no rank.</summary>
    private static int RankOf(Player player)
    {
        var uid = (player._peerInfo as NetPlayer)?.CharacterUID;
        // Needs the lists before the manager's GameEnd clears them. The players around one are
        // searched first, then the top.
        return RankManager.ListRelativePVPCharacterList.Concat(RankManager.ListTopPVPCharacterList).FirstOrDefault(row => row.pvpRanking?.character_uid == uid)?.pvpRanking?.rank ?? RankManager.NoRank;
    }

    private async Task BattleStart(Action? startDirectionEnd)
    {
        // The manager's clock runs already: 1.7 and 1.5 seconds pass before the AI is let loose.
        await Task.Delay(s_greeting);
        // During the wait the page may have gone or the result come; going on would bring the exit
        // button back over it.
        if (!this || _isOver) return;
        linkPVPBattleStart.SetActive(false);
        Call(TextExtension.GetText(Fight));
        await Task.Delay(s_call);
        if (!this || _isOver) return;
        linkPVPBattleText.SetActive(false);
        exitButton.Owner.SetActive(true);
        ShowLinkHUD(eHUDName.Shortcut, true);
        ShowLinkHUD(eHUDName.Chat, true);
        // Runs the manager's OnStart, which turns on the AI, so it comes last.
        startDirectionEnd?.Invoke();
    }

    private void Call(string text)
    {
        linkCall.Text = text;
        // It comes in anew each time.
        linkPVPBattleText.SetActive(false);
        linkPVPBattleText.SetActive(true);
    }

    private async Task GameEnd(PvPCrimsonBattleGameEnd end)
    {
        // Set before the first wait, so that a running introduction stops and UpdateTime calls no
        // more seconds over the outcome.
        _isOver = true;
        exitButton.Owner.SetActive(false);
        linkPVPBattleStart.SetActive(false);
        ShowLinkHUD(eHUDName.Shortcut, false);
        ShowLinkHUD(eHUDName.Chat, false);
        Global.UIManager.CloseUI<UIChattingWidget>(false);
        // The question whether to give up may still be open, and has no meaning now.
        Global.UIManager.CloseAllMsgPopups(true);
        var hasWon = end.result == eGameResult.GameResult_Win;
        (hasWon ? linkBluePlayer : linkRedPlayer).ShowVictory();
        // The reason goes before the outcome: after a withdrawal even the winner reads GivenUp,
        // for 2.5 seconds. Only for other reasons than these two does hasWon choose the text.
        var (call, seconds) = end.gameEndReason switch
        {
            eGameEndReason.TimeOut => (TimeIsUp, 1.7),
            eGameEndReason.Withdraw => (GivenUp, 2.5),
            _ => (hasWon ? Won : Lost, 2.2),
        };
        Call(TextExtension.GetText(call));
        await Task.Delay(TimeSpan.FromSeconds(seconds));
        if (!this) return;
        if (end.gameRankingResult == ePvPGameRankingResult.Maintenance) Global.UIManager.OpenMsgPopup(NotCountedPopup);
        linkPVPBattleText.SetActive(false);
        foreach (var part in hudObjects) part.SetActive(false);
        ShowResult(end, hasWon);
        await Task.Delay(s_result);
        // Tell looks for itself whether the page still lives. An id that the tables lack gives
        // null, and no popup.
        await EarnedRewards.Tell(this, end.rewardNotify,
            FirstRankPopup, static id => FirstRankReward.Map_.GetValueOrDefault(id)?.RankingMax, PointPopup, static id => PointReward.Map_.GetValueOrDefault(id)?.BattlePointUnder);
    }

    private void ShowResult(PvPCrimsonBattleGameEnd end, bool hasWon)
    {
        // Without an own character -1 is sought; if no line has it, the rank and its message stay
        // empty.
        var own = end.playerStats.Find(static stat => stat.network_scene_id == (OwnPlayer.Current?.NetworkSceneId ?? -1));
        var enemy = end.playerStats.Find(stat => stat != own);
        var rules = UIPVPCrimsonBattleScene.GetBaseValue();
        var points = rules is null ? "" : TextExtension.GetMessageText(PointMessage, hasWon ? rules.BattlePointWin : rules.BattlePointLose);
        linkWon.SetActive(hasWon);
        linkLost.SetActive(!hasWon);
        linkRankText.Text = own is null ? "" : UIPVPCrimsonBattleScene.GetRankText(own.new_rank);
        // Example: known 10, before 12, after 8, the enemy known and found at 9. That adds 4 for
        // being overtaken and 1 for rising and takes off 2, which gives 81000024. A missing enemy
        // line counts as an enemy who was not moved.
        var moved = own is null ? "" : TextExtension.GetMessageText(MessageOf(gameStartMyRank, own.old_rank, own.new_rank, gameStartEnemyRank, enemy?.old_rank ?? gameStartEnemyRank));
        linkResultText.Text = string.Join('\n', ((string[])[moved, points]).Where(static line => line.Length > 0));
        linkPVPBattleResult.SetActive(true);
    }

    private void OnExit() => Global.UIManager.OpenMsgPopup(LeaveQuestion, null, () =>
    {
        // The answer may come after the page is gone. Hiding the button keeps him from asking
        // twice; the result comes later through OnGameEnd.
        if (this) exitButton.Owner.SetActive(false);
        Duel?.PvPCrimsonBattleGameEnd();
    });

    private void OnGameEndExit()
    {
        linkExitButton.Interactable = false;
        UIPVPCrimsonBattleScene.ResetRefresh();
        Duel?.OutgameTransition_RecentPlayZone();
    }
}
