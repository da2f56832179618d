/*
 * Stands the bodies of Wardrobe.Players on a floor, three to a row, and gives a Performer to those
 * whose template loads, so that they play their states in turn.
 */
using System.Numerics;
using Engine;

namespace Gallery.Bodies;

[Exhibit("movements", "Each class runs through everything it can do")]
internal static class Movements
{
    public static void Build(Stage stage)
    {
        for (var i = 0; i < Wardrobe.Players.Length; i++)
            Wardrobe.Dress(Wardrobe.Players[i], new Vector3((i % 3 - 1) * 3, 0, i / 3 * 3.4f), yaw: 155).Live()?.AddComponent<Performer>();
        Wardrobe.Show(stage, 42, from: new Vector3(0, 4.2f, -8.5f), at: new Vector3(0, 1, 1.2f));
    }
}
