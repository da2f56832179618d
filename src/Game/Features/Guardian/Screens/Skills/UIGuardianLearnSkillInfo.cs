/*
 * Fills one row with a skill's icon, name, kind and level texts. The three public methods cover a
 * new active skill, a new passive and a skill that rose a level, and all end in Fill. The first
 * two look the skill up by its table id, while the third takes data already prepared.
 */
using Engine.UI;
using TBL.Guardian;
using UIExtension;

namespace Game;

/// <summary>Announces what a guardian has learnt.</summary>
public sealed partial class UIGuardianLearnSkillInfo : UIComponent
{
    private const int LevelText = 700240, LearntText = 700781, ActiveText = 200117, PassiveText = 200118;

    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _kind = null!;
    [Authored] private TextGraphic _before = null!;
    [Authored] private SceneObject _arrow = null!;
    [Authored] private TextGraphic _after = null!;

    public void SetLearnNewActiveSkill(int activeTableId)
    {
        // An unknown id leaves the row showing whatever it showed before.
        if (Active.Map_.TryGetValue(activeTableId, out var row)) Fill(row.ActiveIconResourcePath, row.ActiveName, ActiveText, "", "");
    }

    /// <param name="passiveTableId">The skill at its level.</param>
    public void SetLearnNewPassiveSkill(int passiveTableId)
    {
        if (Passive.Map_.TryGetValue(passiveTableId, out var row)) Fill(row.PassiveIconResourcePath, row.PassiveName, PassiveText, "", TextExtension.GetText(LearntText, row.Level));
    }

    /// <summary>
    /// Name, icon and kind come from prev; next gives only its level.
    /// </summary>
    public void SetSkillLevelUp(UIGuardianSkillData prev, UIGuardianSkillData next) => Fill(
        prev.iconName, prev.nameTxtId, prev.isActiveSkill ? ActiveText : PassiveText, TextExtension.GetText(LevelText, prev.skillLevel), TextExtension.GetText(LevelText, next.skillLevel));

    private void Fill(string icon, int name, int kind, string before, string after)
    {
        _icon.ShowSprite(Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, icon, true));
        _name.Text = TextExtension.GetText(name);
        _kind.SetText(kind);
        (_before.Text, _after.Text) = (before, after);
        // The arrow needs an earlier level to point from, so a newly learnt skill has none.
        _arrow.Show(before.Length > 0);
    }
}
