namespace Game;

/// <summary>Fills the window with a picture, whatever its shape; what does not fit lies outside.</summary>
public sealed partial class PictureCamera : Component
{
    public SpriteRenderer? Picture;

    protected override void OnLateFrame()
    {
        if (!Picture || Picture.Sprite.Live() is not { } sprite || GetComponent<Camera>() is not { } camera) return;
        var size = sprite.Size / Sprite.PixelsPerUnit;
        camera.OrthographicSize = MathF.Min(size.Y, size.X * Screen.Height / Screen.Width) / 2;
    }
}
