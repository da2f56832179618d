/*
 * Fills the detail panel of one skill from whichever ISkillSource it is given, so cast and passive
 * skills share it. Show stores the source and skill and writes the texts for the level held;
 * ShowStep then picks a level and writes its gain, its mark and the skill it opens. ShowStep and
 * Refresh both end in RefreshNeeds, which compares that level with the player record and sets up
 * the raise button. Show has to come first, because the others work on the fields it stores.
 */
using System.Globalization;
using DB;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>What a skill does, and what a level of it would add and take.</summary>
public sealed partial class SkillDetails : UIComponent
{
    private const int LevelText = 200000, NeedsSkillText = 200730, OpensText = 928000025, LearnText = 928000010, RaiseText = 928000009;

    [Authored] private Image? _icon;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _level = null!;
    [Authored] private ScrollView? _scroll;
    [Authored] private TextGraphic _text = null!;
    [Authored] private UISkillLevelInfo? _levels;
    [Authored] private TextGraphic _stepLevel = null!;
    [Authored] private TextGraphic _gain = null!;

    /// <summary>What the shown level is good for.</summary>
    [Authored] private Image _mark = null!;

    /// <summary>The skill that can be learnt from the shown level on.</summary>
    [Authored] private SceneObject _opens = null!;
    [Authored] private Image _opensIcon = null!;
    [Authored] private TextGraphic _opensName = null!;

    /// <summary>The skill that has to be learnt before.</summary>
    [Authored] private TextGraphic _needsSkill = null!;
    [Authored] private TextGraphic _needsLevel = null!;
    [Authored] private TextGraphic _needsPoints = null!;
    [Authored] private TextGraphic _needsGold = null!;
    [Authored] private SceneObject _needs = null!;

    /// <summary>The shown level has been learnt already.</summary>
    [Authored] private SceneObject _learnt = null!;
    [Authored] private Button _btnRaise = null!;
    [Authored] private TextGraphic _raiseLabel = null!;

    private ISkillSource _source = ISkillSource.Active;
    /// <summary>
    /// 0 until the first Show that finds a look, which is how Refresh knows that there is nothing
    /// to redraw.
    /// </summary>
    private int _skill;
    private int _shownLevel;
    private Action<int> _onLevel = static _ => { };

    public Button BtnRaise => _btnRaise;

    /// <param name="onLevel">A level of the way was tapped.</param>
    internal void Show(ISkillSource source, int skill, Action<int> onLevel)
    {
        // A skill without a look leaves the panel and its stored skill as they were.
        if (source.LookOf(skill) is not { } look) return;
        (_source, _skill, _onLevel) = (source, skill, onLevel);
        // A skill not yet learnt is described as at level 1.
        var held = Math.Max(1, source.HeldLevel(skill));
        _icon.Live()?.ShowSprite(look.Sprite);
        _name.Text = look.Name;
        _level.Text = TextExtension.GetText(LevelText, held);
        _text.Text = source.Describe(skill, held);
        if (_scroll) _scroll.VerticalPosition = 1;
        _levels.Live()?.Show(source, skill, onLevel);
    }

    public void ShowStep(int level)
    {
        _shownLevel = level;
        _stepLevel.Text = TextExtension.GetText(LevelText, level);
        _gain.Text = _source.DescribeGain(_skill, level);
        var step = _source.StepOf(_skill, level);
        _mark.Owner.SetActive(step is { Mark.Length: > 0 });
        _mark.Sprite = step?.MarkSprite;
        // A level that opens nothing, or a skill without a look, gives null here, and the lines
        // below then hide the block and empty its name.
        var opened = step is { Opens: > 0 } ? _source.LookOf(step.Value.Opens) : null;
        _opens.SetActive(opened is not null);
        _opensIcon.ShowSprite(opened?.Sprite);
        _opensName.Text = opened is null ? "" : TextExtension.GetText(OpensText, opened.Name);
        _levels.Live()?.Choose(level);
        RefreshNeeds();
    }

    /// <summary>The character may have risen, or have more or less than before.</summary>
    public void Refresh()
    {
        if (_skill != 0) _levels.Live()?.Show(_source, _skill, _onLevel);
        RefreshNeeds();
    }

    /// <summary>
    /// Compares held and shown level. With 3 held, level 3 shows as learnt, level 4 shows its needs
    /// and, if the skill is open, the button, and level 5 shows its needs alone.
    /// </summary>
    private void RefreshNeeds()
    {
        // A level without a row leaves the needs as they were last written.
        if (_source.StepOf(_skill, _shownLevel) is not { } step) return;
        var (player, held) = (RecordHost.Player, _source.HeldLevel(_skill));
        var isOpen = _source.IsOpen(_skill);
        _learnt.Show(held >= _shownLevel);
        _needs.Show(held < _shownLevel);
        Write(_needsLevel, step.LearnLevel, player.character.level >= step.LearnLevel);
        Write(_needsPoints, step.Points, player.GetRemainSkillPoint() >= step.Points);
        Write(_needsGold, step.Gold, player.GetCostType(eCostType.Gold) >= step.Gold);
        // The skill required before is named only for levels still to be learnt; its colour tells
        // whether that condition is met.
        var opener = held < _shownLevel ? _source.OpenerOf(_skill) : null;
        _needsSkill.Owner.SetActive(opener is not null);
        if (opener is { } other) _needsSkill.Text = TextExtension.GetText(NeedsSkillText, _source.LookOf(other.Skill)?.Name ?? "", other.Level);
        _needsSkill.Color = isOpen ? Palette.Good : Palette.Danger;
        _btnRaise.Owner.SetActive(_shownLevel == held + 1 && isOpen);
        // Visible means that this is the next level of an open skill; pressable also asks for
        // character level, points and gold. CanRaise tests the level after the held one, which is
        // the shown one whenever the button is visible.
        _btnRaise.Interactable = _source.CanRaise(_skill);
        _raiseLabel.Text = TextExtension.GetText(held == 0 ? LearnText : RaiseText);
    }

    /// <summary>
    /// Groups thousands the same way in each language, so 12500 reads "12,500", and colours the
    /// number by whether the need is met.
    /// </summary>
    private static void Write(TextGraphic label, int value, bool isMet)
    {
        label.Text = value.ToString("n0", CultureInfo.InvariantCulture);
        label.Color = isMet ? Palette.Text : Palette.Danger;
    }
}
