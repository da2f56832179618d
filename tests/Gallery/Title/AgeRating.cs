/*
 * Opens the splash page with the region set to Korea beforehand, as the page's content depends on
 * it.
 */
using Game;

namespace Gallery.Title;

[Exhibit("age-rating", "What players in Korea see next")]
internal static class AgeRating
{
    public static void Build(Stage stage)
    {
        var manager = TitlePage.Start(stage);
        Global.LoginManager.SetRegionInfo(new System.Globalization.RegionInfo("KR"));
        manager.OpenUIScene<UISplashPage>();
    }
}
