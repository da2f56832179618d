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

    /// <summary>Where a place of the world lies on a picture of a size, from the picture's middle.</summary>
    public Vector2 ToPicture(Vector3 place, Vector2 picture) => ToPictureSize(place - Center, picture);

    public Vector2 ToPictureSize(Vector3 extent, Vector2 picture) => new(extent.X * picture.X / Size.X, extent.Z * picture.Y / Size.Z);

    /// <summary>The place of the world, at height 0, under a point of a picture.</summary>
    public Vector3 ToWorld(Vector2 point, Vector2 picture) =>
        new(point.X * Size.X / picture.X + Center.X, 0, point.Y * Size.Z / picture.Y + Center.Z);
}
