/*
 * Checks how the UI manager stacks screens, windows and messages, and what a close, a fade or the
 * back key takes away. Each test opens widgets through Manager, closes some of them and looks at
 * which survive and which screen is current. A fading close ends only some frames later, so those
 * tests step time with Frames, either to act in mid-fade or to let it finish.
 */
namespace Game.Tests.Ui;

public class HistoryTests : UiHost
{
    [Fact]
    public void A_screen_hides_the_one_below_and_closing_it_brings_that_back()
    {
        var below = Manager.OpenUIScene("UIPetScene")!;
        var window = Manager.OpenUI<UINoticePopup>(false)!;
        var above = Manager.OpenUIScene("UIPetScene")!;
        Assert.False(below.Owner.Active);
        // The local still holds its reference, so this passes only because a closed widget
        // compares equal to null. Assert.Null would look at the bare reference and fail.
        Assert.True(window == null, "A new screen closes the windows.");
        Assert.Same(above, Manager.GetCurScene());

        // False as second argument closes without a fade, so the result can be checked without
        // stepping a frame.
        Manager.CloseScene(false, false);
        Assert.True(above == null);
        Assert.True(below.Owner.Active);
        Assert.Same(below, Manager.GetCurScene());
    }

    /// <summary>The bag would lie over it.</summary>
    [Fact]
    public void The_first_screen_closes_what_was_open_over_the_world()
    {
        var window = Manager.OpenUI<UINoticePopup>(false);
        Manager.OpenUIScene("UIPetScene");
        Assert.True(window == null);
    }

    [Fact]
    public void By_type_a_screen_opens_once()
    {
        Assert.NotNull(Manager.OpenUIScene<UIPetScene>());
        // The typed overload refuses a second instance with null, while the overload by name
        // stacks the same screen twice.
        Assert.Null(Manager.OpenUIScene<UIPetScene>());
        Assert.True(Manager.HasUISceneHistory<UIPetScene>());
        Manager.MoveTopUI();
        Assert.False(Manager.HasUISceneHistory("UIPetScene"));
    }

    [Fact]
    public void Two_fading_closes_close_one_screen()
    {
        var below = Manager.OpenUIScene("UIPetScene");
        Manager.OpenUIScene("UIPetScene");
        Manager.CloseScene(false, true);
        // Three frames leave the fade under way. If the second close counted as well, the screen
        // below would go too.
        Frames(3);
        Assert.True(Manager.IsCloseSceneFadeProgress);
        Manager.CloseScene(false, true);
        Frames(60);
        Assert.False(Manager.IsCloseSceneFadeProgress);
        Assert.Same(below, Manager.GetCurScene());
    }

    [Fact]
    public void What_comes_up_while_a_screen_fades_away_stays()
    {
        Manager.OpenUIScene("UIPetScene");
        var old = Manager.OpenUI<UINoticePopup>(false);
        Manager.CloseScene(false, true);
        Frames(5);
        // Opened in mid-fade: the end of the fade may take only the popup that was there when the
        // close began.
        var reward = Manager.OpenUI<UINumberPadPopup>(false)!;
        Frames(60);
        Assert.Equal((true, false), (old == null, reward == null));
        Manager.CloseUI<UINumberPadPopup>(true);
        Frames(1);
        Assert.True(reward == null);
    }

    /// <summary>A raid's room lies over the world, and its end leads back there.</summary>
    [Fact]
    public void Whoever_leaves_a_party_can_turn_the_view_again()
    {
        var view = Manager.GetCameraStick()!.Owner;
        Manager.OpenUIScene("UIRaidLobbyScene");
        Assert.False(view.ActiveSelf);
        Manager.CloseScene(false, false);
        Assert.True(view.ActiveSelf);
    }

