/*
 * Follows a contents link to a person in the harbour. In his own zone the character walks there at
 * once, from another town a portal is offered first, and during a story a popup refuses the link.
 * AutoMoveManager.IsAutoMove tells whether a walk was started.
 */
using System.Numerics;
using Game.Tests.World.Towns;

namespace Game.Tests.Frame;

/// <summary>A link to the smith, who stands on the quay.</summary>
public sealed class ContentsLinkTests : ProgramHost
{
    private const int Smith = 1004, VisitTheSmith = 60;

    [Fact]
    public void A_place_is_walked_to_from_its_zone_and_offered_a_portal_from_others()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        // The forge is closed to newcomers.
        DB.RecordHost.Player.character.level = 3;
        Main.Instance.ContentsLink(VisitTheSmith, -1);
        Assert.True(Global.AutoMoveManager.IsAutoMove);
        // The flag also falls when a walk is broken off, so the distance to the smith is checked
        // afterwards.
        FramesUntil(() => !Global.AutoMoveManager.IsAutoMove);
        Assert.True(Global.PathFinder.GetSpecialNodePosition(Smith, out _, out var smith));
        Assert.InRange(Vector3.Distance(smith, Own.Transform.Position), 0, 3);
        // His forge is still to be drawn.
        Frames(2);
        Logged.Clear();

        var harbour = Level.Instance;
        Main.Instance.RequestJoinWorld(eWorldType.Town, TownWalk.UpperTown, 0, 0);
        FramesUntil(() => !harbour && OfflineLogin.IsInTown);
        Main.Instance.ContentsLink(VisitTheSmith, -1);
        var portal = Shown<UIUsePortalMsgPopup>();
        // Declining the portal must start the walk instead, which has to cross from one zone into
        // the other.
        portal.OnTapNoPortal();
        Assert.True(Global.AutoMoveManager.IsAutoMove);
        FramesUntil(() => Global.GameManager.IngameSetting.IngameID == TownWalk.Harbour && OfflineLogin.IsInTown);
        AssertNothingWentWrong();
    }

    [Fact]
    public void In_a_battle_there_is_no_way_to_it()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        // A story makes the world count as a dungeon, although the harbour's level is still there.
        Await(Main.Instance.StoryMode(203));
        Main.Instance.ContentsLink(VisitTheSmith, -1);
        Assert.False(Global.AutoMoveManager.IsAutoMove);
        Assert.True(Global.UIManager.HasMsgPopup);
    }
}
