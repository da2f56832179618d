using Channel;

namespace Game.Tests.Frame;

/// <summary>Some ways begin seconds after they were asked for. Whoever has lost the connection by then signs in again, and must be left alone.</summary>
public sealed class LostOnTheWayTests() : ProgramHost("--level", "30", "--quest", "112")
{
    private const int Harbour = 1001, Belfry = 201;

    private static readonly TimeSpan s_longestWay = TimeSpan.FromSeconds(5);

    [Fact]
    public void Who_has_paid_for_a_portal()
    {
        Arrive();
        var isLedOn = false;
        // Screens that offer it close all that is open then: of the sign-in nothing would be left.
        UIUsePortalMsgPopup.Offer(Harbour, _ => isLedOn = true);
        Shown<UIUsePortalMsgPopup>().OnTapOk();
        FramesUntil(static () => Global.UIManager.GetUI<UIUsePortalMsgPopup>() is null);
        LoseConnection();
        Assert.False(isLedOn);
    }

    [Fact]
    public void Who_sets_out_with_his_party()
    {
        Arrive();
        Assert.True(Await(Global.PartyManager.RequestCreatePartyAsync(eWorldType.Dungeon, eWaitingRoomMode.Invite, Belfry, 0)));
        Global.PartyManager.OpenLobby(eWorldType.Dungeon);
        Await(Global.PartyManager.RequestWaitingRoomPlayers());
        Assert.True(Await(Global.PartyManager.RequestWaitingRoomGameStartAsync()));
        FramesUntil(static () => Global.UIManager.GetCurScene() is UIDungeonLobbyScene { IsAllowBackButton: false });
        LoseConnection();
    }

    private void Arrive()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
    }

    private void LoseConnection()
    {
        var way = Task.Delay(s_longestWay);
        Main.Instance.ExceptionTransitionScene(1001, true);
        Press("BtnLeft");
        WaitForSignIn();
        Await(way);
        AssertNothingCovers();
        Assert.NotNull(FindButton("BtnStart"));
    }
}
