/*
 * Shows four tabs joined in a group, and below them switches and check boxes that stand alone. The
 * group is a component of the panel, and each tab writes its name into the heading when it turns
 * on. A tab gets its group and handler before its state, so the first choice, Market, passes
 * through both.
 */
using Engine.UI;

namespace Gallery.UI;

[Exhibit("toggle", "Switches, boxes, and tabs of which one is on")]
internal static class Toggles
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 340, 160, 600, 400);
        var text = page.Write("Heading", "Choose a tab", 40, 44, 520, panel);
        var group = panel.Owner.AddComponent<ToggleGroup>();
        var names = new[] { "Harbour", "Market", "Guild", "Watch" };
        for (var i = 0; i < names.Length; i++)
        {
            var name = names[i];
            var tab = Page.Label(page.Add("Tab", 36 + i * 134, 96, 126, 44, panel), "Label", name).Owner.GetComponent<Toggle>()!;
            tab.Group = group;
            // Changing tabs turns one on and another off. The tab turned off writes the heading
            // back unchanged, so it cannot wipe the new name, whichever handler runs first.
            tab.OnValueChanged.Add(on => text.Text = on ? $"{name} is open" : text.Text);
            tab.IsOn = i == 1;
        }
        for (var i = 0; i < 3; i++)
        {
            page.Add("Switch", 40, 176 + i * 56, panel).Owner.GetComponent<Toggle>()!.IsOn = i == 0;
            // The boxes start on, off, on, and the switches beside them on, off, off.
            page.Add("CheckBox", 160, 176 + i * 56, 300, 32, panel).Owner.GetComponent<Toggle>()!.IsOn = i != 1;
        }
    }
}
