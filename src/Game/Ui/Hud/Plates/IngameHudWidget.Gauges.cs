using Engine.UI;

namespace Game;

// What the character can still bear, and how far somebody has come with helping it up.
public sealed partial class IngameHudWidget
{
    [Authored] private SceneObject hpGauge = null!;
    [Authored] private Image _hpFill = null!;

    /// <summary>The fill of a character that is dead, and of one that is whole.</summary>
    [Authored] private float _gaugeMinRatio;
    [Authored] private float _gaugeMaxRatio = 1;
    [Authored] private Slider shieldSlider = null!;
    [Authored] private Rect shieldUnitParent = null!;
    [Authored] private SceneObject revivieGaugeObj = null!;
    [Authored] private Image _reviveFill = null!;

    /// <summary>Nobody needs to be told of the help that he gets himself.</summary>
    public void ShowRecoveryGauge(bool showRecoveryGauge)
    {
        if (Owner.Live() is not { } owner || owner.IsMyPlayerCommander()) return;
        _showRecoveryGauge = showRecoveryGauge;
        _reviveFill.FillAmount = 0;
        revivieGaugeObj.Show(showRecoveryGauge);
    }

    private void UpdateHpGauge()
    {
        if (!_showHpGauge || _hpFill == null || Owner.Live() is not { Battle: { } battle }) return;
        _hpFill.FillAmount = battle.MaxHealthPoint < 1 ? 0 : float.Lerp(_gaugeMinRatio, _gaugeMaxRatio, Gauges.HealthShare(battle));
        Gauges.ShowShield(battle, shieldSlider, shieldUnitParent);
    }

    private void UpdateReviveGauge(Commander owner)
    {
        if (_reviveFill && owner.Battle.reviveHelpTime > 0) _reviveFill.FillAmount += Clock.Delta / owner.Battle.reviveHelpTime;
    }
}
