/*
 * Opens the splash page over the title, leaving the region as it is.
 */
using Game;

namespace Gallery.Title;

[Exhibit("splash", "The maker's logo, which the program begins with")]
internal static class Splash
{
    public static void Build(Stage stage)
    {
        TitlePage.Start(stage).OpenUIScene<UISplashPage>();
    }
}
