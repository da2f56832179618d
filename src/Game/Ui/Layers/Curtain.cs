using Engine.UI;

namespace Game;

/// <summary>
/// Darkens what lies behind a window and keeps taps from it. Of all that are open only the topmost one is seen, so windows over windows do
/// not turn the picture black.
/// </summary>
public sealed partial class Curtain : UIComponent
{
    [Authored] private Graphic _shade = null!;

    protected override void OnEnabled() => ShowTopmost();

    /// <summary>A new window wakes before it has its place.</summary>
    protected override void OnStarted()
    {
        // Else it would light up again as the pointer leaves it for the window above.
        if (GetComponent<Button>() is { } button) button.TargetGraphic = null;
        ShowTopmost();
    }

    protected override void OnDisabled() => ShowTopmost();

    private void ShowTopmost()
    {
        var open = Transform.Root.Owner.GetComponentsInChildren<Curtain>().FindAll(curtain => curtain.ActiveAndEnabled);
        for (var i = 0; i < open.Count; i++) open[i]._shade.FadeColor = i == open.Count - 1 ? Color.White : Color.Clear;
    }
}
