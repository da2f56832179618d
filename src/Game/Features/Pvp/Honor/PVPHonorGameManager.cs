/*
 * Keeps the two team lists, a score line per player and the team totals of an honor battle, and
 * passes changes on to the page. OnGameStartFinal brings up the page and builds the lists through
 * SetHonorGamePlayer; BattleStart builds them again for latecomers, waits for the start and sets
 * the bots going. PVPHonorNetworkManager then calls in with scores, deaths and strengthenings,
 * until OnGameResult halts everybody and hands the lists to the page. Calls to the page are
 * skipped while there is none, but the scores are counted all the same.
 */
using System.Collections;
using MultiGame;
using TBL.Buff;
using TBL.PropTable;
using UIExtension;

namespace Game;

/// <summary>
/// Runs honor battles: two teams fight for points. The servers decide who wins; here the scores are kept for the page, the teams are set up and set
/// going, and those get up again whom this client plays.
/// </summary>
public partial class PVPHonorGameManager : BattleGameManager
{
    private const float MarkSize = 0.7f;

    /// <summary>How long before the battle the countdown begins.</summary>
    private static readonly TimeSpan s_countdown = TimeSpan.FromSeconds(2.1);

    /// <summary>
    /// Filled by FillTeam and thinned by OnNetRemove. A destroyed player can linger here in
    /// between, which is why later loops go through AllPlayers.
    /// </summary>
    private readonly List<Player> enemyCommanders = [];
    private readonly List<Player> ourCommanders = [];
    /// <summary>
    /// A line outlives its player: OnNetRemove leaves it alone, so the board keeps the points of
    /// whoever has left.
    /// </summary>
    private readonly List<UIPVPHonorResultData> ourPlayerStatList = [];
    private readonly List<UIPVPHonorResultData> enemyPlayerStatList = [];
    private Player? playerCommander;
    private NetPlayer? playerCommanderInfo;
    private int enemyTeamScore;
    private int ourTeamScore;

    /// <summary>The end of the battle, by the servers' clock.</summary>
    private DateTime endTime;

    /// <summary>Between start and result.</summary>
    private bool isProcessRound;

    /// <summary>How those stand on the ladder who were matched last.</summary>
    public static List<PvPRankingWithLadderPoint> characterUidWithLadderPoints => InPlay.Of<MatchedPlayers>().Ladder;

    /// <summary>
    /// Once the commander is gone his peer info still names the team, so friend and foe can be told
    /// apart. With neither at hand the team is NONE.
    /// </summary>
    public eTeamType PlayerTeamType => playerCommander.Live()?.characterTeam ?? playerCommanderInfo?.team_type ?? eTeamType.NONE;

    public UIPVPHonorHUD? PvpHonorhud => Ingame.IngamePage.Live() as UIPVPHonorHUD;

    protected override float SightOfPlayers => 999;

    public override IEnumerator OnGameStartFinal()
    {
        yield return base.OnGameStartFinal();
        // The page must stand before the teams are set up, since SetHonorGamePlayer would
        // otherwise skip SetPlayers and the first score board without a sound.
        yield return StartPage();
        SetActiveIngameControl(false);
        SetHonorGamePlayer();
    }

    public override Commander? CreateCharacterSync(NetCharacter peer)
    {
        var character = base.CreateCharacterSync(peer);
        character?.HireCharacter = null;
        character?.EnableCommander(true);
        return character;
    }

    public override void InitCharacter(Commander character)
    {
        base.InitCharacter(character);
        // Swaps the usual death component for the one of this mode, after the base has initialized
        // the character.
        character.RemoveQXComponent<BattleDeathComponent>();
        character.AddQXComponent<QXCharActionPVPHonorDeath>();
    }

    public override void OnNetRemove(int sceneId, bool isImmediate)
    {
        base.OnNetRemove(sceneId, isImmediate);
        // Destroyed players are swept out too and count as departures. The id of a mere object,
        // such as a taken prop, matches no player and raises no warning by itself.
        var left = enemyCommanders.RemoveAll(player => player == null || player.NetworkSceneId == sceneId) + ourCommanders.RemoveAll(player => player == null || player.NetworkSceneId == sceneId);
        if (left > 0) PvpHonorhud?.DepartureWarning();
    }

    public void SetStartGame(DateTime end_Time) => StartRoutine(BattleStart(end_Time));

