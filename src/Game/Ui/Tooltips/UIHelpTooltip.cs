using System.Numerics;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A small button that explains what stands beside it.</summary>
public sealed partial class UIHelpTooltip : UIComponent
{
    [Authored] private int messageTextId;

    public void OnClick()
    {
        if (messageTextId <= 0) return;
        // Away from the nearer edge of the screen, and beside what it explains.
        var edge = Rect.Position.Y > 0 ? Rect.Min.Y : Rect.Max.Y;
        Global.UIManager.OpenBaseTooltip(Rect.ToWorld(new Vector3(Rect.Min.X, edge, 0)), "", TextExtension.GetMessageText(messageTextId));
    }
}
