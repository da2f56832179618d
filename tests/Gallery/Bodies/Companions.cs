/*
 * Sets out the guardians in columns of three, one column a family, with the great forms in a row
 * five units behind. A body's place follows from its index alone, so the order in the wardrobe's
 * lists decides who stands where.
 */
using System.Numerics;
using Engine;

namespace Gallery.Bodies;

[Exhibit("guardians", "Lights with a will, one family a column, and their great forms behind them")]
internal static class Companions
{
    private const int OfFamily = 3;

    public static void Build(Stage stage)
    {
        for (var i = 0; i < Wardrobe.Guardians.Length; i++)
        {
            // Number 4 is member 1 of family 1: x -1.15, height 1.55.
            var (family, member) = Math.DivRem(i, OfFamily);
            Wardrobe.Dress(Wardrobe.Guardians[i], new Vector3((family - 2) * 1.15f, 2.5f - member * 0.95f, 0), yaw: 155);
        }
        for (var i = 0; i < Wardrobe.GreatForms.Length; i++) Wardrobe.Dress(Wardrobe.GreatForms[i], new Vector3((i - 2) * 2.3f, 0, 5), yaw: 160);
        Wardrobe.Show(stage, 34, from: new Vector3(0, 1.9f, -5.6f), at: new Vector3(0, 1.6f, 0));
    }
}
