using System.Numerics;

namespace Game;

/// <summary>How the map of an area lies over its ground.</summary>
[Authored]
public partial class MinimapSetting
{
    /// <summary>The square picture of the area.</summary>
    public Texture? MinimapBG;

    public int MinimapBGSize = 512;

    /// <summary>The place in the world under the picture's middle.</summary>
    public Vector3 Center;

    /// <summary>How much of the world the picture covers.</summary>
    public Vector3 Size = new(300, 200, 300);

    /// <summary>How much of the world the window of a scrolling map shows.</summary>
    public float MinimapSizeUnit = 100;
}
