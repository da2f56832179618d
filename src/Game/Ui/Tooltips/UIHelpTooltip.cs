using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A small button that explains what stands beside it.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIHelpTooltip : UIComponent
{
    [Authored] private int messageTextId;

    public void OnClick()
    {
        if (messageTextId > 0) Global.UIManager.OpenBaseTooltip(Rect.Position, "", TextExtension.GetMessageText(messageTextId));
    }
}
