using System.Numerics;
using Engine;

namespace Gallery.Bodies;

[Exhibit("outfits", "The classes in what they own: clothes, hair and weapons are parts, faces follow sliders")]
internal static class Outfits
{
    public static void Build(Stage stage)
    {
        for (var i = 0; i < Wardrobe.Players.Length; i++)
        {
            Wardrobe.Dress(Wardrobe.Players[i], new Vector3((i - 2.5f) * 1.5f, 0, 0), outfit: 1);
            if (Wardrobe.Dress(Wardrobe.Players[i], new Vector3((i - 2.5f) * 1.5f + 0.6f, 0, 2), outfit: 2) is { } other) Reshape(other, i);
        }
        Wardrobe.Show(stage, 36, from: new Vector3(0, 3.4f, -9.5f), at: new Vector3(0, 1.1f, 0.8f));
    }

    private static void Reshape(SceneObject body, int number)
    {
        foreach (var renderer in body.GetComponentsInChildren<SkinnedMeshRenderer>())
            for (var shape = number % 2; shape < renderer.Mesh!.BlendShapes.Length; shape += 2) renderer.SetBlendShapeWeight(shape, 100);
    }
}
