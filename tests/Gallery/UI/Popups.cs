/*
 * Lays a message over a full screen by building Look first and then a second page for the popup
 * alone. The close button destroys the canvas of the second page with everything on it, and the
 * screen beneath stays.
 */
using Engine.UI;

namespace Gallery.UI;

[Exhibit("popup", "A message over a screen")]
internal static class Popups
{
    public static void Build(Stage stage)
    {
        Look.Build(stage);
        var page = new Page(stage);
        // Each Page brings its own sky, and this one would hide the screen that Look has built.
        page.Root.Find("Evening")!.Owner.SetActive(false);
        var popup = page.Add("Popup", 0, 0).Stretch();
        Page.Label(Page.Label(popup, "Box/TitleBar/Title", "Leave the harbour?"), "Box/Text", "The tide turns in <color=#F9C76A>ten minutes</color>. Unsold goods stay in your storehouse.");
        Page.Label(Page.Label(popup, "Box/Buttons/BtnLeft/Label", "Stay"), "Box/Buttons/BtnRight/Label", "Set sail");
        popup.Find("Box/TitleBar/BtnClose")!.Owner.GetComponent<Button>()!.OnClick.Add(() => Engine.EngineObject.Destroy(page.Canvas.Owner));
    }
}
