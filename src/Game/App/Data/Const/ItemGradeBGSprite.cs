using Game;
using TBL.ClientOnlyTable;

namespace Const;

/// <summary>What stands behind the icons of items.</summary>
public static class ItemGradeBGSprite
{
    public static Sprite? GetGradeBGSprite(int grade) =>
        ItemGrade.Map_.TryGetValue(grade, out var row) ? Global.UIManager.GetIconSprite(row.ItemBGImage, pooling: true) : null;
}
