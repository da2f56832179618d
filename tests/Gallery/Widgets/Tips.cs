/*
 * Opens the frame rate widget, the skip scene and a tooltip, in that order, on one UIManager. The
 * tooltip's place is given as a vector.
 */
using System.Numerics;
using Game;

namespace Gallery.Widgets;

[Exhibit("tip", "A tooltip, the frame rate and the way out of a sequence")]
internal static class Tips
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        manager.OpenUI<UIFPS>(false);
        manager.OpenUIScene<UISkipScene>();
        manager.OpenBaseTooltip(new Vector3(-0.6f, 0.3f, 0), "Storm warning", "Ships stay in the harbour while the red lantern burns.");
    }
}
