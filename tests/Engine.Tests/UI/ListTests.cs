/*
 * Checks a scrolling list that keeps rows only for what is in sight and asks a callback to fill
 * them. AddList builds the view, its content and a row template, and Init then starts the list
 * with a count and a filler, usually Fill, which notes each index in _filled. The view stands at
 * 100, 100, so with a height of 400 its upper edge is at 500 and ten rows of 40 fit. Tests scroll,
 * drag or move the list and compare the rows in Shown with these edges.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class ListTests : CanvasHost
{
    private readonly List<int> _filled = [];

    /// <summary>
    /// The count of 10,000 must not matter: Init fills just the ten rows that fit, and the content
    /// holds at most four more children while scrolling.
    /// </summary>
    [Fact]
    public void OnlyRowsInSightAreAliveHoweverFarTheListScrolls()
    {
        var list = AddList(viewHeight: 400);
        list.Init(10_000, Fill);
        Assert.Equal(Enumerable.Range(0, 10), _filled);

        for (var step = 0; step < 300; step++)
        {
            // Steps of unequal size in both directions, each larger than the view, replace the
            // visible rows wholesale, and Shown must still be in order of index.
            list.ScrollView.OnScroll(new PointerEvent { Scroll = new Vector2(0, step % 7 == 0 ? 900 : -1234) });
            Frames(1);
            Assert.InRange(list.ScrollView.Content.ChildCount, 10, 10 + 4);
            Assert.Equal(list.Shown.Select(item => item.Index).Order(), list.Shown.Select(item => item.Index));
        }
        list.MoveTo(9_999);
        Assert.Equal(9_999, list.Shown[^1].Index);
        // The last row rests with its lower edge on the lower edge of the view, at 100.
        Assert.Equal(100, list.Shown[^1].Rect.Position.Y, 1);
    }

    /// <summary>
    /// Heights go 20, 50, 80 by index % 3, so a position cannot be had by multiplying the index
    /// with one row height.
    /// </summary>
    [Fact]
    public void RowsOfDifferentHeightStandCloseTogether()
    {
        var list = AddList(viewHeight: 400);
        list.Gap = 5;
        list.Init(200, (view, index) =>
        {
            var item = Fill(view, index)!;
            item.Rect.SetHeight(20 + index % 3 * 30);
            return item;
        });
        // The second argument is the distance from the upper edge of the view to the top of the
        // row, so row 100 has its top at 500 - 50 = 450.
        list.MoveTo(100, 50);
        Frames(2);
        var shown = list.Shown;
        for (var i = 1; i < shown.Count; i++)
            Assert.Equal(shown[i - 1].Rect.Position.Y - 5 - shown[i].Rect.Height, shown[i].Rect.Position.Y, 1);
        Assert.Equal(500 - 50, TopOf(list.FindShown(100)!), 1);

        var below = TopOf(list.FindShown(102)!);
        // Row 101 has 101 % 3 = 2 and thus a height of 80. At 150 it pushes row 102 down by 70,
        // while row 100 above it stays. The list learns of the new height through ItemSizeChanged.
        list.FindShown(101)!.Rect.SetHeight(150);
        list.ItemSizeChanged(101);
        Assert.Equal(below - 70, TopOf(list.FindShown(102)!), 1);
        Assert.Equal(450, TopOf(list.FindShown(100)!), 1);
    }

    [Fact]
    public void ANewCountKeepsThePositionUnlessToldOtherwise()
    {
        var list = AddList(viewHeight: 400);
        list.Init(100, Fill);
        list.MoveTo(50);
        list.SetCount(101);
        Assert.Equal(50, list.Shown[0].Index);
        // Row 50 no longer exists among 20, so the position is drawn back until the last row is in
        // sight.
        list.SetCount(20);
        Assert.Equal(19, list.Shown[^1].Index);
        list.SetCount(20, resetPosition: true);
        Assert.Equal(0, list.Shown[0].Index);
        list.SetCount(0);
        Assert.Empty(list.Shown);
    }

    /// <summary>An answer may come while somebody presses. He would choose another row than the one that he sees.</summary>
    [Fact]
    public void AListFilledAnewKeepsWhatIsPressed()
    {
        var (list, clicked) = (AddList(viewHeight: 400), new List<int>());
        // Rows are used again, so the filler looks for a button before it adds one, and Set
        // replaces the old handler where Add would leave one for an earlier index.
        list.Init(5, (view, index) =>
        {
            var item = Fill(view, index)!;
            (item.GetComponent<Button>() ?? item.Owner.AddComponent<Button>()).OnClick.Set(() => clicked.Add(index));
            return item;
        });
        // Row 0 reaches from 460 to 500 and row 1 from 420 to 460, so these heights press the
        // first and the second row.
        foreach (var y in (int[])[480, 440])
        {
            PointAt(200, y);
            Press();
            list.SetCount(5);
            Release();
        }
        Assert.Equal([0, 1], clicked);
    }

    [Fact]
    public void AListWithoutEndShowsLaterRowsAsItsContentSinks()
    {
        var list = AddList(viewHeight: 120);
        // A count of -1 means no end, and the filler sets the limit itself by returning null below
        // index 0.
        list.Init(-1, (view, index) => index < 0 ? null : Fill(view, index));
        list.MoveTo(0);
        Assert.Equal([0, 1, 2], list.Shown.Select(item => item.Index));
        Assert.True(list.Shown[1].Rect.Position.Y > list.Shown[0].Rect.Position.Y);
        // Later rows stand higher here, so content that sinks by 1,000 rows of 40 brings row 1000
        // to where row 0 was.
        list.ScrollView.Content.AnchoredPosition -= new Vector2(0, 40 * 1_000);
        Frames(1);
        Assert.Equal([1000, 1001, 1002], list.Shown.Select(item => item.Index));
    }

    [Fact]
    public void ASnappingListRestsAtARow()
    {
        var list = AddList(viewHeight: 400);
        var finished = new List<int>();
        list.Snaps = true;
        list.SnapFinished += (_, item) => finished.Add(item.Index);
        list.Init(100, Fill);
        Frames(1);
        // Whatever was reported while the list first came to rest is dropped, so that only the
        // move to row 7 is counted.
        finished.Clear();
        list.SnapTarget = 7;
        Frames(90);
        Assert.Equal([7], finished);
        Assert.Equal(500, TopOf(list.FindShown(7)!), 1);

        PointAt(200, 300);
        Press();
        // The pointer travels 50, which is no multiple of the row height of 40. It is then held
        // still for 30 frames, and only one more finished snap may be heard by the end. Which row
        // it is stays open, but its top must be at 500.
        for (var y = 300; y <= 353; y += 10) PointAt(200, y);
        Frames(30);
        Release();
        Frames(90);
        Assert.Equal(2, finished.Count);
        Assert.Equal(500, TopOf(list.FindShown(finished[1])!), 1);
    }

    [Fact]
    public void PullingBeyondTheEndSwingsBack()
    {
        var list = AddList(viewHeight: 400);
        list.Init(100, Fill);
        PointAt(200, 400);
        Press();
        // The pointer goes down by 180 while the list is already at its start. The content follows
        // by 150 at most, so the pull is damped, and after the release it returns to 0.
        for (var y = 400; y > 200; y -= 20) PointAt(200, y);
        Assert.InRange(list.ScrollView.Content.AnchoredPosition.Y, -150, -20);
        Release();
        Frames(90);
        Assert.Equal(0, list.ScrollView.Content.AnchoredPosition.Y, 3);
        Assert.Equal(1, list.ScrollView.VerticalPosition, 3);
    }

    private ListItem? Fill(ListView list, int index)
    {
        _filled.Add(index);
        var item = list.NewItem("Row");
        item!.Rect.SetHeight(40);
        return item;
    }

    private static float TopOf(ListItem item) => item.Rect.Position.Y + item.Rect.Height;

    /// <summary>
    /// Content is tied to the upper edge of the view and as wide as it. The template must be named
    /// Row, since Fill asks for it by that name, and it has to be in Templates before a test calls
    /// Init.
    /// </summary>
    private ListView AddList(float viewHeight)
    {
        var view = Add<Image>(100, 100, 300, viewHeight).Owner.AddComponent<ScrollView>();
        view.Content = view.Rect.Add<Rect>("Content");
        view.Content.SetAnchors(Vector2.UnitY, Vector2.One);
        view.Content.SizeDelta = Vector2.Zero;
        var row = Add<Image>(0, 0, 300, 40, view.Content);
        row.Owner.Name = "Row";
        var list = view.Owner.AddComponent<ListView>();
        list.Templates.Add(row.Rect);
        return list;
    }
}
