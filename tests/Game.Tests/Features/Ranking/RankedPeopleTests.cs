/*
 * Opens a profile from two places, the total ranking list and the battle's window of the best, and
 * checks that it closes with whatever it was opened from. Both tests sign in, enter the town,
 * click through the real screen with Hand and then look at Profile and Details, which ask the UI
 * manager afresh at each read and are null once the page is gone.
 */
using Engine.UI;
using Game.Tests.Frame;
using Game.Tests.Ui;

namespace Game.Tests.Features.Ranking;

/// <summary>Who looks at those who lead a ranking, one after the other.</summary>
public sealed class RankedPeopleTests() : ProgramHost("--level", "60", "--quest", "124")
{
    private static UIOtherCharacterProfilePage? Profile => Global.UIManager.GetUI<UIOtherCharacterProfilePage>();

    private static UIItemDetailWidget? Details => Global.UIManager.GetUI<UIItemDetailWidget>();

    [Fact]
    public void What_is_told_of_somebodys_things_goes_with_him_and_he_with_the_list()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var page = Global.UIManager.OpenUIScene<UITotalRankingPage>()!;
        Settle(page);
        Hand.Click(Hand.MiddleOf(page, "Side/Lists/Power"));
        Frames(20);
        var people = page.Owner.GetComponentsInChildren<TotalRankingSideSlot>();
        LookAt(people[1]);
        Hand.Click(Hand.MiddleOf(Profile!, "Panel/Content/Body/Equipment/Left/Weapon"));
        Frames(20);
        Assert.NotNull(Details);
        // The item details belong to the first person's weapon, so looking at somebody else must
        // close them.
        LookAt(people[2]);
        Assert.Null(Details);

        Hand.Click(Hand.MiddleOf(page, "List/Box/TitleBar/BtnClose"));
        Frames(20);
        Assert.Null(Profile);
    }

    [Fact]
    public void He_goes_with_a_window_too()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        Settle(Global.UIManager.OpenUIScene<UIPVPCrimsonBattleScene>()!);
        Press("BtnBest");
        var best = LookAtTheBest();
        // The page opens before its data has come; a characterUId of 0 means that nobody is
        // described yet.
        FramesUntil(static () => Profile is { } page && page.characterUId != 0);
        Frames(60);
        Assert.NotNull(Profile);
        best.OnClose(true);
        Frames(20);
        Assert.Null(Profile);

        // The window may have gone before he is described.
        Press("BtnBest");
        LookAtTheBest().OnClose(true);
        // The reply may arrive after the window has closed. Waiting it out proves that it does not
        // open the profile again.
        FramesUntil(static () => !Global.UIManager.IsNetworkCommunicationProgress());
        Frames(20);
        Assert.Null(Profile);
        AssertNothingWentWrong();
    }

    private UIPVPCrimsonTopRank LookAtTheBest()
    {
        var best = Shown<UIPVPCrimsonTopRank>();
        Frames(20);
        Hand.Click(Hand.MiddleOf(best.Owner.GetComponentInChildren<PlayerRow>()!, "Texts/Name"));
        return best;
    }

    private void LookAt(TotalRankingSideSlot somebody)
    {
        // Taken before the click, because the old profile may stay up until the new answer.
        // Without it, the wait below could end on the previous person. It is null when no profile
        // is open, which any uid differs from.
        var last = Profile?.characterUId;
        Hand.Click(Hand.MiddleOf(somebody, "BtnProfile"));
        FramesUntil(() => Profile is { } now && now.characterUId != 0 && now.characterUId != last && !Global.UIManager.IsNetworkCommunicationProgress());
        Frames(20);
    }
}