    /// <summary>Counts down, and lets everybody fight.</summary>
    public IEnumerator BattleStart(DateTime end_Time)
    {
        endTime = end_Time;
        // Whoever took longer to load than this client has come since the teams were set up.
        if (playerCommander) SetHonorGamePlayer();
        // The servers send only the end, so the start is reckoned back from it. With a limit of
        // 300 seconds and an end at 12:10:00, the battle starts at 12:05:00 and the countdown at
        // 12:04:57.9. If the message comes late, the waits below end at once.
        var start = end_Time - TimeSpan.FromSeconds(GetBaseValue()?.BattleTimeLimit ?? 0);
        while (NetworkDevice.Now < start - s_countdown) yield return null;
        PvpHonorhud?.ReadyCountGame();
        while (NetworkDevice.Now < start) yield return null;
        isProcessRound = true;
        SetActiveIngameControl(true);
        PvpHonorhud?.StartGame();
        PvpHonorhud?.ShowLinkHUD(eHUDName.ObjectHUD, true);
        foreach (var player in AllPlayers())
        {
            if (player != playerCommander) player.ShowHpGaugeUI(true);
            Drive(player, true);
        }
    }

    /// <summary>Points for somebody, and for his team.</summary>
    public void OnPvPHonorCharacterKill(List<PvPHonorBattleScore> scoreList, int attackerNetworkSceneId, eTeamType attackerTeam)
    {
        // An attacker without a line scores nothing, not even for his team, so the lines have to
        // be filled before the first points arrive.
        if (FindPlayerStat(attackerNetworkSceneId) is not { } line) return;
        foreach (var score in scoreList)
        {
            if (attackerTeam == PlayerTeamType) ourTeamScore += score.Score;
            else enemyTeamScore += score.Score;
            // Every entry brings its points, but only kills and assists are counted. A kill of 10
            // and a streak bonus of 5 add 15 to line and team, and one to KillPlayerCount.
            line.BattleScore += score.Score;
            if (score.ScoreType == ePvPHonorBattleScoreType.Kill) line.KillPlayerCount++;
            if (score.ScoreType == ePvPHonorBattleScoreType.Assist) line.AssistCount++;
        }
        if (playerCommander.Live()?.NetworkSceneId == attackerNetworkSceneId) PvpHonorhud?.OnPVPHonorCombatNotice(scoreList);
        UpdateScoreBoard();
    }

    /// <summary>
    /// FindPlayer gives null for somebody who has already left; the page accepts that for either
    /// side.
    /// </summary>
    public void OnPvPHonorCharacterDeath(int target_network_scene_id, int attacker_network_scene_id) =>
        PvpHonorhud?.OnPvPHonorCharacterDeath(FindPlayer(target_network_scene_id), FindPlayer(attacker_network_scene_id), PlayerTeamType);

    /// <summary>A player has taken a thing that strengthens.</summary>
    public void OnPropAbilityState(NetObject networkObject, int operatorNetworkSceneId, ePropState out_state)
    {
        // The name is found in two steps, from the object's table id to its ability and from there
        // to the buff group. If a step or the player is missing, nothing is announced.
        if (FindPlayer(operatorNetworkSceneId) is { } player && Ability.Map_.TryGetValue(networkObject.tblID, out var ability)
            && BuffGroupInfo.Map_.TryGetValue(ability.BuffGroupID, out var group)) PvpHonorhud?.OnPropAbilityState(player, TextExtension.GetText(group.GroupName));
    }

    public void OnGameResult(PvPHonorGameEnd game_end)
    {
        isProcessRound = IsInBattle = false;
        RemoveAllNaviTransform();
        SetActiveIngameControl(false);
        Ingame.AutoBattleMode = eAutoModeType.None;
        foreach (var player in AllPlayers()) Halt(player);
        // Halt switches off the behavior of bots alone, so the player's own commander needs this
        // call of his own.
        playerCommander.Live()?.AiController.Live()?.SetBehavior(false);
        PvpHonorhud?.UpdateResult(game_end, enemyCommanders, ourCommanders);
        reviverList.Clear();
        if (game_end.result == eGameResult.GameResult_Win) AppsFlyerController.Ins.Live()?.SendEventLog("af_contents_glory_win");
    }

    public Player? FindPlayer(int networkID) => AllPlayers().FirstOrDefault(player => player.NetworkSceneId == networkID);

