/*
 * Checks the page that is shown during a download: its tabs, the mini game behind one of them and
 * the film behind another. The film's test serves a clip from its own web server and names its
 * address in a table row, so that the page has something to fetch.
 */
using Engine.Tests.Web;
using Engine.UI;
using Game.Tests.Ui;
using MiniGame;
using Protocol.Tests.Tables;
using TBL.LoginMessageTable;

namespace Game.Tests.Login;

public sealed class DownloadPageTests : UiHost
{
    private readonly WebServer _server = new();

    public override void Dispose()
    {
        _server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void The_scene_opens_the_page_before_the_download_tells_of_itself()
    {
        Scenes.Load("Download");
        Frames(3);
        var page = Assert.IsType<UIDownloadPage>(Manager.GetCurScene());
        Assert.Equal(UIDownloadPage.ContentsType._SCENARIO, page.CurContentsType);
        Assert.False(page.Transform.Find("Tabs/Battle")!.Owner.Active);
        Assert.False(MiniGameManager.Instance!.IsOn);

        Click(page, "Tabs/MiniGame");
        Assert.True(MiniGameManager.Instance.IsOn);
        Assert.False(page.Transform.Find("Back")!.Owner.Active);
        Click(page, "Tabs/Scenario");
        Assert.False(MiniGameManager.Instance.IsOn);

        Manager.CloseScene(false, false);
        Frames(2);
        // The game belongs to the page: there but off at the start, gone once the page is closed.
        Assert.Null(MiniGameManager.Instance);
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception or LogKind.Error);
    }

    [Fact]
    public void A_film_from_the_web_begins_anew_after_the_game()
    {
        _server.Answers["/film"] = Assets.Load<VideoClip>("Videos/Title")!.ToBytes();
        var page = Manager.OpenUIScene<UIDownloadPage>()!;
        var player = page.GetComponentInChildren<VideoPlayer>()!;
        var film = page.Transform.Find("Film")!.Owner;
        FramesUntil(() => film.Active);
        // Kept to tell the film from the web from the one the page starts with.
        var own = player.Clip;

        Click(page, "Tabs/MiniGame");
        Rows.Set<UpdatePageMovieClip>($"ID=1 MovieType=0 National=10 ClipURL={_server.Address}/film", "ID=3 MovieType=100 National=10");
        // Makes the page take up the new rows, which also brings it from the game back to the
        // film.
        page.SetContentsGroup();
        FramesUntil(() => film.Active && player.Clip != own);
        // Past 0.3 seconds, so that the time below 0.3 at the end proves a fresh start and not a
        // continued film.
        FramesUntil(() => player.Time > 0.3);

        Click(page, "Tabs/MiniGame");
        Frames(2);
        Assert.False(player.IsPlaying || film.Active);
        Click(page, "Tabs/Scenario");
        FramesUntil(() => film.Active && player.IsPlaying);
        Assert.True(player.Time < 0.3);
    }
}
