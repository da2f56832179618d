/*
 * Starts the loading display for a town and sets each loading widget found to 0.6, so it stands
 * still partway.
 */
using Engine;
using Game;

namespace Gallery.Widgets;

[Exhibit("loading", "The screen that hides a world while it loads")]
internal static class LoadingScreens
{
    public static void Build(Stage stage)
    {
        Client.Start(stage).OnLoadingProgress(true, eWorldType.Town);
        foreach (var screen in Engine.Scenes.FindComponents<LoadingWidget>()) screen.SetProgress(0.6f);
    }
}
