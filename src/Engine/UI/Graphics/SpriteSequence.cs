/*
 * Works out the sprite from the unscaled time since enabling, so a slow frame skips sprites
 * instead of delaying the sequence, and sets the image only when the number changes.
 */
namespace Engine.UI;

/// <summary>Shows sprites one after another on the image of its object, again and again.</summary>
public sealed partial class SpriteSequence : UIComponent
{
    private double _started;
    private int _shown = -1;

    public Sprite[] Sprites = [];

    public float FramesPerSecond { get; set; } = 12;

    public bool Loops { get; set; } = true;

    protected override void OnEnabled()
    {
        _started = Clock.UnscaledTime;
        _shown = -1;
    }

    protected override void OnFrame()
    {
        if (Sprites.Length == 0 || GetComponent<Image>() is not { } image) return;
        var frame = (int)((Clock.UnscaledTime - _started) * FramesPerSecond);
        // After 0.5 seconds at 12 a second the frame is 6; with 5 sprites that shows number 1 when
        // looping, otherwise the last, 4.
        frame = Loops ? frame % Sprites.Length : Math.Min(frame, Sprites.Length - 1);
        if (frame == _shown) return;
        _shown = frame;
        image.Sprite = Sprites[frame];
    }
}
