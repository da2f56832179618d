/*
 * Scales the object by the screen's aspect ratio over the base one, looking at the screen each
 * frame but setting the scale only when its width or height changes.
 */
using System.Numerics;

namespace Game;

/// <summary>Makes its object smaller on screens that are narrower than those it was drawn for.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class AspectRatio : Component
{
    public Vector2 BaseResolution = new(1280, 720);

    private int prevWidth;
    private int prevHeight;

    public float BaseAspectRatio => BaseResolution.X / BaseResolution.Y;

    public void SetResolution(int width, int height)
    {
        if (prevWidth == width && prevHeight == height) return;
        (prevWidth, prevHeight) = (width, height);
        // At 1024 x 768 this is 1.333 / 1.778 = 0.75; wider screens than the base stay at 1.
        SetScale(Math.Clamp((float)width / height / BaseAspectRatio, 0, 1));
    }

    public void SetScale(float scale) => Transform.LocalScale = new Vector3(scale);

    protected override void OnFrame() => SetResolution(Screen.Width, Screen.Height);
}
