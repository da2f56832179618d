/*
 * Sets one ball mesh in a grid, each copy with another material, so that differences between the
 * pictures come from the material alone. Build makes the list of materials, gives the ball texture
 * coordinates and places one copy per entry. Made and Dissolve prepare the materials that need
 * more than an initializer. A last ball gets no material at all.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Scenes;

[Exhibit("materials", "One shape in many materials, and what is drawn where one is missing")]
internal static class Materials
{
    public static void Build(Stage stage)
    {
        Stage.Add(Props.Ground(40, 20, new Color(0.5f, 0.52f, 0.55f)), new Material("Lit"), Vector3.Zero);
        stage.Camera.Transform.Position = new Vector3(0, 4.5f, -9);
        stage.Camera.Transform.LookAt(new Vector3(0, 0.8f, 0));

        Material[] materials =
        [
            new("Lit") { Color = new Color(0.9f, 0.45f, 0.35f) },
            new("Lit") { Texture = Pictures.Checks(8, new Color(0.95f, 0.9f, 0.75f), new Color(0.45f, 0.6f, 0.7f)) },
            Made("Lit", material => material.Set("_GlowColor", new Color(0.1f, 0.5f, 0.45f))),
            new("Unlit") { Color = new Color(0.4f, 0.7f, 1, 0.45f) },
            Made("Character", material => material.Set("_RimColor", new Color(1, 0.3f, 0.2f))),
            Made("Character", material => material.Set("_DamageIntensity", 1)),
            Made("Character", Dissolve),
            Made("BlurAlphaBlendWithFX", material => material.Set("_FresnelColor", new Color(0.5f, 0.7f, 1))),
            Made("Lit", material =>
            {
                // An alpha of 0.4 is one part of this see-through ball; the blend values and the
                // transparent queue are set along with it.
                material.Color = new Color(0.5f, 0.9f, 0.5f, 0.4f);
                material.Set("_BlendSrc", 5);
                material.Set("_BlendDst", 10);
                material.Queue = Material.TransparentQueue;
            }),
        ];
        var ball = Props.Ball(0.75f, new Color(0.85f, 0.83f, 0.8f));
        // The vertical coordinate runs from 0 at the top (0.5 - 0.75 / 1.5) to 1 at the bottom.
        // The angle divided by pi spans -1 to 1, so a picture goes round the ball twice, with the
        // seam at the back.
        ball.Uvs = Array.ConvertAll(ball.Vertices, vertex => new Vector2(MathF.Atan2(vertex.X, -vertex.Z) / MathF.PI, 0.5f - vertex.Y / 1.5f));
        for (var i = 0; i < materials.Length; i++) Stage.Add(ball, materials[i], Place(i));
        // With nine materials this is index 9, the last place of the second row.
        Stage.Add(ball, null, Place(materials.Length));
    }

    /// <summary>
    /// Five to a row. The division is between integers: index 7 gives column 2 and row 1, so x = 0
    /// and z = -1.2, nearer to the camera than row 0 at 1.4.
    /// </summary>
    private static Vector3 Place(int i) => new((i % 5 - 2) * 2.1f, 0.8f, i / 5 * -2.6f + 1.4f);

    /// <summary>
    /// Lets a material be set up inside a list, where an object initializer can't call methods such
    /// as Set.
    /// </summary>
    private static Material Made(string shader, Action<Material> setUp)
    {
        var material = new Material(shader);
        setUp(material);
        return material;
    }

    private static void Dissolve(Material material)
    {
        material.SetKeyword("DISSOLVE_ON", true);
        material.SetKeyword("DISSOLVE_COLOR_BLEND_ADDITIVE", true);
        material.Set("_DissolveCutoutTex", Pictures.Noise(64));
        material.SetTiling("_DissolveCutoutTex", new Vector2(2));
        material.Set("_DissolveColor", new Color(1, 0.4f, 0.1f));
        material.Set("_DissolveColorIntensity", 3);
        material.Set("_Dissolve", 0.45f);
    }
}
