/*
 * Checks what happens when the texture pages that hold glyphs and pictures run full and are
 * emptied. Generation tells how often that has happened. The first test fills the pages through a
 * label and looks at the draw commands of two canvases, and the second uses Pages directly with
 * Add and Tidy.
 */
using Engine.Text;
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class PageTests : CanvasHost
{
    [Fact]
    public void WhenThePagesAreFullWhatIsStillShownIsDrawnAnew()
    {
        // This canvas is drawn first and its text never changes, so it has valid commands at the
        // end only if emptying the pages makes it draw again too.
        var other = new SceneObject("Other").AddComponent<Canvas>();
        other.Rect.Add<Label>().Text = "shown first";
        var label = Add<Label>(0, 0, 1200, 700);
        // Hangul has enough signs to fill every page at this size.
        for (var first = 0xAC00; Host.Layout.Glyphs.Generation == 0 && first < 0xD000; first += 100)
        {
            label.FontSize = 100;
            label.Text = string.Concat(Enumerable.Range(first, 100).Select(char.ConvertFromUtf32));
            Frames(1);
        }
        Assert.Equal(1, Host.Layout.Glyphs.Generation);
        foreach (var canvas in new[] { Canvas, other })
            Assert.All(canvas.Picture.List.Commands, command => Assert.True(command.Texture));
    }

    [Theory]
    [InlineData(40, 0)]
    [InlineData(60, 1)]
    public void ManyPagesAreEmptiedWhenNobodyLooks(int pictures, int generation)
    {
        // At this size 40 pictures survive Tidy, and 60 are enough to have the pages emptied once.
        // Adding must work afterwards in both cases.
        const int Side = 250;
        var pages = new Pages();
        for (var i = 0; i < pictures; i++) pages.Add(Side, Side, new uint[Side * Side]);
        pages.Tidy();
        Assert.Equal(generation, pages.Generation);
        // Even if the device had not yet taken over what came last.
        Assert.True(pages.Add(1, 1, [uint.MaxValue]).Page);
    }
}
