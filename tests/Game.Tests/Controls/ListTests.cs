/*
 * Checks lists and grids that show long data with few items, and the calling of handlers by name.
 * AddView builds a view of 300 by 200 with a hidden template of 100 by 40. The scrolling tests
 * move the content, run a frame and read the numbers of the living items through Shown. _numbers
 * is the caller's own list, so the tests also watch what happens to it.
 */
using System.Numerics;
using Engine.UI;

namespace Game.Tests.Controls;

public sealed class ListTests : ControlHost
{
    private readonly List<int> _numbers = [.. Enumerable.Range(0, 100)];

    /// <summary>A view of five rows of 40.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(199)]
    [InlineData(1000)] // several pages at once
    [InlineData(3800)]
    public void RowsInSightShowTheirDataHoweverFarTheListJumped(float scrolled)
    {
        var (view, template) = AddView();
        var list = new VScrollViewController<int>();
        list.OnInit(view, template, eScrollPattern.VerticalDown);
        list.OnEnter(_numbers);
        // Going to 2000 first makes each case a jump, even the one to 0. The content is 4000 high,
        // so 3800 is its very end.
        foreach (var place in new[] { 2000, scrolled })
        {
            view.Content.AnchoredPosition = new Vector2(0, place);
            Frames(1);
        }
        // Rows beyond the view may be filled as well; what counts is that none in sight is
        // missing. The number of items stays 15 however far the list went.
        Assert.Empty(RowsInSight(scrolled / 40, 5).Except(Shown(list)));
        Assert.Equal(15, list.Items.Count);
    }

    [Fact]
    public void LeavingAListKeepsTheCallersDataAndItCanBeShownAgain()
    {
        var (view, template) = AddView();
        var list = new HScrollViewController<int>();
        list.OnInit(view, template);
        // Entering a second time must not show the rows twice.
        for (var i = 0; i < 2; i++)
        {
            list.OnEnter(_numbers);
            Assert.Equal(Enumerable.Range(0, 10), Shown(list).Order());
        }
        // The caller shortens its own list and OnRefresh gets no data, so the view must still be
        // reading that same list.
        _numbers.RemoveRange(3, 97);
        list.OnRefresh();
        Assert.Equal([0, 1, 2], Shown(list).Order());
        list.OnExit();
        Assert.Equal((0, 3), (Shown(list).Count(), _numbers.Count));
    }

    [Fact]
    public void AGridFillsItsRowsFromTheLeft()
    {
        var (view, template) = AddView();
        var grid = new MultiScrollController<int>();
        grid.OnInit(view, template);
        grid.OnEnter(_numbers);
        // Three items of 100 fit into 300, so 100 numbers need 34 rows, the last with a single
        // one.
        Assert.Equal(34 * 40, view.Content.Height);
        view.Content.AnchoredPosition = new Vector2(0, 20 * 40 + 5);
        Frames(1);
        // Scrolled by 20 rows and 5, the view cuts rows 20 and 25, so six rows are in sight: 18
        // numbers from 60 on.
        Assert.Equal(Enumerable.Range(60, 18), Shown(grid).Order());
        var item = grid.Items.Cast<NumberItem>().First(item => item.Number == 64);
        // 64 is 21 * 3 + 1, which puts it in row 21, second column. Heights run downwards as
        // negative numbers.
        Assert.Equal(new Vector2(100, -21 * 40), item.Rect.AnchoredPosition);
    }

    [Fact]
    public void MessagesReachTheHandlerOfTheirNameAndArguments()
    {
        var heard = new List<string>();
        var actions = new UIModuleAction();
        actions.ConnectAction("buy", (int count, string name) => heard.Add(name + count));
        // The name is taken already, so this handler is not heard, not even when the arguments
        // fail to match the first.
        actions.ConnectAction("buy", () => heard.Add("a second one"));
        actions.ConnectAction("fail", (Action)(() => throw new InvalidOperationException()));
        actions.MessageCallback("buy", [3, "oil"]);
        actions.MessageCallback("buy", [3]);
        actions.MessageCallback("sell", []);
        Assert.Equal(["oil3"], heard);
        // Throws wants exactly this type, so the handler's exception has to arrive without a
        // wrapper from the call.
        Assert.Throws<InvalidOperationException>(() => actions.MessageCallback("fail", []));
    }

    /// <summary>
    /// Items without data stay in the list for later use; Alive tells those that show something.
    /// </summary>
    private static IEnumerable<int> Shown(RecyclingScroll<int> list) =>
        list.Items.Where(item => item.Alive).Cast<NumberItem>().Select(item => item.Number);

    private static IEnumerable<int> RowsInSight(float first, int count) => Enumerable.Range((int)first, count);

    private (ScrollView, SceneObject) AddView()
    {
        var view = Build("""
            <o><Rect size="300 200"/><Image/><ScrollView content="/C"/><o name="C"><Rect size="300 200"/></o>
              <o name="T" active="false"><Rect size="100 40"/><NumberItem/></o>
            </o>
            """);
        return (view.GetComponent<ScrollView>()!, view.Find("T")!.Owner);
    }
}
