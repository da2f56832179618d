using Game;

namespace Const;

/// <summary>Icons that stand for a kind of thing.</summary>
public static class UISpriteExtension
{
    public static Sprite? GetTitleSprite() => Global.UIManager.GetIconSprite("Icon_PC_Title01", pooling: true);
}
