/*
 * Kills the service at chosen moments between start and town and checks that the player reads
 * exactly one message. Where the same program must recover, BreakDownAndRecover does the work: it
 * runs a test's action after each frame until the service has ended, then starts the service again
 * and walks on into town. The other tests place the loss by hand, through the lobby's _afterInvoke
 * hook or by waiting until a connection is broken. What matters in them is whether a frame runs
 * between the loss and the next request, since the message appears only with frames.
 */
using Channel;
using Game.Tests.World.Towns;

namespace Game.Tests.Login;

/// <summary>One click leads through many requests; the service breaks down between any two of them.</summary>
public sealed class LostServiceTests : RoadHost
{
    /// <summary>
    /// The hook is set anew after each frame, because the lobby's connection does not exist at
    /// first.
    /// </summary>
    [Theory]
    [InlineData("FindCharacterNameAsync")]
    [InlineData("CreateCharacter")]
    [InlineData("SelectCharacterAsync")]
    [InlineData("NextTutorialStep")]
    [InlineData("JoinZoneChannelAsync")]
    public void After_an_answer_of_the_lobby(string lastAnswered) => BreakDownAndRecover(() =>
        Global.NetworkDevice.GetOutGameServerPrx().Value?._afterInvoke = operation =>
        {
            if (operation == lastAnswered) Service.Kill();
        });

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void While_the_town_loads(bool isSceneThere) => BreakDownAndRecover(() =>
    {
        // Without isSceneThere the service dies as soon as there is a channel; with it, only once
        // the level has its BaseGameMgr too.
        if (Global.NetworkDevice.GetMultiGameServerPrx().Value is not { } channel || isSceneThere && !Level.Instance.Live()?.BaseGameMgr) return;
        Service.Kill();
        // What the scene asks next finds no connection, though nobody has been told of the loss yet.
        SpinWait.SpinUntil(() => !channel.Transceiver!.IsConnected, TimeSpan.FromSeconds(60));
    });

    [Fact]
    public void After_a_server_was_chosen_from_the_list()
    {
        GoOnUntil(() => Global.UIManager.GetUI<UIServerSelectPopup>() && Offers("BtnRight"));
        // Killed before the click, so the choice itself meets a dead service. Closing the message
        // must lead back to the start button.
        Service.Kill();
        Click("BtnRight");
        FramesUntil(() => Messages.Length > 0);
        StartServiceAgain();
        Click("BtnLeft");
        FramesUntil(() => Offers("BtnStart"));
    }

    [Fact]
    public void Whoever_signs_in_next_finds_his_own_characters()
    {
        var newcomer = Global.LoginManager.LoadDevelopId();
        // Account has characters and gets the selection, the newcomer has none and must get the
        // creation. His id is put back before the message is closed, so that the new sign-in finds
        // it.
        Global.LoginManager.SaveDevelopId(Account);
        GoOnUntil(() => Global.UIManager.GetCurScene() is UICharacterSelectPage);
        Service.Kill();
        FramesUntil(() => Messages.Length > 0);
        StartServiceAgain();
        Global.LoginManager.SaveDevelopId(newcomer);
        Click("BtnLeft");
        FramesUntil(() => Messages is []);
        GoOnUntil(() => Global.UIManager.GetCurScene() is UICharacterCreateScene);
    }

    [Fact]
    public void What_ends_with_the_connection_has_nothing_to_add()
    {
        GoOnUntil(() => OfflineLogin.IsInTown);
        // Not awaited yet: the connection is given up before another frame runs. The request must
        // then end with false and add no second message.
        var asked = Requests.AskLobby(static lobby => lobby.PublicChatListAsync());
        Main.Instance.ExceptionTransitionScene(1002, true);
        Assert.False(Await(asked));
        Frames(2);
        Assert.Contains("did not answer as it should", Assert.Single(Messages));
    }

