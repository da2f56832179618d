/*
 * Draws the icon and name of one socket colour; for null it leaves both untouched, as
 * UIItemSocketRow has already hidden the slot.
 */
using Engine.UI;
using TBL.ItemGemSocket;
using UIExtension;

namespace Game;

/// <summary>A colour of sockets with its name.</summary>
public sealed partial class UIItemSocketSlot : Component
{
    [Authored] private Image imgSocket = null!;
    [Authored] private TextGraphic txtSocketName = null!;

    public void SetSocketColorType(ColorTypeInfo? color)
    {
        if (color is null) return;
        imgSocket.ShowSprite(Global.UIManager.GetIconSprite(color.GemSocketIcon, true));
        txtSocketName.SetText(color.Name);
    }
}
