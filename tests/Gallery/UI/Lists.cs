/*
 * Shows two lists filled by callback: a vertical one of 10,000 rows made from two templates, and a
 * horizontal strip of 30 cards that snaps. Each puts a ListView on a copied scroll area, adds its
 * templates through AddTemplate and then calls Init with a count and a callback. The callback asks
 * the list for an item by template name, fills it for the index it is given and returns it, so the
 * templates have to be there first.
 */
using System.Globalization;
using System.Numerics;
using Engine.UI;

namespace Gallery.UI;

[Exhibit("list", "Ten thousand rows of two templates, and a strip that snaps")]
internal static class Lists
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 60, 60, 620, 600);
        page.Write("Heading", "10,000 goods", 36, 34, 400, panel);
        var list = page.Add("ScrollArea", 32, 76, 556, 486, panel).Owner.AddComponent<ListView>();
        list.Gap = 8;
        AddTemplate(page, list, "ListRow", 66);
        AddTemplate(page, list, "Heading", 34);
        list.Init(10_000, (view, index) =>
        {
            // An index divisible by ten is a shelf: 0 gives Shelf 1, 10 gives Shelf 2, and 11 to
            // 19 are crates. The template depends on the index alone, so rows may be asked for in
            // any order.
            var item = view.NewItem(index % 10 == 0 ? "Heading" : "ListRow")!;
            if (index % 10 == 0) item.GetComponent<TextGraphic>()!.Text = string.Create(CultureInfo.InvariantCulture, $"Shelf {index / 10 + 1}");
            else Page.Label(item.Rect, "Texts/Title", string.Create(CultureInfo.InvariantCulture, $"Crate {index}"));
            return item;
        });

        var strip = page.Add("Panel", 720, 60, 500, 230);
        page.Write("Heading", "Drag me: I stop at a card", 36, 34, 400, strip);
        var cards = page.Add("ScrollArea", 34, 80, 432, 112, strip).Owner.AddComponent<ListView>();
        (cards.ScrollView.Horizontal, cards.ScrollView.Vertical, cards.ScrollView.VerticalBar) = (true, false, null);
        // The scroll view has just let go of its vertical bar, so the bar's object is hidden as
        // well.
        cards.Rect.Find("Bar")!.Owner.SetActive(false);
        cards.Direction = ListDirection.Right;
        cards.Snaps = true;
        cards.Gap = 8;
        // Anchors from (0, 0) to (0, 1) tie the content to the left edge over the full height,
        // which leaves its width free to grow with the cards.
        cards.ScrollView.Content.SetAnchors(Vector2.Zero, Vector2.UnitY);
        AddTemplate(page, cards, "ItemSlot", 100);
        // AddTemplate makes a template as wide as the content, which suits rows but not cards side
        // by side, so the width is set afterwards.
        cards.Templates[0].SetWidth(100);
        cards.Init(30, (view, index) =>
        {
            var item = view.NewItem("ItemSlot")!;
            // The seven cell pictures repeat: index 6 gives Cell_7 and index 7 gives Cell_1 again.
            Page.Picture(item.Rect, "Grade", "Cell_" + (index % 7 + 1));
            return item;
        });
    }

    private static void AddTemplate(Page page, ListView list, string name, float height)
    {
        var row = page.Add(name, 0, 0, list.ScrollView.Content);
        // NewItem is asked for this name, so the copy must carry exactly the name that the
        // callbacks use.
        row.Owner.Name = name;
        // Anchored along the upper edge with a SizeDelta of 0 across, a row takes the full width
        // of the content, and only its height is fixed.
        row.SetAnchors(Vector2.UnitY, Vector2.One);
        row.Pivot = new Vector2(0, 1);
        (row.AnchoredPosition, row.SizeDelta) = (Vector2.Zero, new Vector2(0, height));
        list.Templates.Add(row);
    }
}
