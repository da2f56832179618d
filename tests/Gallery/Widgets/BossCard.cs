/*
 * Opens the scene that announces a boss and writes a sample name and title straight into its
 * parts, so no boss has to be set up.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("boss-card", "The name of a boss in its cut scene")]
internal static class BossCard
{
    public static void Build(Stage stage)
    {
        var card = Client.Start(stage).OpenUIScene<UIBossAppear>()!.Transform;
        card.WritePart("Name", "The Sexton");
        card.WritePart("SubName", "Keeper of the drowned bell");
    }
}
