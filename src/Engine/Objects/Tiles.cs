using System.Numerics;
using Maths;

namespace Engine;

/// <summary>Lays copies of one template side by side, as paving: each is lit by the lamps next to it, which one large floor could not be.</summary>
public sealed partial class Tiles : Component
{
    public SceneObject? Tile;

    /// <summary>How many lie along x and z; the first has its middle on this object.</summary>
    public int Columns = 1, Rows = 1;

    public Vector2 Step = new(4);

    /// <summary>Turns each tile by a quarter or more, so that the pattern does not repeat.</summary>
    public bool Mixed = true;

    protected override void OnCreated()
    {
        if (Tile == null) return;
        for (var z = 0; z < Rows; z++)
            for (var x = 0; x < Columns; x++)
            {
                var tile = Tile.Copy(Transform).Transform;
                tile.LocalPosition = new Vector3(x * Step.X, 0, z * Step.Y);
                if (Mixed) tile.LocalRotation = Rotation.FromEuler(0, (x * 7 + z * 13 + x * z) % 4 * 90);
            }
    }
}
