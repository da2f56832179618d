using Engine.UI;

namespace Game;

/// <summary>One grade of a guildhall or mine in the list of all.</summary>
public sealed partial class GuildGradeRow : UIComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic _grade = null!;

    /// <summary>The guild has this grade now.</summary>
    [Authored] private SceneObject _acquired = null!;

    /// <summary>Still to come.</summary>
    [Authored] private SceneObject _unacquired = null!;
    [Authored] private SceneObject _selected = null!;
    [Authored] private Button _btn = null!;

    public void Show(string name, int grade, int current, int selected, Action<int> onTap)
    {
        _grade.Text = name;
        _icon.Sprite = Global.UIManager.GetIconSprite(UIGuildAgitManagerScene.GetGradeIconName(grade), true);
        _acquired.SetActive(grade == current);
        _unacquired.SetActive(grade > current);
        _selected.SetActive(grade == selected);
        _btn.OnClick.Set(() => onTap(grade));
    }
}
