using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Takes places of the world to the page on which plates stand, for one frame.</summary>
internal readonly struct PlateScreen
{
    /// <summary>Pixels that stay free at the edges of the page.</summary>
    private const float Margin = 6;

    private readonly Camera _camera;
    private readonly Vector2 _origin;
    private readonly float _unitsPerPixel;

    public PlateScreen(Camera camera, Rect page)
    {
        _camera = camera;
        var eye = Global.UIManager.uiCamera;
        page.TryToLocal(Vector2.Zero, eye, out _origin);
        page.TryToLocal(new Vector2(100, 0), eye, out var right);
        _unitsPerPixel = (right.X - _origin.X) / 100;
    }

    /// <summary>The pixel of a place, and how far in front of the camera it lies.</summary>
    public Vector3 PixelOf(Vector3 place) => _camera.WorldToScreen(place);

    public float ToUnits(float pixels) => pixels * _unitsPerPixel;

    public Vector2 ToPage(Vector2 pixel) => _origin + pixel * _unitsPerPixel;

    public static float HighestPixel => Screen.Height - Margin;

    /// <summary>Moves the middle of something so wide as far as needed to have all of it on the page.</summary>
    public static float KeepInside(float middle, float width)
    {
        var reach = width / 2 + Margin;
        return reach * 2 > Screen.Width ? Screen.Width / 2f : Math.Clamp(middle, reach, Screen.Width - reach);
    }

    public float ToPixels(float units) => units / _unitsPerPixel;
}
