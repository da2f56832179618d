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

    /// <summary>Where each tile lies below this object, and by how many degrees it is turned.</summary>
    public IEnumerable<(Vector3 Place, float Turn)> Places()
    {
        for (var z = 0; z < Rows; z++)
            for (var x = 0; x < Columns; x++) yield return (new Vector3(x * Step.X, 0, z * Step.Y), Mixed ? (x * 7 + z * 13 + x * z) % 4 * 90 : 0);
    }

    protected override void OnCreated()
    {
        if (Tile == null) return;
        foreach (var (place, turn) in Places())
        {
            var tile = Tile.Copy(Transform).Transform;
            tile.LocalPosition = place;
            if (Mixed) tile.LocalRotation = Rotation.FromEuler(0, turn);
        }
    }
}
