/*
 * Binds a toggle to one achievement category. Fill takes the category, icon and name from an
 * achievement and wires the toggle; from then on, switching it on passes the category to the given
 * callback, and Choose does the same from code.
 */
using Engine.UI;
using TBL.AchievementTable;
using UIExtension;

namespace Game;

/// <summary>A category of achievements.</summary>
public sealed partial class AchieveTab : Component
{
    [Authored] private Toggle _toggle = null!;
    [Authored] private Image _icon = null!;
    [Authored] private TextGraphic _label = null!;
    [Authored] private SceneObject _newIcon = null!;

    public eAchievementCategory Category { get; private set; }

    /// <param name="first">The first achievement of the category.</param>
    public void Fill(Achievement first, Action<eAchievementCategory> choose)
    {
        Category = first.Category;
        _icon.Sprite = Global.UIManager.GetIconSprite(first.IconPath, true);
        _label.SetText(first.CategoryName);
        _toggle.OnValueChanged.Set(isOn =>
        {
            // The toggle reports being switched off as well, so the tab that is left must not
            // choose its own category again.
            if (isOn) choose(Category);
        });
    }

    public void Choose() => _toggle.SetForced(true);

    /// <summary>Whether a reward waits.</summary>
    public void ShowNew(bool isNew) => _newIcon.Show(isNew);
}
