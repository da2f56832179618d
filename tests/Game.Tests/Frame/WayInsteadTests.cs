/*
 * Sets a character walking to a far goal, moves him to a town by another way, and checks that the
 * old goal is forgotten. SetOut, or Arrive with automatic gathering, provides the walk, each test
 * then takes its own faster way, and AssertStaysIn judges the outcome. The ways are a paid return,
 * the ferry offered for a quest, the plain return and a forced move.
 */
using Game.Tests.World.Towns;

namespace Game.Tests.Frame;

/// <summary>Whoever walks by himself, and then takes a faster way to somewhere else, stays there: his old goal would lead him back.</summary>
public sealed class WayInsteadTests() : ProgramHost("--quest", "104", "--zone", "1101")
{
    private const int Harbour = 1001, UpperTown = 1002, SaltFlats = 1101, Shoals = 5122;

    [Fact]
    public void Who_pays_for_the_way_to_town()
    {
        SetOut();
        Await(Service.Ask("money/Hero%20a/BonusCash/1000"));
        Assert.True(Await(Requests.Ask(static server => server.UseTransportationPoint(Harbour))));
        // With the count raised to the allowance, no use is left, so the tap on return brings up
        // the popup that sells a single recovery instead of moving him at once.
        DB.RecordHost.Player.reset_date_list.Find(static used => used.type == eResetDateType.TransportationPoint)!.count = UIUsePortalMsgPopup.Allowance;
        Global.UIManager.OpenUI<UIReturnTownPopup>(false)!._OnTabReturnTown(0);
        Shown<UINotEnoughPortalMsgPopup>().OnTapOnceRecovery();
        AssertStaysIn(Harbour);
    }

    [Fact]
    public void Who_takes_the_ferry_to_a_quest()
    {
        SetOut();
        var tracker = Global.UIManager.FindChildHUD<UIQuestQuickWidget>(eHUDName.QuestQuick)!;
        tracker.QuestAction(tracker.questList.Find(static info => info.tblQuestGroup.QuestID == 104)!);
        Shown<UIUsePortalMsgPopup>().OnTapOk();
        AssertStaysIn(UpperTown);
    }

    [Fact]
    public void Who_gathers()
    {
        Arrive();
        Global.AutoInteractManager.PlayAutoCollect();
        Frames(60);
        // Gathering must have set him walking by now, or the check at the end would prove nothing.
        Assert.True(Global.AutoMoveManager.IsAutoMove);
        Global.UIManager.OpenUI<UIReturnTownPopup>(false)!._OnTabReturnTown(0);
        AssertStaysIn(Harbour);
    }

    [Fact]
    public void Who_is_called_away()
    {
        SetOut();
        Main.Instance.ForceMoveToZone(Harbour);
        AssertStaysIn(Harbour);
    }

    private void SetOut()
    {
        Arrive();
        // The goal is the position of a special node in the same zone, so the walk needs no change
        // of zone.
        Assert.True(Global.PathFinder.GetSpecialNodePosition(Shoals, out _, out var goal));
        ZoneTravel.WalkTo(SaltFlats, goal);
        Frames(10);
        Assert.True(Global.AutoMoveManager.IsAutoMove);
    }

    private void Arrive()
    {
        WaitForSignIn();
        SignIn();
        EnterField();
        // Skipping one conversation can bring up another, so this goes on until none is open.
        while (Global.UIManager.GetUI<UIConversationBox>() is { } talk)
        {
            talk.OnSkip();
            Frames(2);
        }
    }

    private void AssertStaysIn(int town)
    {
        FramesUntil(() => Global.GameManager.IngameSetting.IngameID == town && OfflineLogin.IsInTown);
        // A goal that was kept would have him walking again within this second, which a check
        // right on arrival would miss.
        Frames(60);
        Assert.Equal((false, town), (Global.AutoMoveManager.IsAutoMove, Global.GameManager.IngameSetting.IngameID));
    }
}
