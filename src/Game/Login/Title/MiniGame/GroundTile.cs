/*
 * Gets its speed once from SceneryManager and is then moved by its body; a tile past LeftEnd is
 * set down behind the last one, so a few tiles make an endless ground.
 */
using System.Numerics;

namespace MiniGame;

/// <summary>A piece of the ground. It glides with the physics, since the moth may fall onto it.</summary>
public sealed partial class GroundTile : Component
{
    public int tileIndex;
    public SceneryManager sceneryManager = null!;

    public BoxCollider2D Collider => GetComponent<BoxCollider2D>()!;

    public void SetEnableCollider(bool enabled) => Collider.Enabled = enabled;

    protected override void OnStarted() => GetComponent<Body2D>()!.Velocity = new Vector2(sceneryManager!.groundScrollSpeed, 0);

    protected override void OnFrame()
    {
        if (Transform.Position.X >= SceneryManager.LeftEnd) return;
        var tiles = sceneryManager!.groundTiles;
        // The tiles form a ring: of three, tile 0 goes behind 2, and later 1 behind 0. This needs
        // tileIndex to match the place in groundTiles.
        var previous = tiles[tileIndex > 0 ? tileIndex - 1 : tiles.Length - 1];
        var place = previous.Transform.Position;
        Transform.Position = Transform.Position with { X = place.X + previous.Collider.Bounds.Width, Y = place.Y };
    }
}
