using System.Numerics;
using Engine.Backend.Null;
using Game.Tests.Ui;
using Game.Tests.World.Towns;

namespace Game.Tests.Frame;

/// <summary>Before a crimson duel, beside a service that answers when it does.</summary>
public sealed class DuelLobbyTests() : ProgramHost("--level", "60", "--quest", "124")
{
    [Fact]
    public void The_last_duels_open_once_however_quickly_they_are_asked_for()
    {
        var last = Hand.MiddleOf(EnterLobby(), "Body/Plan/Lists/BtnLast");
        Hand.Click(last);
        Hand.Click(last);
        FramesUntil(static () => Scenes.FindComponent<UIPVPCrimsonWarRecord>());
        // The other one would come a moment later.
        Thread.Sleep(200);
        Frames(30);
        Assert.Single(Scenes.FindComponents<UIPVPCrimsonWarRecord>());
    }

    /// <summary>A second way takes the first one's channel away, and the player would stand in the duel without his character.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_has_challenged_somebody_can_press_nothing_and_walk_nowhere_until_he_stands_in_the_duel(bool isInHall)
    {
        var lobby = EnterLobby();
        Await(Service.Ask("guild/Hero%20a/3/1/500/200"));
        FramesUntil(GuildManager.HasAgit);
        Hand.Click(Hand.MiddleOf(lobby, "Body/Content/People/All/P1/BtnChallenge"));
        // His character was on its way through a gate.
        if (isInHall) GuildManager.RequestJoinGuildAgit();
        else Main.Instance.RequestJoinWorld(eWorldType.Town, TownWalk.UpperTown, 0, 0);
        for (; !Global.IsTransitionScene; Frames(1)) Assert.True(Global.UIManager.IsNetworkCommunicationProgress());
        FramesUntil(static () => !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
        Assert.Equal((eWorldType.PVPCrimsonBattle, true), (Global.GameManager.IngameSetting.WorldType, (bool)OwnPlayer.Current));
        // Nor does he run about before it begins.
        Frames(20);
        var (window, place) = ((NullWindow)Host.Settings.Window, Own.GetPosition());
        window.Press(Key.W);
        Frames(20);
        window.Release(Key.W);
        Assert.InRange(Vector3.Distance(place, Own.GetPosition()), 0, 0.1f);
        AssertNothingWentWrong();
    }

    /// <summary>Beside the profile of the best one would challenge somebody else.</summary>
    [Fact]
    public void Who_stands_beside_his_profile_goes_back_when_the_list_of_the_best_shows_another()
    {
        var lobby = EnterLobby();
        Hand.Click(Hand.MiddleOf(lobby, "Body/Content/People/All/P1/BtnLook"));
        FramesUntil(() => Shade("P2"));
        OtherCharacterProfileManager.ShowOtherCharacterProfile(RankManager.ListTopPVPCharacterList[0].pvpRanking!.character_uid, null, null);
        FramesUntil(() => !Shade("P2"));
        Assert.NotNull(Global.UIManager.GetUI<UIOtherCharacterProfilePage>());

        bool Shade(string place) => lobby.Transform.Find($"Body/Content/People/All/{place}/Shade")!.Owner.ActiveSelf;
    }

    private UIPVPCrimsonBattleScene EnterLobby()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        var lobby = Global.UIManager.OpenUIScene<UIPVPCrimsonBattleScene>()!;
        Frames(30);
        FramesUntil(static () => !Global.UIManager.IsNetworkCommunicationProgress());
        return lobby;
    }
}
