/*
 * Opens the verifying scene, reports the start of loading and then sets the bar to 62 percent.
 */
using Game;

namespace Gallery.Title;

[Exhibit("version-check", "The bar that fills while the game is made ready")]
internal static class VersionCheck
{
    public static void Build(Stage stage)
    {
        if (TitlePage.Start(stage).OpenUIScene<UIAppVerifyingScene>() is not { } page) return;
        page.OnLoadAssetBundleStart();
        page.SetProgressValue(0.62f);
    }
}
