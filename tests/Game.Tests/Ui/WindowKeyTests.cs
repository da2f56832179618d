/*
 * Checks what Return, Escape, Tab and the number keys do to open windows. Most tests open a window
 * by name through a shared helper that waits until it has settled, press a key and then look at
 * whether the window is still there. Others put something over a window or hide the interface, to
 * see who receives the key.
 */
using Engine.UI;
using Game.Tests.World.Commanders;
using OutGame;

namespace Game.Tests.Ui;

/// <summary>Every window can be left and answered with the keyboard alone.</summary>
public class WindowKeyTests : UiHost
{
    /// <summary>
    /// xUnit builds the class anew for each case, so the tables are read before each one and no
    /// window is opened without them.
    /// </summary>
    public WindowKeyTests()
    {
        Data.GameTables.Open(ShippedContent, FramesUntil);
        Finish(Meadow.ReadTables());
    }

    /// <param name="main">What Return presses; none where it closes the window.</param>
    [Theory]
    [InlineData(nameof(UIChannelSelectPopup), "BtnLeft")]
    [InlineData(nameof(UICommonGuardianRewardPopup), null)]
    [InlineData(nameof(UICommonRewardPopup), null)]
    [InlineData(nameof(UICutScenePopup), "BtnOk")]
    [InlineData(nameof(UIExpandMap), "BtnGo")]
    [InlineData(nameof(UIItemSocketListViewerPopup), null)]
    [InlineData(nameof(UIListPopup), null)]
    [InlineData(nameof(UINotEnoughPortalMsgPopup), null)]
    [InlineData(nameof(UINoticePopup), null)]
    [InlineData(nameof(UINumberPadPopup), "BtnConfirm")]
    [InlineData(nameof(UIQuestCompletePopup), "BtnOk")]
    [InlineData(nameof(UIQuestViewerPopup), "BtnGo")]
    [InlineData(nameof(UIServerWaitingPopup), "BtnCancel")]
    [InlineData(nameof(UIUsePortalMsgPopup), "BtnTicket")]
    [InlineData(nameof(UIWebViewPopup), null)]
    public void Return_gives_the_main_answer_and_Escape_goes_back(string name, string? main)
    {
        var window = Open(name);
        var answered = false;
        // The button's own action is replaced by one that sets the flag, so the press is recorded
        // and the window stays open for the Escape part.
        if (main is not null) window.Owner.GetComponentsInChildren<Button>().First(button => button.Name == main).OnClick.Set(() => answered = true);
        Hand.Press(Key.Return);
        Frames(40);
        // Either the main button answered and the window is still there, or there is no such
        // button and Return closed the window.
        Assert.Equal((main is not null, main is not null), (answered, window != null));

        // Return has closed this window, so Escape needs a new one.
        if (main is null) window = Open(name);
        Hand.Press(Key.Escape);
        Frames(40);
        Assert.True(window == null);
    }

    /// <summary>As a click does.</summary>
    [Theory]
    [InlineData(nameof(UIQuestCompletePopup))]
    [InlineData(nameof(UICommonRewardPopup))]
    public void Return_goes_on_also_while_a_reward_is_explained(string name)
    {
        var window = Open(name);
        Manager.OpenItemTooltip(default, eCostType.Gold);
        Frames(2);
        Hand.Press(Key.Return);
        Frames(40);
        // One press closes the window and the tooltip; the tooltip does not use up the key.
        Assert.Equal((true, true), (window == null, Manager.GetUI<UIItemToolTipWidget>() == null));
    }

    [Fact]
    public void Tab_begins_to_write_where_a_window_has_a_field()
    {
        var window = Open(nameof(UIChangeNickNamePopup));
        // Nothing may be selected beforehand, or the field could be in use without Tab having done
        // it.
        Host.Current.Pointer.Selected = null;
        Frames(1);
        Hand.Press(Key.Tab);
        var field = window.Owner.GetComponentInChildren<InputField>()!;
        Assert.True(field.IsEditing);
        // The keys that wake a dark screen write nothing.
        Manager.TogglePowerSavingMode(true);
        Hand.Press(Key.Tab);
        Assert.False(field.IsEditing);
    }

    [Fact]
    public void Numbers_are_typed_while_nothing_lies_over_the_pad()
    {
        var pad = Manager.OpenUI<UINumberPadPopup>(false)!;
        pad.SetValueInfo("", 7, 0, 999, true, true, null);
        // The marked 7 gives way to 4, then come 42 and 420, and Backspace leaves 42.
        foreach (var key in (ReadOnlySpan<Key>)[Key.Digit4, Key.Digit2, Key.Digit0, Key.Backspace]) Hand.Press(key);
        var question = Manager.OpenMsgPopup(1);
        // The message lies over the pad now, so this 9 must not arrive; the same key counts once
        // the message is closed, giving 429.
        Hand.Press(Key.Digit9);
        Assert.Equal(42, pad.Number);
        Manager.CloseMsgPopup(question, true);
        Hand.Press(Key.Digit9);
        Assert.Equal(429, pad.Number);
        Manager.TogglePowerSavingMode(true);
        // In power saving mode the key does not reach the pad, which would otherwise fall back to
        // 42.
        Hand.Press(Key.Backspace);
        Assert.Equal(429, pad.Number);
    }

    [Fact]
    public void Escape_closes_nothing_while_the_interface_is_hidden()
    {
        var window = Open(nameof(UINoticePopup));
        // Switching off the UI camera is what hides the interface here; the window itself stays
        // open and active.
        Manager.uiCamera!.Enabled = false;
        Hand.Press(Key.Escape);
        Frames(40);
        Assert.True(window != null);
    }

    [Fact]
    public void Escape_closes_a_list_of_choices_before_the_window_that_it_belongs_to()
    {
        var window = Manager.OpenUI<UIPartyInvitePopup>(false)!;
        // The list sits below an inactive parent, so the search must include inactive objects, and
        // the parent is switched on before the list can open.
        var choice = window.Owner.GetComponentInChildren<DropDown>(includeInactive: true)!;
        choice.Transform.Parent!.Owner.SetActive(true);
        choice.Open();
        Assert.True(choice.IsOpen);
        Hand.Press(Key.Escape);
        // The first Escape is spent on the list; only the second one reaches the window.
        Assert.Equal((false, true), (choice.IsOpen, window != null));
        Hand.Press(Key.Escape);
        Assert.True(window == null);
    }

    /// <summary>
    /// Opens a window by its class name and lets it settle for forty frames. The closing check
    /// makes a window that went away by itself fail here, where it could otherwise pass for one
    /// closed by a key.
    /// </summary>
    private UIWidget Open(string name)
    {
        var window = Manager.OpenUI(name, false)!;
        // One without a reward would close by itself.
        (window as UICommonRewardPopup)?.InitRewardList(new RewardInfo());
        Frames(40);
        Assert.True(window);
        return window;
    }
}
