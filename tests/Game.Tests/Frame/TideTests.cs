namespace Game.Tests.Frame;

/// <summary>Bell Rock stands out of the water from eight to ten.</summary>
public sealed class TideTests() : ProgramHost("--level", "30", "--quest", "124", "--zone", "1103", "--now", "2026-12-02 21:55")
{
    private const int Harbour = 1001, Belfry = 201;

    [Fact]
    public void Who_gathers_a_party_until_the_tide_comes_returns_to_the_town()
    {
        WaitForSignIn();
        SignIn();
        EnterField();
        var rock = Level.Instance;
        Assert.True(Await(Global.PartyManager.RequestCreatePartyAsync(eWorldType.Dungeon, Channel.eWaitingRoomMode.Invite, Belfry, 0)));
        Global.PartyManager.OpenLobby(eWorldType.Dungeon);
        Await(Service.Ask("advance/00:10:00"));
        NetworkDevice.SetNow(NetworkDevice.Now.AddMinutes(10));
        // The key is not heard while the room is still being asked who is in it.
        FramesUntil(() => !Global.UIManager.IsNetworkCommunicationProgress());
        Global.UIManager.OnBackButton();
        Press("BtnRight");
        FramesUntil(() => !rock && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
        Assert.Equal(Harbour, Global.GameManager.IngameSetting.IngameID);
        AssertNothingCovers();
    }
}
