using System.Globalization;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A level on the way of a skill.</summary>
public sealed partial class UISkillLevelSlotContainer : UIComponent
{
    private const int MostText = 110268;

    [Authored] private Button _button = null!;
    [Authored] private TextGraphic _label = null!;

    /// <summary>It has been learnt.</summary>
    [Authored] private SceneObject _held = null!;

    /// <summary>The character stands here: the skill itself, in place of the number.</summary>
    [Authored] private Image _here = null!;

    /// <summary>What the level is good for.</summary>
    [Authored] private Image _mark = null!;

    /// <summary>It is the next one, and can be learnt now.</summary>
    [Authored] private SceneObject _learnable = null!;

    /// <summary>Its needs are shown.</summary>
    [Authored] private SceneObject _chosen = null!;

    /// <summary>The skill that it opens.</summary>
    [Authored] private Image _opened = null!;

    private int _level;

    internal void Fill(ISkillSource source, int skill, int level, Action<int> onTap)
    {
        var held = source.HeldLevel(skill);
        _level = level;
        _button.OnClick.Set(() => onTap(level));
        _held.Show(level <= held);
        _learnable.Show(level == held + 1 && source.CanRaise(skill));
        _label.Text = level == source.MostLevel(skill) ? TextExtension.GetText(MostText) : level.ToString(CultureInfo.InvariantCulture);
        _label.Color = level <= held + 1 ? Palette.Text : Palette.Quiet;
        _here.ShowSprite(level == held ? source.LookOf(skill)?.Sprite : null);
        _label.Show(level != held);
        var step = source.StepOf(skill, level);
        _mark.ShowSprite(step?.MarkSprite);
        var opened = step?.Opens ?? 0;
        _opened.Owner.SetActive(opened > 0);
        if (opened > 0) _opened.ShowSprite(source.LookOf(opened)?.Sprite);
    }

    public void Choose(int level) => _chosen.Show(_level == level);
}
