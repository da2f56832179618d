using System.Numerics;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Explains a guardian's skill: as it is, and as it will be a level higher. Of a guardian that nobody has, all levels.</summary>
public sealed partial class UIGuardianSkillTooltipWidget : UIWidget
{
    private const int ActiveText = 200117, PassiveText = 200118;
    private const float MostHeight = 190;

    [Authored] private ToolTipComponent _toolTip = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _kind = null!;

    /// <summary>Its first child is copied for each level.</summary>
    [Authored] private Transform _levels = null!;

    /// <summary>Around the levels, which scroll when there are many.</summary>
    [Authored] private ScrollView _room = null!;
    [Authored] private SceneObject objPassiveLearnConditions = null!;
    [Authored] private RectOutsideTouchDownEvent _outside = null!;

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
        Canvas.UpdateAll();
        _room.Rect.SetHeight(MathF.Min(_room.Content.Size.Y, MostHeight));
        _room.VerticalPosition = 1;
        _toolTip.ShowToolTip(pos, null, 0);
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        _outside.onFinished.Set(() => OnClose(false));
    }

    private static IEnumerable<int> LevelsOf(UIGuardianSkillData skill) => skill.isPreview
        ? Enumerable.Range(1, skill.maxSkillLevel)
        : Enumerable.Range(skill.skillLevel, 2).Where(level => level >= 1 && level <= skill.maxSkillLevel);
}
