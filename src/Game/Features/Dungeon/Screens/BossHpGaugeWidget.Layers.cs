using Engine.UI;

namespace Game;

// The stronger the boss, the darker the colour of its gauge.
public partial class BossHpGaugeWidget
{
    /// <summary>So much health to each colour.</summary>
    [Authored] private int LayerSpriteChangeUnit = 4000;

    /// <summary>From the weakest to the strongest.</summary>
    [Authored] private Sprite[] hpLayerSprite = [];
    [Authored] private Sprite[] hpDelayLayerSprite = [];
    [Waiting("The bar changes its colour, not its picture.")]
    [Authored] private Image? hpGaugeSprite;
    [Waiting("The bar changes its colour, not its picture.")]
    [Authored] private Image? hpGaugeDelaySprite;

    private void ShowLayer(CharacterBattle battle)
    {
        var layer = Math.Clamp(((int)battle.HealthPoint - 1) / Math.Max(1, LayerSpriteChangeUnit), 0, 4);
        if (hpGaugeSprite && layer < hpLayerSprite.Length) hpGaugeSprite.Sprite = hpLayerSprite[layer];
        if (hpGaugeDelaySprite && layer < hpDelayLayerSprite.Length) hpGaugeDelaySprite.Sprite = hpDelayLayerSprite[layer];
    }
}
