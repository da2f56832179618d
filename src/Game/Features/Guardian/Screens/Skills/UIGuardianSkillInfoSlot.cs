/*
 * Draws a skill's icon, level and lock, and opens its tooltip when pressed. SetSkillInfo remembers
 * the skill for the press, then draws it through SetBaseSkillInfo.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A guardian's skill. A press explains it.</summary>
public sealed partial class UIGuardianSkillInfoSlot : UIComponent
{
    private const int LevelText = 700240;

    [Authored] private Image _icon = null!;
    [Authored] private SceneObject _level = null!;
    [Authored] private TextGraphic _levelText = null!;
    [Authored] private SceneObject _locked = null!;
    [Authored] private Button _button = null!;
    private UIGuardianSkillData? _skill;

    /// <summary>Runs after the explanation was opened.</summary>
    public Action? OnClicked { get; set; }

    /// <summary>Shows a skill that a press explains.</summary>
    public void SetSkillInfo(UIGuardianSkillData skill)
    {
        _skill = skill;
        SetBaseSkillInfo(skill);
    }

    /// <summary>
    /// Draws without remembering the skill: a press still explains the one last given to
    /// SetSkillInfo, or does nothing if there was none.
    /// </summary>
    public void SetBaseSkillInfo(UIGuardianSkillData skill)
    {
        // An active skill shows no level, and a preview shows neither level nor lock, even at
        // level 0.
        _level.Show(skill is { isActiveSkill: false, isLearn: true, isPreview: false });
        _levelText.SetText(LevelText, skill.skillLevel);
        _locked.Show(skill is { isLearn: false, isPreview: false });
        _icon.ShowSprite(Global.UIManager.GetIconSpriteAtlas(Const.Atlas.Hud, skill.iconName, true));
    }

    protected override void OnCreated() => _button.OnClick.Set(() =>
    {
        if (_skill is not { } skill) return;
        Global.UIManager.OpenGuardianSkillTooltip(Transform.Position, skill);
        OnClicked?.Invoke();
    });
}
