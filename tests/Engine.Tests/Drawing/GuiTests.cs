/*
 * Clicks through a drop-down list and a button that lies beneath its opened entries, to check
 * which of the two takes a press.
 */
using System.Drawing;
using Engine.Backend.Null;

namespace Engine.Tests.Drawing;

public sealed class GuiTests : HeadlessHost
{
    [Fact]
    public void APressReachesOnlyTheFirstButtonUnderThePointer()
    {
        var window = (NullWindow)Host.Settings.Window;
        window.MousePosition = new System.Numerics.Vector2(50, 20);
        var list = new GuiDropDown(new RectangleF(0, 0, 100, 40), ["none", "some", "all"]);
        var below = 0;
        Gui.Draws += () =>
        {
            list.Draw();
            if (Gui.Button(new RectangleF(0, 40, 100, 200), "below")) below++;
        };

        Click(window);
        // Y 140 lies within the opened list and within the button (40 to 240). The press picks
        // entry 2 and must not count below.
        window.MousePosition = new System.Numerics.Vector2(50, 140);
        Click(window);
        Assert.Equal((2, 0), (list.Selected, below));
        Click(window);
        Assert.Equal((2, 1), (list.Selected, below));
    }

    /// <summary>
    /// Press and release get a frame of their own, so the controls are drawn once in either state.
    /// </summary>
    private void Click(NullWindow window)
    {
        window.Press(MouseButton.Left);
        Frames(1);
        window.Release(MouseButton.Left);
        Frames(1);
    }
}
