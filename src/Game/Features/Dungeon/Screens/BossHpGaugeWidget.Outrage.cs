/*
 * Counts down the time a battle phase allows. While nothing runs, UpdateOutrage watches for a new
 * phase and BeginOutrage starts the clock if that phase has a countdown; afterwards each call
 * takes off the frame's time until EndOutrage hides the sign.
 */
using Engine.Tweens;
using Engine.UI;
using UIExtension;
using AI;

namespace Game;

// In some phases the boss has to fall before a time is over.
public partial class BossHpGaugeWidget
{
    /// <summary>From then on the time is pressing.</summary>
    private const float LastSeconds = 6;

    [Authored] private SceneObject linkOutRage = null!;
    [Authored] private Slider linkOutRageGauge = null!;
    [Authored] private TweenScale linkOutRageGaugeTweenScale = null!;
    [Authored] private TextGraphic linkOutRageTime = null!;
    [Authored] private TextGraphic linkOutRageMessage = null!;
    [Waiting("The sign stays the same.")]
    [Authored] private Sprite? outrageIcon;

    private bool outRageStarted;
    private BattlePhase? currentPhase;
    private float outrageTimer;
    private float outrageTime;
    /// <summary>
    /// The last value written; -1 matches no time, so the first one is shown.
    /// </summary>
    private int _shownHundredths = -1;

    private void UpdateOutrage(Commander boss)
    {
        if (!outRageStarted)
        {
            // A phase is remembered even without a countdown, and stays remembered after its end,
            // so the same phase does not start the clock twice in a row.
            if (boss.AiController.Live()?.CurrentBattlePhase is not { } phase || phase == currentPhase) return;
            currentPhase = phase;
            if (phase.OutrageTimeCountdown > 0) BeginOutrage(phase);
            return;
        }
        outrageTimer = MathF.Max(outrageTimer - Clock.Delta, 0);
        if (outrageTimer <= 0)
        {
            EndOutrage();
            return;
        }
        ShowTime();
        linkOutRageGauge.Value = outrageTimer / outrageTime;
        // BeginOutrage turns the tween off; once enabled here it is left to run, for a rewind in
        // each frame would hold it at its start.
        if (outrageTimer >= LastSeconds || linkOutRageGaugeTweenScale.Enabled) return;
        linkOutRageGaugeTweenScale.Enabled = true;
        linkOutRageGaugeTweenScale.Rewind();
        linkOutRageGaugeTweenScale.Play();
    }

    private void BeginOutrage(BattlePhase phase)
    {
        (outRageStarted, outrageTime, outrageTimer) = (true, phase.OutrageTimeCountdown, phase.OutrageTimeCountdown);
        linkOutRage.SetActive(true);
        linkOutRageMessage.Text = phase.outrageWord;
        linkOutRageTime.Text = "";
        linkOutRageGauge.Value = 1;
        linkOutRageGaugeTweenScale.Enabled = false;
        if (outrageIcon) linkIcon.ShowSprite(outrageIcon);
    }

    private void EndOutrage()
    {
        outRageStarted = false;
        linkOutRage.SetActive(false);
    }

    /// <summary>Seconds and hundredths, written only when they have changed.</summary>
    private void ShowTime()
    {
        // The fraction is cut off, not rounded: 5.239 seconds give 523, written as 05:23.
        var hundredths = (int)(outrageTimer * 100);
        if (hundredths == _shownHundredths) return;
        _shownHundredths = hundredths;
        linkOutRageTime.Text = $"{hundredths / 100:D2}:{hundredths % 100:D2}";
    }
}
