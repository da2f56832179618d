/*
 * Checks that the ranking page catches up after another screen has covered it: once over midnight,
 * and once when it was covered before its data had come. Both tests open the page, put the shop
 * over it and close the shop again. The rows must then be of the day before the current one, or
 * the side list must appear.
 */
using DB.game.ranking;

namespace Game.Tests.Frame;

/// <summary>The rankings of all, which the service counts every night.</summary>
public sealed class RankingHallTests() : ProgramHost("--level", "60", "--quest", "124")
{
    [Fact]
    public void Whoever_is_in_the_shop_at_midnight_comes_back_to_those_who_lead_now()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        Settle(Global.UIManager.OpenUIScene<UITotalRankingPage>()!);
        AssertShowsToday();
        AssertStandInTheLightOfScreens();
        Global.UIManager.OpenUIScene<UIShopScene>();
        Frames(2);
        // The service's clock and the program's are moved by the same day; with only one of them
        // moved, the two would disagree about which day was counted last.
        Await(Service.Ask("advance/1.00:00:00"));
        NetworkDevice.SetNow(NetworkDevice.Now.AddDays(1));
        Frames(2);
        Global.UIManager.CloseScene(false, false);
        // Closing the shop makes the ranking page current again, and it needs time to fetch the
        // new rows.
        Settle(Global.UIManager.GetCurScene()!);
        AssertShowsToday();
        AssertNothingWentWrong();
    }

    [Fact]
    public void Whoever_is_called_away_before_those_who_lead_have_come_finds_them_and_the_lists_later()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var page = Global.UIManager.OpenUIScene<UITotalRankingPage>()!;
        // A single frame lets the page begin its requests, and the shop then covers it at once.
        Frames(1);
        Global.UIManager.OpenUIScene<UIShopScene>();
        Frames(2);
        Global.UIManager.CloseScene(false, false);
        FramesUntil(() => page.Transform.Find("Side")!.Owner.Active);
        AssertNothingWentWrong();
    }

    /// <summary>
    /// The last full count is yesterday's, so after the clock moves a day the expected key moves
    /// too. Single fails on mixed days and also on an empty list.
    /// </summary>
    private static void AssertShowsToday() =>
        Assert.Equal(RankingDay.KeyOf(NetworkDevice.Now.AddDays(-1)), Assert.Single(RankManager.CurBattlePowerList.Select(static row => row.date).Distinct()));

    /// <summary>The world's comes and goes with the weather.</summary>
    private static void AssertStandInTheLightOfScreens()
    {
        var bodies = Scenes.FindComponent<RankingBGController>()!.Owner.GetComponentsInChildren<SkinnedMeshRenderer>();
        // Assert.All passes on an empty list, so there have to be bodies first.
        Assert.NotEmpty(bodies);
        Assert.All(bodies, static part => Assert.True(part.Material!.HasKeyword("USERLIGHT_ON")));
    }
}
