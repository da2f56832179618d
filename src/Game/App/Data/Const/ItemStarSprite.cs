using Game;

namespace Const;

/// <summary>The stars of items.</summary>
public static class ItemStarSprite
{
    /// <summary>Stars count from 0.</summary>
    public static Sprite? GetStarSprite(int star) => Global.UIManager.GetIconSprite($"Icon_Item_Star0{star + 1}", pooling: true);
}
