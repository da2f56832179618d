using Engine.UI;

namespace Game;

/// <summary>Notices stand beside this part of a window: its heading, its tabs.</summary>
public sealed partial class KeepsNoticesOff : UIComponent
{
    /// <summary>What it fades with, if it stays where it is when nobody sees it.</summary>
    [Authored] private CanvasGroup? _fade;

    internal bool IsSeen => _fade.Live() is not { Alpha: <= 0 };

    protected override void OnEnabled() => Global.UIManager?.KeptClear.Add(this);

    protected override void OnDisabled() => Global.UIManager?.KeptClear.Remove(this);
}
