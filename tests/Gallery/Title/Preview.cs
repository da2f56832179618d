/*
 * Opens the video popup with a film given by path. Bundles are opened first, and without a popup
 * nothing is played.
 */
using Gallery.Bodies;
using Gallery.Widgets;
using Game;

namespace Gallery.Title;

[Exhibit("video-popup", "A film in a window, with captions")]
internal static class Preview
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        Troupe.OpenBundles();
        manager.OpenUI<UIVideoPopup>(false)?.Init("Videos/Preview");
    }
}
