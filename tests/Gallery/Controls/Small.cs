/*
 * Builds three panels on one page: a list whose length can be changed, a group of buttons that
 * show one text at a time, and a set of small marks. Build makes the panels and hands each to its
 * own method, and these share nothing but the page. The components get their references and
 * settings in code, mostly before the call or value that puts them to use.
 */
using System.Globalization;
using Engine;
using Engine.UI;
using Gallery.UI;
using Game;

namespace Gallery.Controls;

[Exhibit("small", "A list that scrolls only when it must, buttons that show one page at a time, sorting, stars and a slot that scales")]
internal static class Small
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        AddList(page, page.Add("Panel", 50, 60, 570, 600));
        AddPages(page, page.Add("Panel", 660, 60, 570, 290));
        AddMarks(page, page.Add("Panel", 660, 380, 570, 280));
    }

    private static void AddList(Page page, Rect panel)
    {
        var elements = page.Add("FewOrMany", 40, 130, 490, 430, panel).Owner.GetComponent<UIGridAndScrollView>()!;
        // Init gives the list its way to fill an element and so precedes the first Refresh. The
        // index counts from zero, so index 0 becomes Letter 1.
        elements.Init((element, index) => Page.Label((Rect)element.Transform, "Texts/Title", $"Letter {(index + 1).ToString(CultureInfo.InvariantCulture)}"));
        elements.Refresh(3);
        var counts = new[] { 0, 3, 40 };
        for (var i = 0; i < counts.Length; i++)
        {
            // Each handler captures its own copy. Had it captured i, which the whole loop shares,
            // a press would read counts[3], past the end of the array.
            var count = counts[i];
            var button = Page.Label(page.Add("ButtonSecondary", 40 + i * 168, 44, 154, 52, panel), "Label", count.ToString(CultureInfo.InvariantCulture));
            button.Owner.GetComponent<Button>()!.OnClick.Add(() => elements.Refresh(count));
        }
    }

    private static void AddPages(Page page, Rect panel)
    {
        var group = panel.Owner.AddComponent<ClickTargetActiveGroup>();
        var names = new[] { "Tides", "Winds", "Stars" };
        for (var i = 0; i < names.Length; i++)
        {
            // The three texts lie on the same spot, so two of them must be hidden at any time for
            // the third to be readable.
            var text = page.Write("Heading", $"The book of {names[i].ToLowerInvariant()}", 40, 170, 490, panel);
            text.Alignment = Alignment.MiddleCenter;
            var button = Page.Label(page.Add("ButtonSecondary", 40 + i * 168, 44, 154, 52, panel), "Label", names[i]).Owner;
            var target = button.AddComponent<ClickTargetActive>();
            (target.goTargetActiveArray, target.group) = ([text.Owner], group);
            group.Add(target);
            // Runs after the target has its text and its group, and leaves the first book open and
            // the other two closed.
            target.SetActive(i == 0);
        }
    }

    private static void AddMarks(Page page, Rect panel)
    {
        var sort = page.Add("ButtonIcon", 40, 50, panel).Owner.AddComponent<UISortOrderButton>();
        var ascending = Page.Picture(sort.Rect, "Icon", "Next").Find("Icon")!;
        (sort.imgAscendingIcon, sort.imgDescendingIcon) = (ascending.GetComponent<Image>(), ascending.Copy(sort.Transform).GetComponent<Image>());
        // The descending icon is a copy of the ascending one, so it keeps its place and size and
        // needs just another sprite. Both icons are assigned before SetSortOrder is first called.
        sort.imgDescendingIcon!.Sprite = Assets.Load<Sprite>("UI_New/Atlas/AT_Common:Back");
        sort.SetSortOrder(true);
        sort.Owner.GetComponent<Button>()!.OnClick.Add(() => sort.SetSortOrder(!sort.ascendingOrder));
        page.Write("Body", "Turn the order round", 110, 62, 300, panel);

        // The template and the root are assigned first and the value last, as the targets of a
        // tuple are assigned from left to right. When the count of 5 arrives, the template is
        // already hidden and the pyramid layout chosen.
        var stars = page.Add("Inset", 40, 140, 300, 90, panel).Owner.AddComponent<UIObjectCreator>();
        (stars.template, stars.root) = (Page.Picture(page.Add("ItemSlot", 0, 0, 40, 40, panel), "Icon", "Star").Owner, stars.Transform);
        stars.template.SetActive(false);
        (stars.usePyramidSorting, stars.pyramidInterval, stars.value) = (true, new(46, 10), 5);

        var slot = page.Add("Inset", 380, 110, 150, 120, panel).Owner.AddComponent<SlotScaler>();
        var item = page.Add("ItemSlot", 0, 0, slot.Rect);
        // Both anchors at the middle and an offset of zero centre the item in the slot.
        item.SetAnchors(new(0.5f), new(0.5f));
        item.AnchoredPosition = default;
        (slot.baseSize, slot.target) = (item.Size, slot.Rect);
        // The item joins the list after the base size has been taken from it and the target set.
        slot.soruce.Add(item);
    }
}
