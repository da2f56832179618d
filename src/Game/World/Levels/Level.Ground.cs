using System.Numerics;

namespace Game;

public partial class Level
{
    private const string NoColor = "000000";

    /// <summary>The colours of the ground from above, laid over the area of the map; steps sound by them.</summary>
    public Texture? footStepTexture;

    /// <summary>Row by row along x, the rows along z.</summary>
    private Color[]? footStepTexColors;

    /// <summary>Written once: somebody steps all the time.</summary>
    private readonly Dictionary<Color, string> _colorNames = [];

    /// <summary>The colour of the ground as six hexadecimal digits, black outside the map; empty in a scene without one.</summary>
    public string GetFootStepColorToString(Vector3 position)
    {
        if (footStepTexColors is null || footStepTexture == null) return "";
        var width = footStepTexture.Width;
        var x = ToPixel(position.X, _minimapSettingData.Center.X, _minimapSettingData.Size.X, width);
        var z = ToPixel(position.Z, _minimapSettingData.Center.Z, _minimapSettingData.Size.Z, width);
        if (x < 0 || x >= width || z < 0 || z >= footStepTexture.Height) return NoColor;
        var color = footStepTexColors[x + width * z];
        return _colorNames.TryGetValue(color, out var name) ? name : _colorNames[color] = Utility.ColorToHex(color);
    }

    private static int ToPixel(float place, float center, float size, int pixels) => (int)((place - center) * (pixels / size) + pixels * 0.5f);

    private void ReadFootStepTexture()
    {
        if (footStepTexture == null) return;
        var (width, height) = (footStepTexture.Width, footStepTexture.Height);
        footStepTexColors = new Color[width * height];
        // Pictures begin at the top, which is where z is largest.
        for (var z = 0; z < height; z++)
            for (var x = 0; x < width; x++) footStepTexColors[z * width + x] = footStepTexture.GetPixel(x, height - 1 - z);
    }
}
