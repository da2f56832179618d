/*
 * Shows name, icon and health of one watched player. Init picks the player and fills the panel,
 * and each frame then reads the health anew through Gauges.HealthShare. Name and icon stay as they
 * were at Init.
 */
using Engine.UI;
using TBL.PlayerTable;

namespace Game;

/// <summary>The health of a player whom others watch.</summary>
[Waiting("Nobody watches the battles of others.")]
public partial class UIObserverTargetHpGaugeWidget : Component
{
    [Authored] private Image? characterIcon;
    [Authored] private Slider? hpGaugeSlider;
    [Authored] private TextGraphic? _displayNameLabel;

    private Commander? _targetPlayer;

    public void Init(Commander? commander)
    {
        // A null commander leaves the panel with the player it already has.
        if (commander == null) return;
        _targetPlayer = commander;
        if (characterIcon && Array.Find(Character.Array_, row => row.ClassType == commander.characterClass) is { } row)
            characterIcon.Sprite = Global.UIManager.GetIconSprite(row.ClassBigIcon, true);
        if (_displayNameLabel) _displayNameLabel.Text = Engine.Text.Markup.Plain(commander.displayName ?? "");
        ShowHealth();
    }

    protected override void OnFrame() => ShowHealth();

    private void ShowHealth()
    {
        if (hpGaugeSlider && _targetPlayer.Live()?.Battle is { } battle) hpGaugeSlider.Value = Gauges.HealthShare(battle);
    }
}
