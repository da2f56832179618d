using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Bodies;

[Exhibit("outfits", "The classes in what they own: clothes, hair and weapons are parts, faces follow sliders")]
internal static class Outfits
{
    public static void Build(Stage stage)
    {
        Stage.Add(Props.Ground(60, 20, new Color(0.66f, 0.66f, 0.56f), hills: 0), new Material("Lit"), Vector3.Zero, "Ground");
        for (var i = 0; i < Wardrobe.Players.Length; i++)
        {
            Wardrobe.Dress(Wardrobe.Players[i], new Vector3((i - 2.5f) * 1.5f, 0, 0), outfit: 1);
            if (Wardrobe.Dress(Wardrobe.Players[i], new Vector3((i - 2.5f) * 1.5f + 0.6f, 0, 2), outfit: 2) is { } other) Reshape(other, i);
        }
        stage.Camera.FieldOfView = 36;
        stage.Camera.Transform.Position = new Vector3(0, 3.4f, -9.5f);
        stage.Camera.Transform.LookAt(new Vector3(0, 1.1f, 0.8f));
    }

    private static void Reshape(SceneObject body, int number)
    {
        foreach (var renderer in body.GetComponentsInChildren<SkinnedMeshRenderer>())
            for (var shape = number % 2; shape < renderer.Mesh!.BlendShapes.Length; shape += 2) renderer.SetBlendShapeWeight(shape, 100);
    }
}