    public UIPVPHonorResultData? FindPlayerStat(int networkID) =>
        enemyPlayerStatList.Find(line => line.network_scene_id == networkID) ?? ourPlayerStatList.Find(line => line.network_scene_id == networkID);

    public void UpdateScoreBoard() =>
        PvpHonorhud?.UpdateScoreBoard(ourTeamScore, enemyTeamScore, ourPlayerStatList, enemyPlayerStatList, playerCommander.Live()?.NetworkSceneId ?? -1);

    /// <summary>Marks a character as friend or foe.</summary>
    public void AttachHonorTeamEffect(Commander? character) => TeamMark.Show(character, PlayerTeamType, MarkSize);

    protected override void OnCreated()
    {
        base.OnCreated();
        IsCreateEnable = false;
    }

    /// <summary>
    /// Evaluated anew at each loop over the lists themselves, so a loop body must not add or remove
    /// players.
    /// </summary>
    private IEnumerable<Player> AllPlayers() => enemyCommanders.Concat(ourCommanders).Where(static player => player);

    /// <summary>
    /// Starts the board from zero: lists, lines and both totals are made anew, so it belongs before
    /// the first points. The own commander is set first, because PlayerTeamType, on which FillTeam
    /// relies, is read from him.
    /// </summary>
    internal void SetHonorGamePlayer()
    {
        (playerCommander, playerCommanderInfo) = (OwnPlayer.Current, OwnPlayer.Current?._peerInfo as NetPlayer);
        FillTeam(enemyCommanders, EPlayerKind.Enemy, isOwn: false);
        FillTeam(ourCommanders, EPlayerKind.Our, isOwn: true);
        PvpHonorhud?.SetPlayers(ourCommanders, enemyCommanders);
        (ourTeamScore, enemyTeamScore) = (0, 0);
        FillBoard(enemyPlayerStatList, enemyCommanders);
        FillBoard(ourPlayerStatList, ourCommanders);
        foreach (var player in ourCommanders) AttachHonorTeamEffect(player);
        UpdateScoreBoard();
        SetActiveIngameControl(true);
    }

    private void FillTeam(List<Player> team, EPlayerKind kind, bool isOwn)
    {
        team.Clear();
        // Reads as (same team) == isOwn: somebody of another team gives false == false and gets
        // into the enemy list, a teammate true == true into the own one.
        team.AddRange((Level.Instance.Live()?.CommanderMgr.Live()?.GetContainer(kind) ?? []).OfType<Player>().Where(player => player && player.characterTeam == PlayerTeamType == isOwn));
        // Players with the same battle_order keep the order of the container, as the sort is
        // stable.
        team.SortStably(static (one, other) => OrderOf(one).CompareTo(OrderOf(other)));
    }

    private void FillBoard(List<UIPVPHonorResultData> board, List<Player> team)
    {
        board.Clear();
        foreach (var player in team)
        {
            // Bots are kept still from the moment they are listed; BattleStart lets them go.
            Drive(player, false);
            board.Add(new UIPVPHonorResultData { playerName = player.DisplayName ?? "", network_scene_id = player.NetworkSceneId, team_type = player.characterTeam });
        }
    }

    /// <summary>
    /// Stops a player where he stands. One whom another client moves is also reset to his present
    /// place and heading, unless he is dead.
    /// </summary>
    private void Halt(Player player)
    {
        Drive(player, false);
        player.Movement.StopMoving();
        // What is still on its way from others ends here.
        if (!player.Stat.HasAuthority && !player.Battle.IsDeathState)
            player.NetworkSceneObject.Live()?.NetworkSceneTransform.ResetTransform(player.TF.Position, player.TF.WorldRotation.ToEuler().Y);
    }

    /// <summary>Lets somebody act whom this client plays, or keeps him still.</summary>
    private static void Drive(Player player, bool isOn)
    {
        // Both conditions are needed: people steer themselves, and a bot without authority here is
        // driven elsewhere.
        if (player is { isBot: true, Stat.HasAuthority: true }) player.AiController.Live()?.SetBehavior(isOn);
    }

    /// <summary>
    /// Whoever has no NetPlayer info counts as 0 and so comes before higher orders.
    /// </summary>
    private static byte OrderOf(Player player) => (player._peerInfo as NetPlayer)?.battle_order ?? 0;

    /// <summary>From the search to the end of the battle, over a change of scene.</summary>
    private sealed class MatchedPlayers
    {
        public List<PvPRankingWithLadderPoint> Ladder { get; } = [];
    }
}
