/*
 * Shows the skill in use as a bar that empties while the cast runs down. UpdateCasting compares
 * that skill with castingInfo, so the bar and its name are touched only when a cast begins,
 * changes or ends.
 */
using Engine.UI;

namespace Game;

// What the boss is about to do.
public partial class BossHpGaugeWidget
{
    [Authored] private SceneObject bossCastingBar = null!;
    [Authored] private Image bossCastingGauge = null!;

    /// <summary>Runs along with the end of the bar.</summary>
    [Authored] private Image? bossCastingGaugeExSprite;
    [Authored] private TextGraphic bossCastingSkillName = null!;

    private Skill? castingInfo;

    private void UpdateCasting(CharacterBattle battle)
    {
        var skill = battle.GetCurrentUsingSkill(0);
        // The pattern also refuses a missing skill and a casting time of zero, so the division
        // below has a positive divisor.
        if (skill is not { RemainCastingTime: > 0, Info._tblSkill: { CastingType: true, castingTime: > 0 and var whole } })
        {
            if (castingInfo is null) return;
            castingInfo = null;
            bossCastingBar.SetActive(false);
            return;
        }
        if (castingInfo != skill)
        {
            castingInfo = skill;
            bossCastingBar.SetActive(true);
            bossCastingSkillName.Text = skill.Info.skillName;
        }
        bossCastingGauge.FillAmount = skill.RemainCastingTime / whole;
        if (bossCastingGaugeExSprite is not { Rect: var tip }) return;
        var room = bossCastingGauge.Rect;
        // With a left edge of -100, a width of 200 and a fill of 0.25, the tip stands at -50.
        tip.LocalPosition = tip.LocalPosition with { X = room.Min.X + bossCastingGauge.FillAmount * room.Width };
    }
}
