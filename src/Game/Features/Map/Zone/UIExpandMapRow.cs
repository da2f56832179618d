using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A gate, a person or a kind of monster in the list beside a zone's map.</summary>
public sealed partial class UIExpandMapRow : Component
{
    private const int LevelText = 150020;

    private readonly MonsterDanger _danger = new();

    /// <summary>Starts and stops the walk there.</summary>
    public ButtonPair Follow = new();

    /// <summary>Marks on the map where a monster appears, and takes the marks away.</summary>
    public ButtonPair Position = new();

    [Authored] private TextGraphic _name = null!;
    [Authored] private TextGraphic _title = null!;

    /// <summary>Stands for both where there is no title.</summary>
    [Authored] private TextGraphic _nameOnly = null!;
    [Authored] private TextGraphic? _level;
    [Authored] private Image _icon = null!;
    [Authored] private Image _quest = null!;
    [Authored] private Button? _obtainItems;
    [Authored] private SceneObject? _selected;

    /// <param name="title">A text's number; below 1 for none.</param>
    public void ShowName(string name, Color color, int title, Color titleColor)
    {
        var hasTitle = title > 0;
        Write(_name, hasTitle ? name : "", color);
        Write(_title, hasTitle ? TextExtension.GetText(title) : "", titleColor);
        Write(_nameOnly, hasTitle ? "" : name, color);
    }

    public void ShowIcons(Sprite? icon, Sprite? quest)
    {
        Show(_icon, icon);
        Show(_quest, quest);
    }

    public void ShowLevel(string level) => _level.SetText(level);

    /// <summary>Of monsters.</summary>
    public void ShowLevels(int lowest, int highest)
    {
        if (_level == null) return;
        _level.SetText(LevelText, lowest == highest ? lowest : $"{lowest}–{highest}");
        _danger.Mark(_level, lowest);
    }

    public void OfferItems(Action onTap) => _obtainItems.Offer(true, onTap);

    public void SetSelected(bool isSelected) => _selected.Show(isSelected);

    private static void Write(TextGraphic? label, string text, Color color)
    {
        if (label) (label.Text, label.Color) = (text, color);
    }

    private static void Show(Image? image, Sprite? sprite)
    {
        if (image == null) return;
        image.Sprite = sprite;
        image.Owner.SetActive(sprite != null);
    }
}
