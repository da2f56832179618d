/*
 * Fades the stick's face in while a pointer is over the grip or the stick is pressed, and out
 * otherwise.
 */
using Engine.UI;

namespace Game;

/// <summary>Shows the stick to who leads the character with it, or is about to.</summary>
public sealed partial class StickFace : UIComponent
{
    private const float SecondsToFade = 0.2f;

    [Authored] private TouchStickWidget _stick = null!;
    [Authored] private PointerTrigger _grip = null!;
    [Authored] private CanvasGroup _face = null!;

    private bool _isPointedAt;

    protected override void OnStarted()
    {
        _grip.Add(PointerKind.Enter, _ => _isPointedAt = true);
        _grip.Add(PointerKind.Exit, _ => _isPointedAt = false);
    }

    protected override void OnFrame()
    {
        // Unscaled time keeps the fade independent of the game's speed; a frame of 0.02 seconds
        // moves alpha by 0.1.
        var step = (_isPointedAt || _stick.IsPressingTouchStick ? 1 : -1) * Clock.UnscaledDelta / SecondsToFade;
        if (Math.Clamp(_face.Alpha + step, 0, 1) is var alpha && alpha != _face.Alpha) _face.Alpha = alpha;
    }
}
