/*
 * Checks how rows, columns and grids place and size their children. Each test builds a small tree
 * through the helpers of CanvasHost, changes a property, and lets Frames(1) or a direct Rebuild
 * run the layout before it reads the rectangles. Expected numbers are worked out from the
 * container's size, padding and spacing. Boxes made with the five-argument Add report their lower
 * left corner as Position, while those made with a bare Rect.Add report their centre.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class LayoutTests : CanvasHost
{
    /// <summary>
    /// Three children of 100 and two gaps of 5 take 310. Aligned right inside a padding of 10 they
    /// start at 400 - 10 - 310 = 80, and (100 - 40) / 2 = 30 centres them in height.
    /// </summary>
    [Fact]
    public void ARowPlacesActiveChildrenOneAfterAnother()
    {
        var row = Add<HorizontalLayout>(0, 0, 400, 100);
        row.Padding = new Padding(10, 10, 0, 0);
        row.Spacing = 5;
        row.Alignment = Alignment.MiddleRight;
        var children = Enumerable.Range(0, 3).Select(_ => Add<Image>(0, 0, 100, 40, row.Rect)).ToArray();
        Frames(1);
        Assert.Equal([80, 185, 290], children.Select(child => child.Rect.Position.X));
        Assert.All(children, child => Assert.Equal(30, child.Rect.Position.Y));

        // An inactive child gives up its gap as well as its width: 205 remain, so the row now
        // starts at 390 - 205 = 185.
        children[1].Owner.SetActive(false);
        Frames(1);
        Assert.Equal([185, 290], new[] { children[0], children[2] }.Select(child => child.Rect.Position.X));
    }

    [Fact]
    public void ARowGivesEachPictureTheRoomThatItAsksForNow()
    {
        var row = Add<HorizontalLayout>(0, 0, 100, 20);
        row.FitWidth = true;
        var digits = Enumerable.Range(0, 2).Select(_ => row.Rect.Add<Image>()).ToArray();
        foreach (var digit in digits) digit.Sprite = Cut(10);
        Frames(1);
        // Only the sprite changes here, not the row, so the new width of 4 shows that a child's
        // new wish reaches its parent's layout by the next frame.
        digits[0].Sprite = Cut(4);
        Frames(1);
        Assert.Equal([4, 10], digits.Select(digit => digit.Rect.Width));

        static Sprite Cut(int width) => new(new Texture(16, 16), new System.Drawing.RectangleF(0, 0, width, 16));
    }

    /// <summary>
    /// The 70 in the expected heights is the icon's 50 plus the padding of 10 above and below. The
    /// text gets 200 - 20 = 180 in width, and its height depends on that width, so width has to be
    /// settled before height.
    /// </summary>
    [Fact]
    public void AFittedBoxGrowsWithItsText()
    {
        var box = Add<VerticalLayout>(0, 0, 200, 10);
        box.Padding = new Padding(10);
        box.FitHeight = box.FillWidth = true;
        box.Owner.AddComponent<SizeFitter>().Height = true;
        var text = box.Rect.Add<Label>();
        var icon = Add<Image>(0, 0, 50, 50, box.Rect);
        icon.Owner.AddComponent<LayoutElement>().Preferred = new Vector2(-1, 50);
        text.Text = "short";
        // Rebuild works at once, without a frame. The longer text below takes the other way, where
        // the change itself must lead to a new layout.
        Host.Layout.Rebuild(box.Rect);
        Assert.Equal(180, text.Rect.Width);
        Assert.Equal(text.PreferredHeight + 70, box.Rect.Height);

        text.Text = string.Join(' ', Enumerable.Repeat("many words", 20));
        Frames(1);
        Assert.True(text.PreferredHeight > 100);
        Assert.Equal(text.PreferredHeight + 70, box.Rect.Height);
        Assert.Equal(text.PreferredHeight, text.Rect.Height);
    }

    /// <summary>
    /// The inner boxes must have grown from 10 to 70 before the column adds them up. If the column
    /// were measured first, it would still see the old heights after this single frame.
    /// </summary>
    [Fact]
    public void AColumnKnowsAtOnceHowLargeTheBoxesInItHaveBecome()
    {
        var column = Add<VerticalLayout>(0, 0, 200, 10);
        column.Owner.AddComponent<SizeFitter>().Height = true;
        var boxes = Enumerable.Range(0, 2).Select(_ => Add<VerticalLayout>(0, 0, 200, 10, column.Rect)).ToArray();
        foreach (var box in boxes)
        {
            box.Owner.AddComponent<SizeFitter>().Height = true;
            Add<Image>(0, 0, 50, 70, box.Rect);
        }
        Frames(1);
        Assert.Equal((140, 70, 70), (column.Rect.Height, boxes[0].Rect.Height, boxes[0].Rect.Position.Y - boxes[1].Rect.Position.Y));
    }

    /// <summary>
    /// The wishes add up to 200 of 500. The 300 left over go to the one child with a positive Grow,
    /// which becomes 50 + 300 = 350 wide, while the images' own width of 10 gives way to Preferred.
    /// </summary>
    [Fact]
    public void LeftOverWidthGoesToWhoAsksForIt()
    {
        var row = Add<HorizontalLayout>(0, 0, 500, 40);
        row.FitWidth = true;
        var widths = new float[] { 100, 50, 50 };
        var children = widths.Select(width =>
        {
            var element = Add<Image>(0, 0, 10, 40, row.Rect).Owner.AddComponent<LayoutElement>();
            element.Preferred = new Vector2(width, -1);
            return element;
        }).ToArray();
        children[1].Grow = new Vector2(1, -1);
        Frames(1);
        Assert.Equal([100, 350, 50], children.Select(child => child.Rect.Width));
    }

    /// <summary>
    /// Two fixed parts of 40 and three gaps of 10 make the 110 in the expectation. What then
    /// remains beside the text goes to the part with Grow.
    /// </summary>
    [Fact]
    public void WhatAsksForAShareTakesTheRoomThatTheOthersLeaveWithTheirOwnSizes()
    {
        var column = Add<VerticalLayout>(0, 0, 200, 300);
        column.Spacing = 10;
        column.FillWidth = true;
        var parts = Enumerable.Range(0, 3).Select(_ => Add<Image>(0, 0, 20, 40, column.Rect)).ToArray();
        parts[1].Owner.AddComponent<LayoutElement>().Grow = Vector2.One;
        var text = column.Rect.Add<Label>();
        text.Text = "Two lines\nwhatever its rectangle says";
        // The second, smaller height shows that the share is worked out afresh and can shrink
        // again, rather than starting from the size that the last layout gave.
        foreach (var height in (float[])[300, 200])
        {
            column.Rect.SetHeight(height);
            Frames(1);
            Assert.Equal([40, height - 110 - text.PreferredHeight, 40, text.PreferredHeight], column.Rect.Children.Select(child => ((Rect)child).Height));
            Assert.All(parts, part => Assert.Equal(200, part.Rect.Width));
        }
    }

    /// <summary>
    /// With 0 columns the width decides: three cells need 320 of the 340, four would need 430. A
    /// given count of 4 holds even though it does not fit.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 2)]
    [InlineData(4, 4, 2)]
    public void AGridFillsRowsFromTheTopLeft(int columns, int expectedColumns, int expectedRows)
    {
        var grid = Add<GridLayout>(0, 0, 340, 300);
        grid.CellSize = new Vector2(100, 50);
        grid.Spacing = new Vector2(10, 10);
        grid.Columns = columns;
        var cells = Enumerable.Range(0, 6).Select(_ => grid.Rect.Add<Image>().Rect).ToArray();
        Frames(1);
        // The sixth cell has index 5. In three columns it stands in column 2, so its centre is at
        // 2 * 110 + 50 = 270, and in the second row at 300 - 60 - 25 = 215.
        var last = cells[^1].Position;
        Assert.Equal(5 % expectedColumns * 110 + 50, last.X);
        Assert.Equal(300 - (expectedRows - 1) * 60 - 25, last.Y);
    }
}
