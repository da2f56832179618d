/*
 * Lays shared templates out on two panels side by side, controls on the left and goods on the
 * right, with sample texts and states. Build makes the page and the panels and hands each panel to
 * the method that fills it; nothing here listens to events. Page.Label and Page.Picture return the
 * rect they were given, not the child they changed, so nested calls fill several children of one
 * template. Popups also calls Build, to have a full screen beneath its message.
 */
using Engine.UI;

namespace Gallery.UI;

[Exhibit("look", "All shared templates of the screens together")]
internal static class Look
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        // The panels run from 24 to 624 and from 656 to 1256, which leaves a gap of 32 between
        // them.
        AddControls(page, page.Add("Panel", 24, 20, 600, 680));
        AddGoods(page, page.Add("Panel", 656, 20, 600, 680));
    }

    private static void AddControls(Page page, Rect panel)
    {
        // The place given to Add does not last, as Stretched sets the anchors, position and size
        // anew.
        Page.Label(page.Add("TitleBar", 0, 0, panel).Stretched(), "Title", "Lanternreach");
        var tabs = panel.Owner.AddComponent<ToggleGroup>();
        var names = new[] { "Harbour", "Market", "Guild", "Watch" };
        for (var i = 0; i < names.Length; i++)
        {
            // Tabs 128 wide at steps of 136 leave 8 between them. The last runs from 440 to 568,
            // so the margin on the right is 32, as on the left.
            var tab = Page.Label(page.Add("Tab", 32 + i * 136, 84, 128, 44, panel), "Label", names[i]).Owner.GetComponent<Toggle>()!;
            // The tab joins the group before its state is set, so the group already has it when
            // the first one is turned on.
            tab.Group = tabs;
            tab.IsOn = i == 0;
            tab.Rect.Find("Dot")!.Owner.SetActive(i == 2);
        }
        page.Add("Button", 32, 148, panel);
        page.Add("ButtonSecondary", 224, 148, panel);
        page.Add("ButtonDanger", 416, 148, 152, 52, panel);
        // The same template as the first button, shown in its disabled state.
        page.Add("Button", 32, 212, panel).Owner.GetComponent<Button>()!.Interactable = false;
        var icons = new[] { "Gear", "Mail", "Bag", "Map", "Chat", "Search" };
        for (var i = 0; i < icons.Length; i++) Page.Picture(page.Add("ButtonIcon", 224 + i * 58, 214, panel), "Icon", icons[i]);

        page.Write("Heading", "Lantern oil", 32, 284, 200, panel);
        page.Write("Value", "1,240 / 2,000", 408, 286, 160, panel);
        // Only the label is written; the fill keeps the amount that the template gives it.
        Page.Label(page.Add("Gauge", 32, 318, 536, 18, panel), "Label", "62 %");
        page.Add("Slider", 32, 356, 300, 36, panel);
        page.Add("Toggle", 360, 358, panel).Owner.GetComponent<Toggle>()!.IsOn = true;
        page.Add("Toggle", 432, 358, panel);
        var box = page.Add("CheckBox", 32, 408, 240, 32, panel);
        Page.Label(box, "Label", "Light the quay at dusk").Owner.GetComponent<Toggle>()!.IsOn = true;
        page.Add("CheckBox", 320, 408, 240, 32, panel);
        page.Add("InputField", 32, 460, 260, 46, panel);
        page.Add("DropDown", 308, 460, 260, 46, panel);
        // The text has two lines, one with a colour tag and one in Korean. Write sets only the
        // width, so the height for both lines is set here.
        page.Write("Body", "The lamps along the quay burn until <color=#F9C76A>dawn</color>.\n등불은 새벽까지 타오릅니다.", 32, 530, 360, panel).Rect.SetHeight(48);
        page.Write("Caption", "Last lit by the harbour watch, 3 minutes ago", 32, 596, 400, panel);
    }

    private static void AddGoods(Page page, Rect panel)
    {
        Page.Label(page.Add("TitleBar", 0, 0, panel).Stretched(), "Title", "Storehouse");
        // One icon for each grade, found at grade - 1, so this array needs as many entries as the
        // loop below has grades.
        var icons = new[] { "Sword", "Shield", "Gem", "Coin", "Star", "Heart", "Lantern" };
        for (var grade = 1; grade <= 7; grade++)
        {
            // Seven cells 72 wide at steps of 77 run from 32 to 566, just within the 568 at which
            // the inset below ends.
            var cell = page.Add("ItemCell", 32 + (grade - 1) * 77, 88, 72, 72, panel);
            // The inner call sets the picture of the grade and returns the cell, in which the
            // outer call then finds the icon.
            Page.Picture(Page.Picture(cell, "Grade", "Cell_" + grade), "Icon", icons[grade - 1]);
            // The other grades show thirteen times their number, from 13 to 91. Grade 4 gets an
            // empty text, to show a cell without a count.
            Page.Label(cell, "Count", grade == 4 ? "" : (grade * 13).ToString(System.Globalization.CultureInfo.InvariantCulture));
            // Both marks are set on each cell, so what the template shows by default does not
            // matter: grade 3 is chosen and grade 6 locked.
            cell.Find("Chosen")!.Owner.SetActive(grade == 3);
            cell.Find("Lock")!.Owner.SetActive(grade == 6);
        }
        page.Add("Inset", 32, 180, 536, 250, panel);
        var rows = new[] { ("Copper lantern", "Shines through fog", "320"), ("Storm glass", "Keeps its flame in any wind", "1,150"), ("Wick and oil", "Lasts for seven nights", "45") };
        for (var i = 0; i < rows.Length; i++)
        {
            // Rows 66 high at steps of 74 leave 8 between them. The third ends at 406, inside the
            // inset, which ends at 430.
            var row = page.Add("ListRow", 44, 192 + i * 74, 512, 66, panel);
            Page.Label(Page.Label(Page.Label(row, "Title", rows[i].Item1), "Note", rows[i].Item2), "Value", rows[i].Item3);
            Page.Picture(row, "Icon", i == 0 ? "Lantern" : i == 1 ? "Gem" : "Coin");
            row.Find("Chosen")!.Owner.SetActive(i == 1);
        }
        var tip = page.Add("Tooltip", 32, 456, panel);
        Page.Label(Page.Label(tip, "Title", "Storm glass"), "Text", "Blown on the eastern pier. The flame inside bends, but it never goes out.");
        var message = page.Add("Panel", 306, 452, 270, 190, panel);
        // The message is a panel inside the panel, so from here on places count from its own
        // corner.
        page.Write("Body", "Sell this item for\n<b>1,150</b> coins?", 20, 38, 230, message).Alignment = Alignment.MiddleCenter;
        page.Add("ButtonSecondary", 26, 110, 104, 46, message);
        page.Add("Button", 140, 110, 104, 46, message);
    }

    /// <summary>Hangs a title bar on its panel's upper edge, where the template has it.</summary>
    private static Rect Stretched(this Rect bar)
    {
        // With anchors on both upper corners the width follows the panel, less 44: a panel 600
        // wide gets a bar of 556. The position puts the bar's pivot 14 below the edge.
        bar.SetAnchors(new(0, 1), new(1, 1));
        bar.AnchoredPosition = new(0, -14);
        bar.SizeDelta = new(-44, 48);
        return bar;
    }
}
