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
    public void What_is_told_of_somebodys_things_goes_when_another_one_is_looked_at()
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
        LookAt(people[2]);
        Assert.Null(Details);
    }

    private void LookAt(TotalRankingSideSlot somebody)
    {
        var last = Profile?.characterUId;
        Hand.Click(Hand.MiddleOf(somebody, "BtnProfile"));
        FramesUntil(() => Profile is { } now && now.characterUId != 0 && now.characterUId != last && !Global.UIManager.IsNetworkCommunicationProgress());
        Frames(20);
    }
}
