using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A boss's health at the upper edge, with what it is casting and how long its rage still lasts.</summary>
public partial class BossHpGaugeWidget : HpGaugeWidget
{
    private const float Nearly = 0.01f;

    /// <summary>Shares of the gap that close in a second.</summary>
    private const float DelaySpeed = 3;

    [Authored] private Slider hpGaugeSlider = null!;

    /// <summary>Comes after with what was lost.</summary>
    [Authored] private Slider hpGaugeDelaySlider = null!;
    [Authored] private TextGraphic hpPercent = null!;
    [Authored] private TextGraphic linkLevelTxt = null!;

    /// <summary>The sign of the danger, or that of the rage.</summary>
    [Authored] private Image linkIcon = null!;

    private float _shownShare = -1;

    protected override void InitTargetCharacterInfo()
    {
        EndOutrage();
        if (TargetCharacter.Live() is not { } boss) return;
        var style = GetLevelGapInfo() ?? new LevelGapInfo();
        Write(displayNameLabel, Engine.Text.Markup.Plain(boss.DisplayName ?? ""));
        Write(linkLevelTxt, StringUtil.Format(Global.DataManager.LevelStringFormatWithArgument1(), style.showLevel ? boss.Stat.level : "?"));
        if (displayNameLabel) displayNameLabel.Color = style.color;
        linkLevelTxt.Color = style.color;
        linkIcon.ShowSprite(style.icon);
        _shownShare = -1;
        hpGaugeDelaySlider.Value = Gauges.HealthShare(boss.Battle);
        ShowLayer(boss.Battle);
        UpdateShield();
    }

    protected override void UpdateForTargetCharacter(Commander target, CharacterBattle battle)
    {
        UpdateOutrage(target);
        UpdateCasting(battle);
        var share = Gauges.HealthShare(battle);
        if (share != _shownShare)
        {
            _shownShare = hpGaugeSlider.Value = share;
            Write(hpPercent, NumberTexts.OfPercent(TargetHpGaugeWidget.PercentOf(share)));
        }
        var gap = share - hpGaugeDelaySlider.Value;
        if (gap != 0) hpGaugeDelaySlider.Value = MathF.Abs(gap) > Nearly ? hpGaugeDelaySlider.Value + gap * MathF.Min(1, Clock.Delta * DelaySpeed) : share;
    }
}
