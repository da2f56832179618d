/*
 * Opens the terms scene and, if it opened, acts as though the service terms were clicked.
 */
using Game;

namespace Gallery.Title;

[Exhibit("terms", "The question for consent")]
internal static class Terms
{
    public static void Build(Stage stage)
    {
        TitlePage.Start(stage).OpenUIScene<UITermsOfServiceScene>()?.OnClick_ServiceTerms();
    }
}
