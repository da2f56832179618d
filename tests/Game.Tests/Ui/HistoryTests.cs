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
        Assert.True(window == null, "A new screen closes the windows.");
        Assert.Same(above, Manager.GetCurScene());

        Manager.CloseScene(false, false);
        Assert.True(above == null);
        Assert.True(below.Owner.Active);
        Assert.Same(below, Manager.GetCurScene());
    }

    [Fact]
    public void By_type_a_screen_opens_once()
    {
        Assert.NotNull(Manager.OpenUIScene<UIPetScene>());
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
        Frames(3);
        Assert.True(Manager.IsCloseSceneFadeProgress);
        Manager.CloseScene(false, true);
        Frames(60);
        Assert.False(Manager.IsCloseSceneFadeProgress);
        Assert.Same(below, Manager.GetCurScene());
    }

    [Fact]
    public void The_back_key_walks_popups_then_windows_then_asks_to_quit()
    {
        Manager.OpenUIScene("UIPetScene");
        var pad = Manager.OpenUI<UINumberPadPopup>(false)!;
        var asked = 0;
        var popup = Manager.OpenMsgPopup(1, () => asked++);

        Manager.OnBackButton();
        Assert.False(Manager.IsMsgPopupOpened(popup));
        Assert.True(pad != null);
        Manager.OnBackButton();
        Assert.True(pad == null);
        Manager.OnBackButton();
        Assert.True(Manager.IsMsgPopupOpened(popup + 1), "Outside the game the last screen asks whether to quit.");
        Assert.Equal(0, asked);
    }

    [Fact]
    public void In_the_world_the_back_key_asks_whether_to_quit()
    {
        Global.IsInGame = true;
        Manager.OpenHUD<UIBaseBattlePage>();
        Manager.OpenUIScene<UIIngameScene>();
        Manager.OnBackButton();
        Global.IsInGame = false;
        Assert.True(Manager.IsMsgPopupOpened(1));
    }

    [Fact]
    public void The_back_key_waits_for_a_request()
    {
        var pad = Manager.OpenUI<UINumberPadPopup>(false)!;
        Manager.OnNetworkCommunicationProgress(true, true);
        Manager.OnBackButton();
        Assert.True(pad != null);
        Manager.OnNetworkCommunicationProgress(false, true);
        Manager.OnBackButton();
        Assert.True(pad == null);
    }
}
