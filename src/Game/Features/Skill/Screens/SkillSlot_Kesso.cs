using DB;
using Engine.Tweens;
using Engine.UI;
using UIExtension;
using SkillRow = TBL.PlayerSkill.Skill;

namespace Game;

/// <summary>A skill in the list of the skill page.</summary>
public sealed partial class SkillSlot_Kesso : UIComponent
{
    private const int LevelText = 200000, OpensAtText = 928000021, NotLearntText = 928000024, AfterText = 928000005, MostText = 110268;

    private static readonly Color s_unknown = Color.White.WithAlpha(0.35f), s_closedLink = Color.White.WithAlpha(0.3f);

    [Authored] private Button _button = null!;
    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _level = null!;
    [Authored] private SceneObject _chosen = null!;

    /// <summary>Its next level can be learnt now.</summary>
    [Authored] private SceneObject _learnable = null!;

    /// <summary>It has no place in the automatic fight yet: the skill before it has to stand there first.</summary>
    [Authored] private SceneObject _locked = null!;

    /// <summary>It has no place in the automatic fight: a later skill has taken its part.</summary>
    [Authored] private SceneObject _replaced = null!;

    /// <summary>Leads to the next skill of a chain.</summary>
    [Authored] private Image _link = null!;

    [Authored] private TweenAlpha _sparkle = null!;

    private ISkillSource _source = ISkillSource.Active;
    private bool _isChoosing;
    private bool _isLocked;
    private bool _isReplaced;

    public int SkillID { get; private set; }

    /// <summary>None for what always works.</summary>
    public SkillRow? Row { get; private set; }

    /// <summary>Whether it may be put into the automatic fight.</summary>
    public bool IsAvailableEquip => !_isLocked && !_isReplaced && _source.HeldLevel(SkillID) > 0;

    public bool IsLearnable => _source.CanRaise(SkillID);

    public Rect IconRect => _icon.Rect;

    internal void Fill(ISkillSource source, int skill, Action<SkillSlot_Kesso> onTap)
    {
        (_source, SkillID) = (source, skill);
        Row = source == ISkillSource.Active ? SkillRow.Map_.GetValueOrDefault(skill) : null;
        _button.OnClick.Set(() => onTap(this));
        var look = source.LookOf(skill);
        _icon.ShowSprite(look?.Sprite);
        _name.Text = look?.Name ?? "";
        Refresh();
    }

    /// <summary>Shows what the character's records say now.</summary>
    public void Refresh()
    {
        var held = _source.HeldLevel(SkillID);
        var opensAt = _source.StepOf(SkillID, 1)?.LearnLevel ?? 0;
        _level.Text = _isChoosing && _isLocked && held > 0 && AutoSkillSets.BeforeInChain(Row!) is { } before
            ? TextExtension.GetText(AfterText, _source.LookOf(before.PlayerSkillID)?.Name ?? "")
            : held == 0 && opensAt > RecordHost.Player.character.level ? TextExtension.GetText(OpensAtText, opensAt)
            : held == 0 ? TextExtension.GetText(NotLearntText)
            : held < _source.MostLevel(SkillID) ? TextExtension.GetText(LevelText, held)
            : $"{TextExtension.GetText(LevelText, held)}  <color=gold>{TextExtension.GetText(MostText)}</color>";
        _learnable.Show(!_isChoosing && IsLearnable);
        _icon.Color = held == 0 || _isChoosing && !IsAvailableEquip ? s_unknown : Color.White;
        ShowLink();
    }

    /// <summary>While the player chooses skills for the automatic fight, it shows why one cannot be chosen.</summary>
    public void SetChoosing(bool isChoosing, bool isLocked, bool isReplaced)
    {
        (_isChoosing, _isLocked, _isReplaced) = (isChoosing, isLocked, isReplaced);
        _locked.Show(isChoosing && isLocked);
        _replaced.Show(isChoosing && isReplaced);
        Refresh();
    }

    /// <summary>It has just been learnt, or is better now.</summary>
    public void Sparkle()
    {
        _sparkle.Rewind();
        _sparkle.Play();
    }

    public void SetSelectMakrObj(bool isChosen) => _chosen.Show(isChosen);

    private void ShowLink()
    {
        var next = _source.LookOf(SkillID) is { Link: > 0 } ? _source.StepOf(SkillID, 1)?.Opens ?? 0 : 0;
        _link.Owner.SetActive(next > 0);
        _link.Color = _source.HeldLevel(next) > 0 ? Palette.Gold : s_closedLink;
    }
}
