/*
 * Shows each kind of button twice, usable on the left and locked on the right, with one shared
 * line of text for the last click.
 */
using Engine.UI;

namespace Gallery.UI;

[Exhibit("button", "Buttons in their kinds; the text counts the clicks")]
internal static class Buttons
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 340, 160, 600, 400);
        var text = page.Write("Heading", "Nothing pressed yet", 40, 44, 520, panel);
        var kinds = new[] { "Button", "ButtonSecondary", "ButtonDanger", "ButtonIcon", "ButtonClose" };
        for (var i = 0; i < kinds.Length; i++)
        {
            // Declared inside the loop, so each kind counts by itself.
            var clicks = 0;
            // The handler captures this copy. It couldn't use kinds[i], because i is shared by all
            // rounds and is 5, past the end, when a click comes.
            var name = kinds[i];
            for (var locked = 0; locked < 2; locked++)
            {
                var button = page.Add(name, 40 + locked * 260, 92 + i * 58, panel).Owner.GetComponent<Button>()!;
                button.Interactable = locked == 0;
                button.OnClick.Add(() => text.Text = $"{name} pressed <color=#F9C76A>{++clicks}</color> times");
            }
        }
    }
}
