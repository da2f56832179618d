using Engine.UI;
using TBL.CostTable;
using TBL.ExpTable;
using TBL.ItemTable;

namespace Game;

/// <summary>The picture of something that can be gained, without an amount.</summary>
public partial class UIItemRewardContainer : Component
{
    [Authored] private Image _icon = null!;
    [Authored] private Image _grade = null!;

    public void Init(Item item) => Show(item.IconName, Const.ItemGradeBGSprite.GetGradeBGSprite(item.Grade));

    public void Init(Cost cost) => Show(cost.IconName, null);

    public void Init(Exp experience) => Show(experience.IconName, null);

    private void Show(string icon, Sprite? grade)
    {
        _icon.Sprite = Global.UIManager.GetIconSprite(icon, true);
        if (_grade) (_grade.Sprite, _grade.Enabled) = (grade, grade != null);
    }
}
