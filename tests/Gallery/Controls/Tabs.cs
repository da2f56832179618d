/*
 * Builds a panel with four tabs in one toggle group and three separate switches below them. The
 * tabs write into a shared heading, and the tab named Closed refuses to be selected.
 */
using Engine.UI;
using Gallery.UI;
using Game;

namespace Gallery.Controls;

[Exhibit("tab", "Tabs with a mark for news, of which one refuses to open, and switches that glide")]
internal static class Tabs
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 340, 160, 600, 400);
        var text = page.Write("Heading", "", 40, 110, 520, panel);
        var group = panel.Owner.AddComponent<ToggleGroup>();
        var names = new[] { "Harbour", "Market", "Guild", "Closed" };
        for (var i = 0; i < names.Length; i++)
        {
            // A local of the loop body, so that the two handlers below keep the name of their own
            // tab.
            var name = names[i];
            var tab = page.Add("Tab", 36 + i * 134, 40, 126, 44, panel).Owner.GetComponent<QXToggle>()!;
            tab.Group = group;
            tab.SetText(name);
            tab.SetNotify(i == 2);
            // A tab that goes off writes the text back unchanged, so the message of the newly
            // opened tab survives whichever of the two reports first.
            tab.OnValueChanged.Add(on => text.Text = on ? $"{name} is open" : text.Text);
            tab.checkSelectedToggle = _ => name != "Closed";
            // Set last, when the group, the handler and the check are in place; Market starts
            // open.
            tab.IsOn = i == 1;
        }
        var choices = new[] { "Show other sailors", "Ring the bell at noon", "Keep the lanterns lit" };
        for (var i = 0; i < choices.Length; i++)
        {
            page.Write("Body", choices[i], 120, 186 + i * 56, 400, panel);
            page.Add("Switch", 44, 180 + i * 56, panel).Owner.GetComponent<QXToggle>()!.IsOn = i != 1;
        }
    }
}
