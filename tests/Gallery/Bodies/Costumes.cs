/*
 * Holds two displays of clothing. The first shows five outfits on every class, one row for each
 * outfit, every row higher and further back than the one before. The second pairs things carried
 * on the back with an outfit and hangs each on the body's Backpack node.
 */
using System.Numerics;
using Engine;

namespace Gallery.Bodies;

[Exhibit("costumes", "Every theme that Rosa Kindle sews and lends, on every class")]
internal static class Costumes
{
    /// <summary>
    /// Outfits 17 to 21.
    /// </summary>
    private const int First = 17, Themes = 5;

    public static void Build(Stage stage)
    {
        for (var theme = 0; theme < Themes; theme++)
            for (var i = 0; i < Wardrobe.Players.Length; i++)
                Wardrobe.Dress(Wardrobe.Players[i], new Vector3((i - 2.5f) * 1.6f + (theme % 2) * 0.3f, theme * 1.9f, theme * 0.4f), yaw: 195, outfit: First + theme);
        Wardrobe.Show(stage, 40, from: new Vector3(0, 5.2f, -14.5f), at: new Vector3(0, 4.6f, 0));
    }
}

[Exhibit("costume-loads", "What one can wear on the back, each with the clothes that it belongs to")]
internal static class CostumeLoads
{
    private static readonly (string Load, int Outfit)[] s_all =
        [("Props/PaperLantern", 4), ("Costumes/Rope", 1), ("Costumes/Loaves", 17), ("Costumes/Ladder", 18), ("Costumes/Hamper", 19), ("Costumes/SignalLamp", 20), ("Costumes/Umbrella", 21)];

    public static void Build(Stage stage)
    {
        for (var i = 0; i < s_all.Length; i++)
        {
            var (load, outfit) = s_all[i];
            // Classes are used in turn, starting over when there are more loads than classes. A
            // missing body leaves its place empty, as places go by the index.
            if (Wardrobe.Dress(Wardrobe.Players[i % Wardrobe.Players.Length], new Vector3((i - 3) * 1.3f, 0, 0), yaw: 25, outfit) is not { } body) continue;
            // Without a Backpack node, or without the model, the body stands there with no load.
            if (body.Transform.FindBelow("Backpack") is { } back) Assets.Load<SceneObject>("Models/" + load)?.Copy(back);
        }
        Wardrobe.Show(stage, 30, from: new Vector3(0, 1.5f, -9), at: new Vector3(0, 0.95f, 0));
    }
}