    [Fact]
    public void The_back_key_walks_popups_then_windows_then_asks_to_quit()
    {
        Manager.OpenUIScene("UIPetScene");
        var pad = Manager.OpenUI<UINumberPadPopup>(false)!;
        var answers = 0;
        var popup = Manager.OpenMsgPopup(1, () => answers++);

        // Power saving swallows the back key, so the message must outlive this press, and the mode
        // has to end before the walk can start.
        Manager.TogglePowerSavingMode(true);
        Manager.OnBackButton();
        Assert.True(PowerSaving.PowerSavingMode && Manager.IsMsgPopupOpened(popup), "A resting screen takes no keys.");
        Manager.ClosePowerSaveMode();

        Manager.OnBackButton();
        Assert.False(Manager.IsMsgPopupOpened(popup));
        Assert.True(pad != null);
        Manager.OnBackButton();
        Assert.True(pad == null);
        Manager.OnBackButton();
        // The manager opens the question itself and returns no id here; ids count up by one, so it
        // is the one after popup.
        Assert.True(Manager.IsMsgPopupOpened(popup + 1), "Outside the game the last screen asks whether to quit.");
        // The back key ran the message's callback as it closed it, and later presses did not run
        // it again.
        Assert.Equal(1, answers);
    }

    [Fact]
    public void In_the_world_escape_closes_messages_windows_and_screens_one_by_one_and_then_asks_whether_to_quit()
    {
        Global.IsInGame = true;
        Manager.OpenHUD<UIBaseBattlePage>();
        Manager.OpenUIScene<UIIngameScene>();
        List<UIWidget> open =
        [
            Manager.OpenUIScene("UIPetScene")!, Manager.OpenUIScene("UIPetScene")!,
            Manager.OpenUI<UINoticePopup>(false)!, Manager.OpenUI<UINumberPadPopup>(false)!,
        ];
        Manager.OpenMsgPopup(1);
        var question = Manager.OpenMsgPopup(2);
        // Sorted by id, the messages follow in the order they were opened, so the list runs from
        // the lowest layer to the topmost.
        open.AddRange(Scenes.FindComponents<UIMsgPopupSimple>().OrderBy(popup => popup.MsgID));

        // Of six widgets the first Escape must leave the first five, the next four, and so on; a
        // key that closes two layers or the wrong one fails at once.
        for (var left = open.Count - 1; left >= 0; left--)
        {
            Hand.Press(Key.Escape);
            Frames(30);
            Assert.Equal(open.Select((_, i) => i < left), open.Select(widget => widget != null));
        }
        Assert.False(Manager.HasMsgPopup);
        // Only the ingame scene, which is not in the list, is left now, so this press brings the
        // question.
        Hand.Press(Key.Escape);
        Global.IsInGame = false;
        Assert.True(Manager.IsMsgPopupOpened(question + 1));
    }

    [Fact]
    public void A_screen_that_closed_itself_does_not_block_the_history()
    {
        var below = Manager.OpenUIScene("UIPetScene");
        // This bypasses CloseScene. The one call that follows must still end with the lower screen
        // as the current one.
        Manager.OpenUIScene("UIPetScene")!.OnClose(true);
        Manager.CloseScene(false, false);
        Assert.Same(below, Manager.GetCurScene());
    }

    [Fact]
    public void A_fading_close_spares_the_first_screen_of_the_next_world()
    {
        Manager.OpenUIScene("UIPetScene");
        Manager.CloseScene(false, true);
        Frames(3);
        // Clears the UI while the fade is running; the close still pending must not hit the screen
        // opened next.
        Manager.Destroy(false);
        var first = Manager.OpenUIScene<UIIngameScene>();
        Frames(60);
        Assert.Same(first, Manager.GetCurScene());
    }

    [Fact]
    public void The_back_key_waits_for_a_request()
    {
        var pad = Manager.OpenUI<UINumberPadPopup>(false)!;
        // True as first argument marks a request as running, and the back key is ignored until
        // false is reported.
        Manager.OnNetworkCommunicationProgress(true, true);
        Manager.OnBackButton();
        Assert.True(pad != null);
        Manager.OnNetworkCommunicationProgress(false, true);
        Manager.OnBackButton();
        Assert.True(pad == null);
    }
}
