/*
 * Moves by itself each frame and, once past LeftEnd, joins on behind its neighbour in the ring of
 * landscapeTiles. The jump waits for OnLateFrame, because it reads the neighbour's position.
 */
using System.Numerics;

namespace MiniGame;

/// <summary>A piece of the hills far behind.</summary>
public sealed partial class LandscapeTile : Component
{
    public int tileIndex;
    public SceneryManager sceneryManager = null!;

    /// <summary>
    /// In units, not pixels: 1000 pixels at 100 per unit make 10.
    /// </summary>
    private float Width => GetComponent<SpriteRenderer>()!.Sprite!.Rectangle.Width / Sprite.PixelsPerUnit;

    protected override void OnFrame() =>
        Transform.Position += new Vector3(sceneryManager!.landscapeScrollSpeed * Clock.Delta, 0, 0);

    /// <summary>When all have moved, so that no gap opens.</summary>
    protected override void OnLateFrame()
    {
        if (Transform.Position.X >= SceneryManager.LeftEnd) return;
        var tiles = sceneryManager!.landscapeTiles;
        var previous = tiles[tileIndex > 0 ? tileIndex - 1 : tiles.Length - 1];
        var place = previous.Transform.Position;
        Transform.Position = Transform.Position with { X = place.X + previous.Width, Y = place.Y };
    }
}
