using Engine.UI;

namespace Game;

/// <summary>Shows how many frames a second are drawn. Nothing opens it: the log over the game tells the same.</summary>
public sealed partial class UIFPS : UIWidget
{
    [Authored] private Label text = null!;
    [Authored] private string format = "{0:0.} fps";
    private float deltaTime;
    private int _shown = -1;

    protected override void OnFrame() => deltaTime += (Clock.UnscaledDelta - deltaTime) * 0.1f;

    /// <summary>Writes only when the number changes.</summary>
    protected override void OnPhysicsTick()
    {
        var fps = deltaTime > 0 ? (int)MathF.Round(1 / deltaTime) : 0;
        if (fps == _shown || text == null) return;
        _shown = fps;
        text.Text = string.Format(format, fps);
    }
}
