/*
 * Opens the intro scene over the title screen, with no further setup.
 */
using Game;

namespace Gallery.Title;

[Exhibit("intro", "The film before the first steps of a new character")]
internal static class Intro
{
    public static void Build(Stage stage)
    {
        TitlePage.Start(stage).OpenUIScene<UIIntroScene>();
    }
}
