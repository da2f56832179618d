namespace Game;

/// <summary>Fills the window with a picture, whatever its shape; what does not fit lies outside.</summary>
public sealed partial class PictureCamera : Component
{
    public SpriteRenderer Picture = null!;

    /// <summary>The share of what does not fit that is lost at the top.</summary>
    public float LostAbove = 0.5f;

    protected override void OnLateFrame()
    {
        if (!Picture || !Picture.Sprite || GetComponent<Camera>() is not { } camera) return;
        var (middle, half) = (Picture.Bounds.Center, Picture.Bounds.Extents);
        camera.OrthographicSize = MathF.Min(half.Y, half.X * Screen.Height / Screen.Width);
        // A picture that moves with the camera must not move it.
        if (LostAbove != 0.5f) Transform.Position = Transform.Position with { Y = middle.Y + (half.Y - camera.OrthographicSize) * (1 - 2 * LostAbove) };
    }
}
