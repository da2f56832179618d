/*
 * Shows six classes in three outfits on two stepped rows, nine bodies to a row, turning before a
 * coloured wall. Build prepares the Troupe, places the bodies, calls Light and only then sets the
 * view.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery.Bodies;

[Exhibit("parade", "Every class in three outfits, turning, as the game dresses them")]
internal static class Parade
{
    private const int Outfits = 3;
    private const float Apart = 1.42f;

    private static readonly Color s_boards = new(0.52f, 0.37f, 0.27f), s_rug = new(0.5f, 0.2f, 0.24f);

    public static void Build(Stage stage)
    {
        // Troupe.Gather ticks the host while its bundles load, so frames pass before the stage is
        // ready. The camera stays off until bodies and light are in place.
        stage.Camera.Enabled = false;
        Troupe.Gather();
        for (var row = 0; row < 2; row++)
        {
            var (height, z) = (row * 1.5f, row * 2.6f);
            Stage.Add(Props.Box(1, 1, row == 0 ? s_boards : s_boards * new Color(0.8f, 0.8f, 0.85f)), new Material("Lit"), new Vector3(0, height - 1.5f, z + 0.4f))
                .Transform.LocalScale = new Vector3(18, 1.5f, 2.8f);
            for (var i = 0; i < 3 * Outfits; i++)
            {
                // Nine places centred on i = 4, with 0.3 more wherever the class changes: i = 0
                // stands at -5.98, i = 2 at -3.14 and i = 3 at -1.42.
                var place = new Vector3((i - 4) * Apart + (i / Outfits - 1) * 0.3f, height, z);
                // The quotient picks the class and the remainder the outfit: row 1 with i = 7 is
                // Classes[5] in outfit 2, facing 180 degrees.
                Troupe.Enter(Troupe.Classes[row * 3 + i / Outfits], i % Outfits + 1, place, 180 + (i % Outfits - 1) * 16).Owner.AddComponent<Turntable>();
            }
        }
        Light(stage);
        stage.Camera.Enabled = true;
        stage.Camera.FieldOfView = 24;
        stage.Camera.Transform.Position = new Vector3(0, 4.2f, -17.5f);
        stage.Camera.Transform.LookAt(new Vector3(0, 1.62f, 1.2f));
    }

    private static void Light(Stage stage)
    {
        stage.Camera.Clear = ClearKind.Color;
        stage.Camera.Background = new Color(0.17f, 0.2f, 0.3f);
        stage.Sun.Transform.EulerAngles = new Vector3(38, 28, 0);
        stage.Sun.Color = new Color(1, 0.93f, 0.82f);
        Stage.Add(Props.Box(1, 1, s_rug), new Material("Lit"), new Vector3(0, 0, 4.2f)).Transform.LocalScale = new Vector3(22, 7, 0.2f);
        for (var i = -1; i <= 1; i += 2) Stage.AddLantern(new Vector3(i * 6.5f, 3.4f, -2.4f), 9, new Color(1, 0.72f, 0.42f), 0.8f);
    }
}
