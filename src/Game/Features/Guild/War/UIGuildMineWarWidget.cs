/*
 * Sets up the board, runs its work for each frame and writes the score. OnLateUpdate ages the log
 * lines, then calls UpdateScoreBoard, which rewrites the texts only when a number made from time
 * and minerals has changed. The totals are read from the shared GuildManager.MineWarInfo;
 * AddMineralLog only shows a side's gain and does not add it there. Events are heard only while
 * the board is enabled.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>The board over a mine war: what both sides have gathered, the time that is left, and who of the own side still stands.</summary>
public sealed partial class UIGuildMineWarWidget : UIHUD
{
    private const int Countdown = 62000006;

    [Authored] private TextGraphic _attackTitle = null!;
    [Authored] private TextGraphic _attackPoint = null!;
    [Authored] private RisingGains _attackAddPoint = null!;
    [Authored] private TextGraphic _defenseTitle = null!;
    [Authored] private TextGraphic _defensePoint = null!;
    [Authored] private RisingGains _defenseAddPoint = null!;
    [Authored] private TextGraphic _remainTime = null!;
    [Authored] private TextGraphic _targetMineral = null!;
    [Authored] private Button _showRankBtn = null!;

    private double _lastScoreBoardUpdateTime;

    private static GuildManager.MineWarState War => GuildManager.MineWarInfo;

    public override void InitializeHUD()
    {
        _showRankBtn.OnClick.Set(OnClick_ShowRank);
        // Fills the list of free slots, without which TakeSlot would find neither a free line nor
        // an old one.
        InitLog();
        InitGuildSlide();
        UpdateGuildMemberState();
        IsActive = true;
    }

    public override void OnLateUpdate(float deltaTime)
    {
        base.OnLateUpdate(deltaTime);
        UpdateLogSlot(deltaTime);
        UpdateScoreBoard();
    }

    /// <summary>A side has gained something.</summary>
    public void AddMineralLog(string name, eTeamType team, int mineral)
    {
        if (team == War._attackTeam) _attackAddPoint.Show(mineral);
        else if (team == War._defenseTeam) _defenseAddPoint.Show(mineral);
        UpdateScoreBoard();
    }

    public void OnClick_ShowRank() => Global.UIManager.OpenUI<UIGuildMineWarScore>(false);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // While time is left the compared number is at least 1, so 0 makes the next update write
        // the board.
        _lastScoreBoardUpdateTime = 0;
        Listen(true);
        // Most of them came while the board was still hidden.
        UpdateGuildMemberState();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Listen(false);
    }

    private void Listen(bool on)
    {
        if (Global.EventTriggerManager is not { } bus) return;
        bus.Hear(on, QXEventTriggerType.Add, PlayerJoinOrRemoveHandler);
        bus.Hear(on, QXEventTriggerType.Remove, PlayerJoinOrRemoveHandler);
        bus.Hear(on, QXEventTriggerType.SetState, PlayerSetStateHandler);
    }

    /// <summary>Written once in each second, and whenever somebody gains something.</summary>
    private void UpdateScoreBoard()
    {
        var now = NetworkDevice.Now;
        var left = MineWarTimes.ScheduledEnd - now;
        // Packs the seconds, rounded up, and both sides' minerals into one number: 90.2 seconds
        // left, with 120 for the attackers and 50 for the defenders, give 91 + (120 + 500,000) *
        // 100,000 = 50,012,000,091. Past the end it stays 0.
        var state = left.TotalSeconds < 0 ? 0 : Math.Ceiling(left.TotalSeconds) + (War._attackMineral + War._defenseMineral * 10000.0) * 100000;
        if (state == _lastScoreBoardUpdateTime) return;
        _lastScoreBoardUpdateTime = state;
        _remainTime.Text = MineWarTimes.Text(left < TimeSpan.Zero ? TimeSpan.Zero : left);
        _targetMineral.Text = $"{MineWarTimes.Rules.GoalMineral:N0}";
        (_attackTitle.Color, _defenseTitle.Color) = (MineWarColors.Of(War._attackTeam), MineWarColors.Of(War._defenseTeam));
        Write(_attackPoint, War._isAttackTeamStart, War._isAttackTeamSurren, War._attackMineral, War._attackStartSurrenTime, War._attackSurrenTime);
        Write(_defensePoint, War._isDefenseTeamStart, War._isDefenseTeamSurren, War._defenseMineral, War._defenseStartSurrenTime, War._defenseSurrenTime);

        void Write(TextGraphic point, bool isStarted, bool givesUp, int gathered, DateTime startUntil, DateTime backUntil)
        {
            // Only a side that has started and is not giving up shows its minerals; otherwise a
            // countdown takes their place.
            if (isStarted && !givesUp)
            {
                point.Text = $"{gathered:N0}";
                return;
            }
            // A side not yet started counts down to startUntil, one that gives up to backUntil. 75
            // seconds come out as 1 and 15, a time already past as 0 and 0.
            var wait = (isStarted ? backUntil : startUntil) - now;
            if (wait < TimeSpan.Zero) wait = TimeSpan.Zero;
            point.SetText(Countdown, wait.Minutes, wait.Seconds);
        }
    }
}
