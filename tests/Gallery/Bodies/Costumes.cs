using System.Numerics;

namespace Gallery.Bodies;

[Exhibit("costumes", "Every theme that Rosa Kindle sews and lends, on every class")]
internal static class Costumes
{
    private const int First = 17, Themes = 5;

    public static void Build(Stage stage)
    {
        for (var theme = 0; theme < Themes; theme++)
            for (var i = 0; i < Wardrobe.Players.Length; i++)
                Wardrobe.Dress(Wardrobe.Players[i], new Vector3((i - 2.5f) * 1.6f + (theme % 2) * 0.3f, theme * 1.9f, theme * 0.4f), yaw: 195, outfit: First + theme);
        Wardrobe.Show(stage, 40, from: new Vector3(0, 5.2f, -14.5f), at: new Vector3(0, 4.6f, 0));
    }
}
