using Engine.UI;

namespace Game;

/// <summary>Views of a screen into which a camera of their own draws.</summary>
internal static class CameraViews
{
    /// <summary>Gives the view a picture with as many pixels as it has on the screen. Whoever asked destroys the picture.</summary>
    public static RenderTexture NewPicture(this RawImage view)
    {
        var pixels = view.Rect.Size * (view.GetComponentInParent<CanvasScaler>()?.Factor ?? 1);
        var picture = new RenderTexture((int)pixels.X, (int)pixels.Y);
        view.Texture = picture;
        return picture;
    }
}
