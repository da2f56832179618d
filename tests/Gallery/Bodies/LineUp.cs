using System.Numerics;
using Engine;

namespace Gallery.Bodies;

[Exhibit("bodies", "Everyone who lives in the harbour, and some who should not")]
internal static class LineUp
{
    public static void Build(Stage stage)
    {
        Place(Wardrobe.Players, z: 0, apart: 1.5f);
        Place(Wardrobe.People, z: 2.6f, apart: 1.4f);
        Place(Wardrobe.Monsters, z: 5.4f, apart: 3);
        Place(Wardrobe.Guardians, z: 0.6f, apart: 9.6f, height: 2.1f);
        Wardrobe.Show(stage, 40, from: new Vector3(0, 4.4f, -10.5f), at: new Vector3(0, 1.2f, 1.2f));
    }

    private static void Place(string[] bodies, float z, float apart, float height = 0)
    {
        for (var i = 0; i < bodies.Length; i++) Wardrobe.Dress(bodies[i], new Vector3((i - (bodies.Length - 1) / 2f) * apart, height, z));
    }
}
