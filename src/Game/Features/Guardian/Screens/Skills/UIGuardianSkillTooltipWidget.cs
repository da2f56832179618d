using System.Numerics;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Explains a guardian's skill: as it is, and as it will be a level higher. Of a guardian that nobody has, all levels.</summary>
public sealed partial class UIGuardianSkillTooltipWidget : UIWidget
{
    private const int ActiveText = 200117, PassiveText = 200118;

    [Authored] private ToolTipComponent _toolTip = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _kind = null!;

    /// <summary>Its first child is copied for each level.</summary>
    [Authored] private Transform _levels = null!;
    [Authored] private SceneObject objPassiveLearnConditions = null!;

    /// <summary>What belongs to the tooltip, for whoever closes himself when the player presses beside him.</summary>
    public Rect Box => _toolTip.Rect;

    public void SetToolTip(Vector3 pos, UIGuardianSkillData guardianSkillData)
    {
        var skill = guardianSkillData;
        _name.Text = TextExtension.GetText(skill.nameTxtId);
        _kind.SetText(skill.isActiveSkill ? ActiveText : PassiveText);
        using (var rows = new PooledRows<UIGuardianSkillLevelInfo>(_levels))
            foreach (var level in LevelsOf(skill)) rows.Next().Fill(skill, level);
        objPassiveLearnConditions.Show(skill is { isActiveSkill: false, isLearn: false, isPreview: false });
        _toolTip.ShowToolTip(pos, () => OnClose(false), 0);
    }

    private static IEnumerable<int> LevelsOf(UIGuardianSkillData skill) => skill.isPreview
        ? Enumerable.Range(1, skill.maxSkillLevel)
        : Enumerable.Range(skill.skillLevel, 2).Where(level => level >= 1 && level <= skill.maxSkillLevel);
}
