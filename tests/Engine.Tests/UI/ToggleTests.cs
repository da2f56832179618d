/*
 * Checks how toggles of one group switch each other off, and when a change is told. AddToggle lays
 * its toggles side by side along the top and lets each write its changes into _heard, so a test
 * reads the order of events from that list. Because _x moves on with every toggle, the points to
 * click follow from the order in which the toggles were added.
 */
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class ToggleTests : CanvasHost
{
    private readonly List<string> _heard = [];

    [Fact]
    public void OthersTellThatTheyAreOffBeforeTheNewOneTellsThatItIsOn()
    {
        var (a, b) = (AddToggle("a"), AddToggle("b"));
        var group = Root.Owner.AddComponent<ToggleGroup>();
        a.Group = group;
        b.Group = group;
        Click(10, 10);
        // The second toggle spans 100 to 190, the first 0 to 90.
        Click(110, 10);
        Assert.Equal(["a on", "a off", "b on"], _heard);
        Assert.Equal([a, b], group.Members);

        _heard.Clear();
        // While AllowOff is false, a click on the toggle that is on leaves it on and tells
        // nothing.
        Click(110, 10);
        Assert.Empty(_heard);
        group.AllowOff = true;
        Click(110, 10);
        Assert.Equal(["b off"], _heard);
        Assert.False(group.AnyOn);
    }

    [Fact]
    public void StatesAreToldOnlyWhenTheyChangeUnlessForced()
    {
        var toggle = AddToggle("a");
        toggle.IsOn = false;
        toggle.SetSilently(true);
        // The silent call has already switched it on, so this is no change.
        toggle.IsOn = true;
        Assert.Empty(_heard);
        toggle.SetForced(true);
        toggle.SetForced(false);
        Assert.Equal(["a on", "a off"], _heard);
    }

    [Fact]
    public void OfTogglesSwitchedOnWhileHiddenTheLastOneCounts()
    {
        var screen = Add<Image>(0, 0, 500, 500);
        var group = screen.Owner.AddComponent<ToggleGroup>();
        var toggles = Enumerable.Range(0, 3).Select(i => Add<Toggle>(i * 100, 0, 90, 90, screen.Rect)).ToArray();
        foreach (var toggle in toggles) toggle.Group = group;
        toggles[2].IsOn = true;
        screen.Owner.SetActive(false);
        // Three toggles are on while hidden; showing the screen keeps only number 1, the last one
        // set.
        toggles[0].IsOn = true;
        toggles[1].IsOn = true;
        screen.Owner.SetActive(true);
        Assert.Equal([false, true, false], toggles.Select(toggle => toggle.IsOn));
    }

    private Toggle AddToggle(string name)
    {
        var toggle = Add<Image>(_x, 0, 90, 90).Owner.AddComponent<Toggle>();
        _x += 100;
        toggle.OnValueChanged.Add(on => _heard.Add($"{name} {(on ? "on" : "off")}"));
        return toggle;
    }

    private int _x;
}
