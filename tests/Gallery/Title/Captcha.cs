/*
 * Starts the client and opens the captcha popup over it.
 */
using Gallery.Widgets;
using Game;

namespace Gallery.Title;

[Exhibit("captcha", "A picture that only persons can read")]
internal static class Captcha
{
    public static void Build(Stage stage)
    {
        Client.Start(stage).OpenUI<UICaptchaPopup>(false);
    }
}
