namespace Game;

/// <summary>Fills the window with a picture, whatever its shape; what does not fit lies outside.</summary>
public sealed partial class PictureCamera : Component
{
    public SpriteRenderer? Picture;

    protected override void OnLateFrame()
    {
        if (!Picture || !Picture.Sprite || GetComponent<Camera>() is not { } camera) return;
        var half = Picture.Bounds.Extents;
        camera.OrthographicSize = MathF.Min(half.Y, half.X * Screen.Height / Screen.Width);
    }
}
