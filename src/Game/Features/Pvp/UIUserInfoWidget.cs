/*
 * Fills a card with one player's identity and, on request, with the figures of a finished battle.
 * Setting TargetPeer, directly or through TargetCharacter, draws the identity once. Rank, loading
 * gauge and battle figures are pushed in by separate calls that do not depend on the target. A
 * callback given to SetUpdateFunc runs each frame while a target is set, for values that keep
 * changing.
 */
using Engine.UI;
using MultiGame;
using TBL.PlayerTable;

namespace Game;

/// <summary>A player as a card: in a line-up, or with what he has done in a battle. Everything on it may be missing.</summary>
[Waiting("Everything on the card may be missing.")]
public sealed partial class UIUserInfoWidget : Component
{
    private const int NotRanked = -1;

    [Authored] private Image? characterIcon;
    [Authored] private TextGraphic? displayNameLabel;
    [Authored] private TextGraphic? displayGuildNameLabel;
    [Authored] private TextGraphic? displayBattlePowerLabel;
    [Authored] private TextGraphic? displayBattleOrderLabel;
    [Authored] private TextGraphic? displayKillCountLabel;
    [Authored] private TextGraphic? displayTotalDamageLabel;
    [Authored] private TextGraphic? displayTatalRecvDamageLabel;
    [Authored] private TextGraphic? displayRankingLabel;
    [Authored] private TextGraphic? displayRankMoveLabel;
    [Authored] private SceneObject? displayRankUp;
    [Authored] private SceneObject? displayRankDown;
    [Authored] private SceneObject? displayTeamRed;
    [Authored] private SceneObject? displayTeamBlue;
    [Authored] private Slider? displaySlider;
    [Authored] private Slider? displayDamageSlider;
    [Authored] private Slider? displayRecvDamageSlider;

    /// <summary>Marks the own player.</summary>
    [Authored] private SceneObject? playerCommander;

    private Action<NetPlayer, UIUserInfoWidget>? updateFunc;

    public Player TargetCharacter
    {
        // A peer that is not a NetPlayer becomes null here, which clears the target.
        set => TargetPeer = value._peerInfo as NetPlayer;
    }

    public NetPlayer? TargetPeer
    {
        get;
        set
        {
            // Setting the same player again draws nothing; after a change in that player's data,
            // call InitTargetCharacterInfo directly.
            if (field == value) return;
            field = value;
            InitTargetCharacterInfo();
        }
    }

    public void InitTargetCharacterInfo()
    {
        // Without a target the card keeps what it showed before; clearing TargetPeer does not
        // empty it.
        if (TargetPeer is not { } player) return;
        // If no character row matches the player's tblID, the icon stays as it was.
        if (characterIcon && Array.Find(Character.Array_, row => (int)row.ClassType == player.tblID) is { } row)
            characterIcon.Sprite = Global.UIManager.GetIconSprite(row.ClassBigIcon, pooling: true);
        Write(displayNameLabel, Engine.Text.Markup.Plain(player.Name));
        Write(displayGuildNameLabel, "");
        Write(displayBattlePowerLabel, $"{player.CharacterInfo?.BattlePower ?? 0:n0}");
        Write(displayBattleOrderLabel, player.battle_order.ToString());
        // Without a running level or battle manager the right side is null, so the mark stays
        // hidden.
        playerCommander.Show(player == Level.Instance.Live()?.BaseGameMgr.Live()?.MyPlayerPeer);
        displayTeamRed.Show(player.team_type == eTeamType.Red);
        displayTeamBlue.Show(player.team_type == eTeamType.Blue);
    }

    public void SetRank(string rankStr) => Write(displayRankingLabel, rankStr);

    public void UpdateLoadingGauge(float gauge) => Fill(displaySlider, gauge);

    public void SetUpdateFunc(Action<NetPlayer, UIUserInfoWidget>? func) => updateFunc = func;

    /// <param name="maxTotalDamage">The most that anybody has dealt; its gauge is full.</param>
    public void SetGameResultStat(GameResultStat game_result_stat, PVPHonorPlayerStat playerStat, int maxTotalDamage, int maxTotalReceiveDamage)
    {
        Write(displayTotalDamageLabel, game_result_stat.TotalDamage.ToString());
        Write(displayTatalRecvDamageLabel, playerStat.TotalReceiveDamage.ToString());
        Write(displayKillCountLabel, playerStat.KillPlayerCount.ToString());
        // The cast keeps the fraction that integer division would drop: 250 of 1000 fills 0.25.
        // Math.Max avoids dividing by zero when nobody has dealt damage.
        Fill(displayDamageSlider, (float)game_result_stat.TotalDamage / Math.Max(1, maxTotalDamage));
        Fill(displayRecvDamageSlider, (float)playerStat.TotalReceiveDamage / Math.Max(1, maxTotalReceiveDamage));
        // Who had no rank has risen by the one that he has now.
        var move = playerStat.old_rank != NotRanked ? playerStat.old_rank - playerStat.new_rank : playerStat.new_rank == NotRanked ? 0 : playerStat.new_rank;
        Write(displayRankingLabel, playerStat is { old_rank: NotRanked, new_rank: NotRanked } ? "-" : playerStat.new_rank.ToString());
        // A smaller rank number is better, so going from 5 to 3 gives 2 and the up mark; going
        // from 3 to 5 gives -2, written as 2 beside the down mark.
        Write(displayRankMoveLabel, move == 0 ? "-" : Math.Abs(move).ToString());
        displayRankUp.Show(move > 0);
        displayRankDown.Show(move < 0);
    }

    protected override void OnFrame()
    {
        // Passing null to SetUpdateFunc stops these calls.
        if (updateFunc is { } update && TargetPeer is { } player) update(player, this);
    }

    private static void Write(TextGraphic? label, string text)
    {
        if (label) label.Text = text;
    }

    private static void Fill(Slider? slider, float value)
    {
        if (slider) slider.Value = value;
    }
}
