/*
 * Checks how the UI manager opens, finds and closes widgets, and how it holds back input while a
 * request runs. The tests call the manager directly, let frames pass where a widget needs its
 * turn, and then read the widgets, the log or the input state. Openings that fail return null and
 * leave an error line in the log instead of throwing.
 */
namespace Game.Tests.Ui;

public class OpeningTests : UiHost
{
    [Fact]
    public void An_unknown_class_gives_its_log_line_and_nothing_else()
    {
        Assert.Null(Manager.OpenUI("UIUnknown", false));
        Assert.Null(Manager.OpenUIScene("UIUnknown"));
        // Both ways of opening report the same text, so two calls leave two equal lines.
        Assert.Equal(2, Logged.Count(entry => entry == (LogKind.Error, "None WidgetDatas UIName[UIUnknown]")));
    }

    [Fact]
    public void A_lost_template_gives_its_log_line_and_only_an_undrawn_class_a_plain_widget()
    {
        var data = Manager.GetWidgetData(nameof(UINoticePopup))!;
        data.widgetPath = "UI_New/Widgets/Lost";
        Assert.Null(Manager.OpenUI<UINoticePopup>(false));
        Assert.Null(Manager.OpenUI<UINoticePopup>(false));
        // Two openings failed above, yet one line is expected: a repeated failure of the same
        // class is not logged again.
        Assert.Single(Logged, entry => entry == (LogKind.Error, "None Widget UIName[UINoticePopup]"));
        // The player learns what is missing.
        Assert.Contains(Scenes.FindComponent<UIMsgPopupSystem>()!.Owner.GetComponentsInChildren<Engine.UI.TextGraphic>(), text => text.Text.Contains("UINoticePopup"));
        // An empty path is another case than a wrong one: the widget is built without a template
        // and shows its class name as its text.
        data.widgetPath = "";
        Assert.Equal(nameof(UINoticePopup), Manager.OpenUI<UINoticePopup>(false)!.GetComponentInChildren<Engine.UI.TextGraphic>()!.Text);
    }

    [Fact]
    public void A_widget_that_throws_does_not_stop_the_others()
    {
        var fails = false;
        // The callback passes while the flag is false, so the opening itself succeeds; once the
        // flag is set, its assertion throws inside the widget's turn.
        Manager.OpenBaseTooltip(default, "", "Text", 0, _ => Assert.False(fails));
        var rewards = Manager.OpenUI<UICommonRewardPopup>(false);
        fails = true;
        Frames(2);
        Assert.True(rewards == null, "Rewards that nobody fills close with their first turn.");
        Assert.Contains(Logged, entry => entry.Kind == LogKind.Exception);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Clicks_act_once_and_not_during_a_request(bool afterLoadingScreen)
    {
        // What needs the indicator first decides where it hangs.
        Manager.OnLoadingProgress(afterLoadingScreen, eWorldType.Town);
        Manager.OnLoadingProgress(false, eWorldType.Town);
        var sent = 0;
        var pad = Manager.OpenUI<UINumberPadPopup>(false)!;
        // The callback starts a request from within the first click, so the second and third click
        // of the loop find input blocked and the count stays at 1.
        pad.SetValueInfo("", 1, 1, 9, false, false, _ =>
        {
            sent++;
            Manager.OnNetworkCommunicationProgress(true, false);
        });
        Frames(30);
        var confirm = Hand.MiddleOf(pad, "Box/BtnConfirm");
        for (var i = 0; i < 3; i++) Hand.Click(confirm);
        Assert.Equal(1, sent);

        Manager.OnNetworkCommunicationProgress(false, false);
        Hand.Click(confirm);
        Assert.Equal(2, sent);
    }

    [Fact]
    public void Input_comes_back_with_the_end_of_the_last_request()
    {
        using (new NetworkCommunicationWidgetHelper(true, null))
        {
            using (new NetworkCommunicationWidgetHelper(true, null)) Assert.True(Manager.IsNetworkCommunicationProgress());
            // The inner helper has already ended its request. This further end call must not
            // cancel the one that the outer helper still holds.
            Manager.OnNetworkCommunicationProgress(false, true);
            Assert.True(Manager.IsNetworkCommunicationProgress());
        }
        Assert.False(Manager.IsNetworkCommunicationProgress());
    }

    [Fact]
    public void Two_of_a_class_are_independent_and_the_first_is_found()
    {
        var first = Manager.OpenUI<UINoticePopup>(false);
        var second = Manager.OpenUI<UINoticePopup>(false);
        Assert.NotSame(first, second);
        Assert.Same(first, Manager.GetUI<UINoticePopup>());
        // Closing by class takes the same widget that a search by class finds, the first; the
        // search by name then gives the second.
        Manager.CloseUI<UINoticePopup>(true);
        Assert.Same(second, Manager.GetUI("UINoticePopup"));
        Assert.Equal(EUIOpenState.None, first!.OpenState);
    }
}
