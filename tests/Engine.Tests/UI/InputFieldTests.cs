/*
 * Checks an input field through a simulated mouse, keyboard and clipboard. The constructor logs
 * the field's events to _heard, so tests can compare their order as well as the text. Type and
 * Strike feed the window and run frames, for the field sees input only when a frame runs.
 */
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class InputFieldTests : CanvasHost
{
    private readonly List<string> _heard = [];
    private readonly InputField _field;

    public InputFieldTests()
    {
        // Covers x 100 to 400 and y 100 to 140, so clicks at (150, 120) hit it. The label is inset
        // by 10, which puts its text at x = 110.
        _field = Add<Image>(100, 100, 300, 40).Owner.AddComponent<InputField>();
        _field.Label = Add<Label>(10, 10, 280, 24, _field.Rect);
        _field.OnValueChanged.Add(text => _heard.Add("changed " + text));
        _field.OnSubmit.Add(text => _heard.Add("submit " + text));
        _field.OnEndEdit.Add(text => _heard.Add("end " + text));
        _field.OnDeselected.Add(text => _heard.Add("deselect " + text));
    }

    [Fact]
    public void ReturnSubmitsEndsAndThenDeselects()
    {
        Click(150, 120);
        Type("hé 등불");
        Assert.True(Input.Writing);
        Strike(Key.Return);
        Assert.Equal(["changed hé 등불", "submit hé 등불", "end hé 등불", "deselect hé 등불"], _heard);
        Assert.False(Input.Writing);
        // The field is closed, so this text must go nowhere.
        Type("lost");
        Assert.Equal("hé 등불", _field.Text);
    }

    [Fact]
    public void WhatIsTypedInTheFrameOfReturnIsSubmitted()
    {
        Click(150, 120);
        // Goes to the window without a frame of its own, so it arrives together with Return.
        Window.Type("녕");
        Strike(Key.Return);
        Assert.Equal(["changed 녕", "submit 녕", "end 녕", "deselect 녕"], _heard);
    }

    [Fact]
    public void ReturnInOneFieldLeavesTheNextOneOpen()
    {
        var next = Add<Image>(100, 200, 300, 40).Owner.AddComponent<InputField>();
        next.OnSubmit.Add(_ => _heard.Add("next"));
        // Opens the next field while Return is still being handled. That same stroke must not
        // submit it too, only the second one may.
        _field.OnSubmit.Add(_ => next.Activate());
        Click(150, 120);
        Strike(Key.Return);
        Assert.True(next.IsEditing);
        Assert.DoesNotContain("next", _heard);
        Strike(Key.Return);
        Assert.Contains("next", _heard);
    }

    [Fact]
    public void TabGoesOnToTheNextFieldThatATapCouldReach()
    {
        var covered = Add<Image>(100, 200, 300, 40).Owner.AddComponent<InputField>();
        // Added later, so it lies over the covered field and takes its clicks.
        Add<Image>(90, 190, 400, 60);
        var last = Add<Image>(100, 300, 300, 40).Owner.AddComponent<InputField>();
        Click(150, 120);
        Strike(Key.Tab);
        Assert.Equal((false, false, true), (_field.IsEditing, covered.IsEditing, last.IsEditing));
        // From the last field Tab goes round to the first, and with Shift the same way back.
        Strike(Key.Tab);
        Assert.True(_field.IsEditing);
        Strike(Key.Tab, Key.LeftShift);
        Assert.True(last.IsEditing);
    }

    [Fact]
    public void GoingElsewhereEndsWithoutSubmitting()
    {
        Click(150, 120);
        Type("a");
        // Empty canvas, outside the field.
        Click(900, 600);
        Assert.Equal(["changed a", "end a", "deselect a"], _heard);
    }

    [Fact]
    public void KeysEditAtTheCaretAndTheSelection()
    {
        _field.Text = "one two three";
        Click(150, 120);
        Strike(Key.End);
        Strike(Key.Backspace);
        // Backspace left "one two thre", and Control with Left puts the caret before the last
        // word.
        Strike(Key.Left, Key.LeftControl);
        Type("+");
        Assert.Equal("one two +thre", _field.Text);
        Strike(Key.Home);
        // Selects up to the end of "one" without the space, which therefore leads the remaining
        // text.
        Strike(Key.Right, Key.LeftControl, Key.LeftShift);
        Strike(Key.X, Key.LeftControl);
        Assert.Equal(" two +thre", _field.Text);
        Assert.Equal("one", Window.Clipboard);
        Strike(Key.End);
        Strike(Key.V, Key.LeftControl);
        Strike(Key.A, Key.LeftControl);
        Strike(Key.C, Key.LeftControl);
        Assert.Equal(" two +threone", Window.Clipboard);
        // Copying leaves everything selected, so the letter replaces it all.
        Type("x");
        Assert.Equal("x", _field.Text);
        Strike(Key.Left);
        Strike(Key.Delete);
        Assert.Equal("", _field.Text);
    }

    [Theory]
    [InlineData(InputKind.Any, 5, "12\u0007\t3\r\n456", "12345")]
    [InlineData(InputKind.Any, 4, "abc😀", "abc")]
    [InlineData(InputKind.Whole, 0, "-42", "-42")]
    [InlineData(InputKind.Whole, 0, "4.2", "")]
    [InlineData(InputKind.Decimal, 0, "4.25", "4.25")]
    [InlineData(InputKind.Decimal, 0, "4.2.5", "")]
    public void PastedTextIsCleanedCutAndRefusedWhenItIsNoNumber(InputKind kind, int limit, string pasted, string expected)
    {
        _field.Accepts = kind;
        _field.CharacterLimit = limit;
        Click(150, 120);
        Window.Clipboard = pasted;
        Strike(Key.V, Key.LeftControl);
        Assert.Equal(expected, _field.Text);
    }

    [Fact]
    public void APasswordIsNeitherShownNorCopied()
    {
        _field.Accepts = InputKind.Password;
        _field.Text = "secret";
        Assert.DoesNotContain('s', _field.Label!.Text);
        Click(150, 120);
        Strike(Key.A, Key.LeftControl);
        Strike(Key.C, Key.LeftControl);
        Assert.Equal("", Window.Clipboard);
    }

    [Fact]
    public void AHandlerMayRewriteTheText()
    {
        // Setting the text raises the event again inside the handler. It ends there, as setting
        // "ABC" once more changes nothing and raises nothing.
        _field.OnValueChanged.Add(text => _field.Text = text.ToUpperInvariant());
        _field.Text = "abc";
        Assert.Equal("ABC", _field.Text);
        Assert.Equal(["changed abc", "changed ABC"], _heard);
    }

    [Fact]
    public void WhoeverComesToALineWritesAnotherOneOrReplacesWhatHeDragsOver()
    {
        _field.Text = "lantern light";
        // Just behind the word, at the label's left edge plus the measured width. Dragging beyond
        // the field's right edge then selects the rest, although this press also opens the field.
        PointAt(110 + _field.Label!.Measure("lantern").X, 120);
        Press();
        PointAt(600, 120);
        Release();
        Type("!");
        Assert.Equal("lantern!", _field.Text);

        Click(900, 600);
        // A plain click that opens the field makes the next typing replace the whole line.
        Click(150, 120);
        Type("wick");
        Assert.Equal("wick", _field.Text);
    }

    [Fact]
    public void ClicksSetTheCaretAndDraggingSelects()
    {
        _field.Text = "lantern light";
        Click(150, 120);
        // Here the field is already open, and a pause parts the first click from the press that
        // follows.
        Frames(60);
        var start = 110f;
        PointAt(start + _field.Label!.Measure("lantern").X, 120);
        Press();
        PointAt(start + 400, 120);
        Release();
        Type("!");
        Assert.Equal("lantern!", _field.Text);
    }

    [Fact]
    public void WhoeverWritesMoreLinesThanThereIsRoomForSeesTheOneHeWrites()
    {
        // Return now starts a new line instead of submitting.
        _field.ManyLines = true;
        _field.Label!.Alignment = Alignment.UpperLeft;
        Click(150, 120);
        for (var i = 0; i < 6; i++)
        {
            Type("light");
            AssertCaretInSight();
            Strike(Key.Return);
            AssertCaretInSight();
        }
        for (var i = 0; i < 6; i++)
        {
            Strike(Key.Up);
            AssertCaretInSight();
        }
        Click(900, 600);
        // Leaving the field puts the label back where the constructor placed it.
        Assert.Equal(10, _field.Label.Rect.AnchoredPosition.Y);

        void AssertCaretInSight() =>
            Assert.InRange(_field.Label!.GetCaret(_field.Edit.Caret).Y + _field.Label.Rect.AnchoredPosition.Y, 10, 34);
    }

    private void Type(string text)
    {
        Window.Type(text);
        Frames(1);
    }

    private void Strike(Key key, params Key[] held)
    {
        // Modifiers go down before the key so that they are held when it is read. The second frame
        // lets the field see the release before the next stroke.
        foreach (var modifier in held) Window.Press(modifier);
        Window.Press(key);
        Frames(1);
        Window.Release(key);
        foreach (var modifier in held) Window.Release(modifier);
        Frames(1);
    }
}
