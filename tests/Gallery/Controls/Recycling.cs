/*
 * Builds three scrolling examples on one page: a column of letters, a grid of goods and a strip of
 * three cards that snap. For the column and the grid, View makes the scroll area and Template an
 * inactive sample item with its script. The controller takes both in OnInit and gets the numbers
 * in OnEnter, so OnInit has to come first.
 */
using System.Globalization;
using Engine;
using Engine.UI;
using Gallery.UI;
using Game;

namespace Gallery.Controls;

[Exhibit("recycling", "A long list and a long grid of few items, and pages that snap")]
internal static class Recycling
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        // The column and the grid share this list, which runs from 0 to 499, so its first letter
        // is Letter 0.
        var numbers = Enumerable.Range(0, 500).ToList();

        var left = page.Add("Panel", 50, 60, 440, 600);
        page.Write("Heading", "500 letters", 36, 34, 300, left);
        var column = new VScrollViewController<int>();
        column.OnInit(View(page, left, 372, 480), Template<Letter>(page, left, "ListRow", 350, 68), eScrollPattern.VerticalDown);
        column.OnEnter(numbers);

        var right = page.Add("Panel", 520, 60, 710, 330);
        page.Write("Heading", "500 goods", 36, 34, 300, right);
        var grid = new MultiScrollController<int>();
        grid.OnInit(View(page, right, 644, 210), Template<Good>(page, right, "ItemSlot", 88, 88));
        grid.OnEnter(numbers);

        AddPages(page, page.Add("Panel", 520, 410, 710, 250));
    }

    private static ScrollView View(Page page, Rect panel, float width, float height) =>
        page.Add("ScrollArea", 32, 78, width, height, panel).Owner.GetComponent<ScrollView>()!;

    /// <summary>
    /// The script is added here, so the named block needs none of its own. The sample hangs on the
    /// panel, not in the scroll content, and is switched off so that it does not show there as an
    /// extra item.
    /// </summary>
    private static SceneObject Template<T>(Page page, Rect panel, string name, float width, float height) where T : BaseScrollItem, new()
    {
        var template = page.Add(name, 0, 0, width, height, panel).Owner;
        template.AddComponent<T>();
        template.SetActive(false);
        return template;
    }

    private static void AddPages(Page page, Rect panel)
    {
        var view = page.Add("ScrollArea", 110, 40, 490, 130, panel);
        // The bar is hidden here, and the view's reference to it is cleared below, so that the
        // view no longer works with a bar nobody sees.
        view.Find("Bar")!.Owner.SetActive(false);
        var scroll = view.Owner.GetComponent<ScrollView>()!;
        (scroll.Horizontal, scroll.Vertical, scroll.VerticalBar) = (true, false, null);
        foreach (var text in new[] { "The harbour opens at dawn", "Oil is cheap on Thursdays", "Mind the reef in the north" })
        {
            var card = page.Add("Inset", 0, 0, 440, 110, scroll.Content);
            page.Write("Heading", text, 0, 40, 440, card).Alignment = Alignment.MiddleCenter;
        }
        var pages = view.Owner.AddComponent<ScrollSnapRect>();
        pages.prevButton = Arrow(page, panel, 46, "Back");
        pages.nextButton = Arrow(page, panel, 616, "Next");
        pages.PageText = page.Write("Body", "", 255, 186, 200, panel);
        pages.PageText.Alignment = Alignment.MiddleCenter;
        // Runs last, when the cards are in the content and the arrows and the page text are
        // assigned, so that the setup finds them all.
        pages.Initialize(1);
    }

    /// <summary>
    /// Returns the object of the whole button and not that of its icon, since the snapping
    /// component is given the thing to press.
    /// </summary>
    private static SceneObject Arrow(Page page, Rect panel, float x, string icon) =>
        Page.Picture(page.Add("ButtonIcon", x, 80, panel), "Icon", icon).Owner;
}
