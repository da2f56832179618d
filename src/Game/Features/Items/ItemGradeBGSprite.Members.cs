using TBL.ClientOnlyTable;

namespace Game;

/// <summary>The background that tells an item's grade.</summary>
public static partial class ItemGradeBGSprite
{
    public static Sprite? GetGradeBGSprite(int grade) =>
        ItemGrade.Map_.TryGetValue((short)grade, out var row) ? Global.UIManager.GetIconSprite(row.ItemBGImage, true) : null;
}
