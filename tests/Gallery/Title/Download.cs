/*
 * Opens the download page over the title picture and, if it opened, fills it with a made-up state.
 */
using Game;

namespace Gallery.Title;

[Exhibit("download", "How far the download is, over the title picture or a film")]
internal static class Download
{
    public static void Build(Stage stage)
    {
        if (TitlePage.Start(stage).OpenUIScene<UIDownloadPage>() is { } page) Downloads.Show(page);
    }
}
