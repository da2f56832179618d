using Engine.UI;

namespace Game;

/// <summary>Notices stand beside this part of a window: its heading, its tabs.</summary>
public sealed partial class KeepsNoticesOff : UIComponent
{
    /// <summary>What it fades with, if it stays where it is when nobody sees it.</summary>
    [Authored] private CanvasGroup? _fade;

    internal bool IsSeen => _fade.Live() is not { Alpha: <= 0 } && HasContent;

    /// <summary>A bar whose tabs are all hidden leaves nothing to read.</summary>
    private bool HasContent
    {
        get
        {
            foreach (var part in Transform.Children)
                if (part.Owner.ActiveSelf) return true;
            return Transform.ChildCount == 0;
        }
    }

    protected override void OnEnabled() => Global.UIManager?.KeptClear.Add(this);

    protected override void OnDisabled() => Global.UIManager?.KeptClear.Remove(this);
}
