/*
 * Leads a duel from the loaded scene to the result. OnGameStartFinal builds the page and finds the
 * two players, while the network manager calls SetGameTime when the round is pushed; whichever
 * comes last calls BeginRound. That lets the page introduce both, and the page calls OnStart back,
 * which hands the fighting to the AI. GameEnd stops it all. isProcessRound ties these steps
 * together: it opens the clock and the fight, and closes both at the result.
 */
using System.Collections;
using MultiGame;
using OutGame;

namespace Game;

/// <summary>Runs crimson duels: the own character and somebody's reflection fight by themselves, and the servers decide who has won.</summary>
public partial class PVPCrimsonGameManager : BattleGameManager
{
    private Player? redPlayer;
    private Player? bluePlayer;
    private TimeSpan remainTime;

    /// <summary>Between start and result.</summary>
    private bool isProcessRound;

    public UIPVPCrimsonHUD? PvpCrimsonhud => Ingame.IngamePage.Live() as UIPVPCrimsonHUD;

    protected override float SightOfPlayers => 999;

    public override IEnumerator OnGameStartFinal()
    {
        yield return base.OnGameStartFinal();
        yield return StartPage();
        SetActiveIngameControl(false);
        SetCrimsonGamePlayer();
    }

    /// <summary>Nobody is seen, or acts, before the duel begins.</summary>
    public override Commander? CreateCharacterSync(NetCharacter peer)
    {
        var character = base.CreateCharacterSync(peer);
        if (character == null) return character;
        character.HireCharacter = null;
        if (peer is NetPlayer) character.EnableCommander(false);
        // Drive(true) wakes it when the introduction is over.
        character.AiController.Live()?.SetBehavior(false);
        return character;
    }

    /// <summary>The duel begins, and lasts so long at most.</summary>
    public void SetGameTime(TimeSpan timeSpan)
    {
        (remainTime, isProcessRound) = (timeSpan, true);
        // Whoever still builds his page begins when it stands.
        if (bluePlayer || redPlayer) BeginRound();
    }

    /// <summary>Both have been introduced: now they fight.</summary>
    public void OnStart()
    {
        // The introduction takes seconds, and the result may come first; then nobody must be set
        // fighting.
        if (!isProcessRound) return;
        Ingame.AutoBattleMode = eAutoModeType.AutoSkill;
        Drive(true);
    }

    public void GameEnd(PvPCrimsonBattleGameEnd game_end)
    {
        // Done first, so that the clock stands still and a late OnStart does nothing.
        isProcessRound = false;
        RemoveAllNaviTransform();
        SetActiveIngameControl(false);
        PvpCrimsonhud?.OnGameEnd(game_end);
        // The duel may have moved the ranks, so these rows are stale. The page took its starting
        // ranks from them in SetPlayers, before this.
        RankManager.ListRelativePVPCharacterList.Clear();
        RankManager.ListTopPVPCharacterList.Clear();
        Ingame.AutoBattleMode = eAutoModeType.None;
        Drive(false);
        if (game_end.result == Shared.eGameResult.GameResult_Win) AppsFlyerController.Ins.Live()?.SendEventLog("af_contents_blood_win");
    }

    public override IEnumerator OnGameOver(
        TimeSpan elapsed, Shared.eGameResult result, List<RewardInfo> rewards, List<GameResultStat> stats, DateTime resetTime)
    {
        // A second call, after the battle has been left, must not start the way out again.
        if (!IsInBattle) yield break;
        IsInBattle = false;
        OutgameTransition_RecentPlayZone();
    }

    /// <summary>Gives the duel up.</summary>
    public void PvPCrimsonBattleGameEnd() => Level.Instance.Live()?.GetNetworkMgr<PVPCrimsonNetworkManager>()?.SendPvPCrimsonBattleGameEnd().LeaveRunning();

    protected override void OnCreated()
    {
        base.OnCreated();
        IsCreateEnable = false;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isProcessRound || remainTime <= TimeSpan.Zero) return;
        remainTime -= TimeSpan.FromSeconds(Clock.Delta);
        // The last frame may overshoot: 0.01 seconds less a frame of 0.03 would be negative. At
        // zero the page is told once more, and then the test above ends the count.
        if (remainTime < TimeSpan.Zero) remainTime = TimeSpan.Zero;
        PvpCrimsonhud?.UpdateTime((int)remainTime.TotalSeconds);
    }

    internal void SetCrimsonGamePlayer()
    {
        // Without a level the array is empty, and a missing side counts as empty; a colour that is
        // not found leaves its field null.
        Player[] players = Level.Instance.Live()?.CommanderMgr.Live() is { } sides ? [.. (sides.GetContainer(EPlayerKind.Our) ?? []).Concat(sides.GetContainer(EPlayerKind.Enemy) ?? []).OfType<Player>()] : [];
        redPlayer = Array.Find(players, static player => player.characterTeam == eTeamType.Red);
        bluePlayer = Array.Find(players, static player => player.characterTeam == eTeamType.Blue);
        if (redPlayer && bluePlayer) PvpCrimsonhud?.SetPlayers(redPlayer, bluePlayer);
        PvpCrimsonhud?.ShowLinkHUD(eHUDName.ObjectHUD, false);
        if (isProcessRound) BeginRound();
    }

    /// <summary>Who only looks on sees the clock.</summary>
    private void BeginRound()
    {
        TeamMark.Show(bluePlayer, OwnPlayer.Current?.characterTeam ?? eTeamType.NONE);
        // Whoever is neither red nor blue gets the team mark, but no control and no introduction.
        if (OwnPlayer.Current is not { } own || own != redPlayer && own != bluePlayer) return;
        SetActiveIngameControl(true);
        PvpCrimsonhud?.EnableHUD();
        PvpCrimsonhud?.OnStart(OnStart);
    }

    private void Drive(bool isOn)
    {
        redPlayer.Live()?.AiController.Live()?.SetBehavior(isOn);
        bluePlayer.Live()?.AiController.Live()?.SetBehavior(isOn);
    }
}
