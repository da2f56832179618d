using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Bodies;

[Exhibit("movements", "Each class runs through everything it can do")]
internal static class Movements
{
    public static void Build(Stage stage)
    {
        Stage.Add(Props.Ground(60, 20, new Color(0.66f, 0.66f, 0.56f), hills: 0), new Material("Lit"), Vector3.Zero, "Ground");
        for (var i = 0; i < Wardrobe.Players.Length; i++)
            Wardrobe.Dress(Wardrobe.Players[i], new Vector3((i % 3 - 1) * 3, 0, i / 3 * 3.4f), yaw: 155).Live()?.AddComponent<Performer>();
        stage.Camera.FieldOfView = 42;
        stage.Camera.Transform.Position = new Vector3(0, 4.2f, -8.5f);
        stage.Camera.Transform.LookAt(new Vector3(0, 1, 1.2f));
    }
}
