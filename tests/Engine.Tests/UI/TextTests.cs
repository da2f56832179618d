/*
 * Checks text from markup to the drawn result. Markup turns a string into marks, one for each
 * visible character with its colour and weight, TextLayout breaks text into lines, and Label and
 * RichText show it on the canvas. Most label tests read measures straight after a change, without
 * a frame, so these must be worked out on demand. Widths are compared with other measured widths
 * rather than fixed numbers.
 */
using System.Numerics;
using Engine.Text;
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class TextTests : CanvasHost
{
    /// <summary>
    /// A tag acts only if it is known, has a valid value and is closed. Otherwise its letters stay
    /// visible, and inside noparse even a valid tag is text.
    /// </summary>
    [Theory]
    [InlineData("plain", "plain")]
    [InlineData("<b>bold</b> and <color=#ff0000>red</color>", "bold and red")]
    [InlineData("<color=red>a<color=#00FF2BFF>b</color>c</color>", "abc")]
    [InlineData("<#21ff21>short</color>", "short")]
    [InlineData("< Guild > <title> <i>x</i>", "< Guild > <title> <i>x</i>")]
    [InlineData("<b>never closed", "<b>never closed")]
    [InlineData("never opened</color>", "never opened</color>")]
    [InlineData("<color=nonsense>x</color>", "<color=nonsense>x</color>")]
    [InlineData("<noparse><b></noparse>hi<noparse></b></noparse>", "<b>hi</b>")]
    [InlineData("one<br>two", "one\ntwo")]
    [InlineData("a < b > c <", "a < b > c <")]
    [InlineData("<sprite=99999>", "<sprite=99999>")]
    [InlineData("bell\u0007 gone", "bell gone")]
    public void TagsThatAreWholeWorkAndAllOthersAreText(string text, string shown)
    {
        var markup = new Markup();
        markup.Read(text, Tags.All, bold: false);
        Assert.Equal(shown, string.Concat(markup.Marks.Select(mark => char.ConvertFromUtf32(mark.Character))));
    }

    [Fact]
    public void InnerTagsEndBeforeOuterOnes()
    {
        var markup = new Markup();
        markup.Read("<color=#010000>a<b>b<color=#020000>c</color></b>d</color>e", Tags.All, bold: false);
        // The lowest byte of a colour is red, so the tags show as 1 and 2. After the inner colour
        // ends, d has the outer 1 again, and e outside the tags gives 0.
        Assert.Equal([0x01u, 0x01u, 0x02u, 0x01u, 0x00u], markup.Marks.Select(mark => mark.Color & 0xFF));
        Assert.Equal([false, true, true, false, false], markup.Marks.Select(mark => mark.Bold));
    }

    [Theory]
    [InlineData("<b>x</b>")]
    [InlineData("</color>x")]
    [InlineData("<noparse>")]
    public void WhatPlayersWroteNeverActsAsMarkup(string name)
    {
        var markup = new Markup();
        // Plain must keep the name from closing or opening anything: it appears letter for letter,
        // and the red around it reaches to its end.
        markup.Read($"<color=red>{Markup.Plain(name)}</color>", Tags.All, bold: false);
        Assert.Equal(name, string.Concat(markup.Marks.Select(mark => (char)mark.Character)));
        Assert.All(markup.Marks, mark => Assert.Equal(0xFF0000FF, mark.Color));

        // The name goes in raw this time, so it is the narrower set Tags.Chat that keeps bold from
        // working.
        markup.Read($"<b>{name}</b>", Tags.Chat, bold: false);
        Assert.All(markup.Marks, mark => Assert.False(mark.Bold));
    }

    [Fact]
    public void MeasuresAreRightAsSoonAsATextIsSet()
    {
        var label = Add<Label>(0, 0, 200, 40);
        label.Text = "lantern";
        var (one, line) = (label.PreferredWidth, label.PreferredHeight);
        label.Text = "lantern lantern lantern lantern";
        Assert.InRange(label.PreferredWidth, one * 4, one * 5);
        // Room for two words and a half, so four words take two lines.
        label.Rect.SetWidth(one * 2.5f);
        Assert.InRange(label.PreferredHeight, line * 1.9f, line * 2.5f);
        // At double size only one word fits the same width. Four lines of double height make about
        // eight of the old ones, and at full width a single line of double height is left.
        label.FontSize *= 2;
        Assert.InRange(label.PreferredHeight, line * 7, line * 10);
        label.Rect.SetWidth(label.PreferredWidth);
        Assert.InRange(label.PreferredHeight, line * 1.9f, line * 2.1f);
    }

    /// <summary>
    /// The tilde allows a break after it between words, but not between digits: 10~20 moves to the
    /// next line whole.
    /// </summary>
    [Theory]
    [InlineData("Heroic~Legendary", "Heroic~", "Legendary")]
    [InlineData("From Heroic~Legendary", "From ", "Heroic~", "Legendary")]
    [InlineData("Sockets 10~20", "Sockets ", "10~20")]
    public void ASpanOfTwoWordsBreaksBetweenThem(string text, params string[] lines)
    {
        var layout = new TextLayout();
        // Serves as the ruler: the width is just enough for the longer word with its tilde, so
        // neither example fits on one line.
        layout.Set("Legendary~", new TextStyle(Font.Default, 16, false, Tags.None, 1, 0));
        var width = layout.PreferredWidth;
        layout.Set(text, new TextStyle(Font.Default, 16, false, Tags.None, 1, 0));
        layout.Break(width);
        Assert.Equal(lines, layout.Lines.ToArray().Select(line => text[line.First..line.End]));
    }

    [Theory]
    [InlineData("항구의 등불")]
    [InlineData("café – “fjord” • € 港")]
    public void EveryScriptOfTheGameHasGlyphs(string text) =>
        Assert.All(text.EnumerateRunes(), rune =>
        {
            // Glyph 0 is what a font uses for a missing character. Going by runes keeps characters
            // whole that take two chars.
            Font.Default.Find(rune.Value, bold: false, out var glyph);
            Assert.NotEqual(0, glyph);
        });

    [Fact]
    public void ATextThatIsTooLongEndsInDotsInsideItsRectangle()
    {
        var label = Add<Label>(100, 100, 120, 24);
        label.Wrap = false;
        label.Text = "The harbour town of lanterns";
        label.Overflow = Overflow.Shorten;
        Frames(1);
        var list = Canvas.Picture.List;
        // Vertices are counted from the centre of the canvas, so half its width of 1280 is added.
        // The label ends at 220, and the text must stop close before that.
        var right = list.Vertices.Max(vertex => vertex.Position.X) + 640;
        Assert.InRange(right, 180, 220.5f);
        // Shortening affects only what is drawn. The preferred width is still that of the whole
        // text.
        Assert.True(label.PreferredWidth > 120);

        label.Text = "";
        Frames(1);
        Assert.Empty(Canvas.Picture.List.Vertices.ToArray());
    }

    [Fact]
    public void ALinkIsFoundUnderThePointer()
    {
        var text = Add<RichText>(100, 100, 300, 30);
        text.Text = "<link=\"7\">first</link> <link=\"8\">second</link>";
        Assert.Equal("7", text.FindLink(new Vector2(105, 120)));
        // Five units before the end of the text lies in the second link. The point at 390 is still
        // inside the rectangle but past the text, so no link is found.
        Assert.Equal("8", text.FindLink(new Vector2(100 + text.PreferredWidth - 5, 120)));
        Assert.Null(text.FindLink(new Vector2(390, 120)));
    }
}
