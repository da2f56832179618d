/*
 * Checks when a toggle reports a change, how its owner can refuse a click, and how a group keeps
 * one toggle on. AddToggle places each toggle at the same spot, where Click(150, 150) hits it.
 * Changes by code and by click are tested apart because the owner's checks stop only clicks here.
 */
using Engine.Tests.UI;
using Engine.UI;

namespace Game.Tests.Controls;

public sealed class ToggleTests : CanvasHost
{
    [Fact]
    public void AChangeByCodeShowsAtTheEndOfTheFrameUnlessTheOwnerShowsItAtOnce()
    {
        var toggle = AddToggle();
        var told = new List<(bool, bool)>();
        toggle.onUpdateStatus = (isOn, isAnimated) => told.Add((isOn, isAnimated));

        toggle.IsOn = true;
        Frames(2);
        toggle.IsOn = false;
        // Showing the state by hand uses up the pending report, so the frames that follow add no
        // second entry for the switch to off.
        toggle.UpdateStatus(isAnimated: false);
        Frames(2);
        Assert.Equal([(true, true), (false, false)], told);
    }

    /// <summary>What the owner refuses: to be switched on, or to be clicked at all.</summary>
    [Theory]
    [InlineData(true, true, true, false)]
    [InlineData(false, true, false, false)]
    [InlineData(true, false, false, true)]
    public void TheOwnerMayRefuseAClick(bool maySwitchOn, bool mayClick, bool onAfterFirst, bool onAfterSecondWhenItWasOn)
    {
        var toggle = AddToggle();
        toggle.checkSelectedToggle = _ => maySwitchOn;
        toggle.onPrePointerClick = _ => mayClick;
        Click(150, 150);
        Assert.Equal(onAfterFirst, toggle.IsOn);

        // Setting IsOn passes by both refusals, so the second click always meets a toggle that is
        // on. checkSelectedToggle does not hinder switching off.
        toggle.IsOn = true;
        Click(150, 150);
        Assert.Equal(onAfterSecondWhenItWasOn, toggle.IsOn);
    }

    [Fact]
    public void AGroupWithAHelperKeepsItsLastToggleOn()
    {
        var group = Root.Owner.AddComponent<ToggleGroup>();
        Root.Owner.AddComponent<ToggleGroupHelper>();
        var (first, second) = (AddToggle(), AddToggle());
        first.Group = second.Group = group;
        first.IsOn = true;
        Frames(1);

        // The group takes this back at once, because no other toggle is on.
        first.IsOn = false;
        Assert.True(first.IsOn);
        second.IsOn = true;
        Assert.Equal((false, true), (first.IsOn, second.IsOn));
    }

    private QXToggle AddToggle() => Add<Image>(100, 100, 100, 100).Owner.AddComponent<QXToggle>();
}