    /// <summary>The service may be gone before the room is asked to take the player in, or before it answers.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void On_the_way_into_a_party_s_room(bool isAsked)
    {
        GoOnUntil(() => OfflineLogin.IsInTown);
        var lobby = Global.NetworkDevice.GetOutGameServerPrx().Value!;
        lobby._afterInvoke = operation =>
        {
            if (operation != nameof(lobby.CreateWaitingRoomChannelAsync)) return;
            // Held, the service takes the request for the room but leaves it unanswered, so that
            // it can be killed in between. Otherwise it dies before that request is made.
            if (isAsked) Service.Hold();
            else BreakDown();
        };
        var entering = Global.PartyManager.RequestCreatePartyAsync(eWorldType.Dungeon, eWaitingRoomMode.Invite, 0, 0);
        if (isAsked)
        {
            // A callback that is set shows that the request is under way.
            FramesUntil(static () => Global.NetworkDevice.GetPartyServer().Value!.RequestCallBack != null);
            Service.Kill();
        }
        FramesUntil(() => Messages.Length > 0);
        Assert.Contains("connection was lost", Assert.Single(Messages));
        // Whoever signed in again would be thrown out when the search for the room ends.
        Assert.Same(entering, Await(Task.WhenAny(entering, Task.Delay(TimeSpan.FromSeconds(20)))));
        AssertNothingWentWrong();

        void BreakDown()
        {
            Service.Kill();
            // Waits for the connection to be gone, or the next request might still get out.
            SpinWait.SpinUntil(() => lobby.Transceiver!.IsDisposed, TimeSpan.FromSeconds(60));
        }
    }

    /// <summary>A way begins a second after it was asked for.</summary>
    [Fact]
    public void Whoever_sets_out_as_the_connection_is_lost_can_read_it()
    {
        GoOnUntil(() => OfflineLogin.IsInTown);
        Main.Instance.ExceptionTransitionScene(1001, true);
        Level.Instance.BaseGameMgr!.OutgameTransition(keepAuto: false, eWorldType.Town, Global.GameManager.IngameSetting.IngameID);
        Frames(2);
        Assert.Contains("connection was lost", Assert.Single(Messages));
        Assert.False(Global.UIManager.IsLoadingProgress());
    }

    /// <summary>A slow machine may draw a picture before the loss is known.</summary>
    [Fact]
    public void What_is_asked_before_the_loss_is_known_has_nothing_to_add()
    {
        GoOnUntil(() => OfflineLogin.IsInTown);
        // Taken while they are connected, since the wait below has to watch these very
        // connections.
        var (lobby, channel) = (Global.NetworkDevice.GetOutGameServerPrx().Value!, Global.NetworkDevice.GetMultiGameServerPrx().Value!);
        Service.Kill();
        Assert.True(SpinWait.SpinUntil(() => lobby.Transceiver!.IsDisposed && channel.Transceiver!.IsDisposed, TimeSpan.FromSeconds(60)));
        Task[] asked =
        [
            Requests.AskLobby(static lobby => lobby.PublicChatListAsync()),
            Requests.Ask(static field => field.RefreshMission()),
        ];
        // Without a single frame, both requests must already have ended, and silently; the one
        // message comes with the frames that follow.
        Assert.All(asked, static request => Assert.True(request.IsCompleted));
        Assert.Empty(Messages);
        FramesUntil(() => Messages.Length > 0);
        Assert.Contains("connection was lost", Assert.Single(Messages));
    }

    /// <summary>The player is told once, nothing goes on behind the message, and the same program gets into the town when the service is back.</summary>
    private void BreakDownAndRecover(Action eachFrame)
    {
        Host.FrameEnded += Sabotage;
        GoOnUntil(() => Service.HasEnded);
        FramesUntil(() => Messages.Length > 0);
        // Time for whatever still goes on to show a second message or a loading screen.
        Frames(120);
        Assert.Matches("connection was lost|did not answer as it should", Assert.Single(Messages));
        Assert.False(Global.UIManager.IsLoadingProgress() || Offers("BtnSkip"));

        // Has to come off before the service starts, or it could kill the new one as well.
        Host.FrameEnded -= Sabotage;
        StartServiceAgain();
        Click("BtnLeft");
        FramesUntil(() => Messages is []);
        GoOnUntil(() => OfflineLogin.IsInTown);
        // Only exceptions count here; errors in the log are let pass, as requests do fail on this
        // way.
        var faults = string.Join('\n', Logged.Where(entry => entry.Kind == LogKind.Exception));
        Assert.True(faults.Length == 0, faults);

        // A named function, so that the same handler can be taken off again.
        void Sabotage(FrameTime _) => eachFrame();
    }
}
