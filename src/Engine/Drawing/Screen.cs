using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>The picture that the game draws and points at. Its resolution may be lower than the window's.</summary>
public static class Screen
{
    private static float s_scale = 1;

    public static int Width => Scaled(Host.Current.Settings.Window.Width);

    public static int Height => Scaled(Host.Current.Settings.Window.Height);

    /// <summary>The part that nothing covers, in pixels from the bottom left; on a desktop the whole screen.</summary>
    public static RectangleF SafeArea => new(0, 0, Width, Height);

    internal static bool Scales => s_scale < 1;

    /// <summary>Draws so many pixels and stretches them over the window, which keeps its size and shape.</summary>
    public static void SetResolution(int width, int height) =>
        s_scale = Math.Clamp((float)height / Math.Max(1, Host.Current.Settings.Window.Height), 0.1f, 1);

    /// <summary>From the window's pixels to the picture's, both from the same corner.</summary>
    public static Vector2 FromWindow(Vector2 pixel) => pixel * s_scale;

    internal static void Reset() => s_scale = 1;

    private static int Scaled(int size) => Math.Max(1, (int)MathF.Round(size * s_scale));
}
