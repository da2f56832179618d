/*
 * Runs the whole client against a test service while a second client, the friend, invites the
 * player at awkward moments: from a room of his own, during a film, or just before a gate.
 * ComeIntoTown brings the player into town and the friend into a waiting room, and Invite sends
 * the question and returns the task of its answer. That task ends only when the player has
 * answered, so tests let it run and press the button later. Service.Hold and Service.GoOn are a
 * pair that delays the service around the start of a film.
 */
using Channel;
using Engine.UI;
using Game.Tests.Frame;
using Game.Tests.World.Stage;
using Game.Tests.World.Towns;
using MultiGame;
using Service.Tests;
using Shared;

namespace Game.Tests.Features.Party;

/// <summary>A friend invites into his party who is busy with something else.</summary>
public sealed class CalledByFriendTests() : ProgramHost("--level", "30")
{
    private const int SaltFlats = 1101, Belfry = 201, GreatBell = 202, FullHour = 207;

    /// <summary>The films of a quest, of a boss, and of a boss who has none of his own.</summary>
    private const int ComeIn = 1004, Landlady = 2011, LastKiln = 2013;

    private static QXPartyManager Party => Global.PartyManager;

    [Theory]
    [InlineData(eWorldType.Dungeon, false)]
    [InlineData(eWorldType.Raid, false)]
    [InlineData(eWorldType.Dungeon, true)]
    public void Who_follows_a_friend_out_of_his_own_room_sets_out_with_him(eWorldType own, bool isOnHisWay)
    {
        using var friend = ComeIntoTown();
        // Not awaited, because the answer comes only with the button pressed further down. Waiting
        // here would block the test.
        Invite(friend).LeaveRunning();

        Assert.True(Await(Party.RequestCreatePartyAsync(own, eWaitingRoomMode.Invite, own == eWorldType.Raid ? GreatBell : Belfry, 0)));
        Party.OpenLobby(own);
        FramesUntil(Party.IsMeLeader);
        if (isOnHisWay)
        {
            Assert.True(Await(Party.RequestWaitingRoomGameStartAsync()));
            // The cast holds because the one case on his way has a dungeon room as its own.
            var room = (UIDungeonLobbyScene)Global.UIManager.GetCurScene()!;
            // The back button is locked once the party sets out. From then on a tap on the exit
            // must not even open a question.
            FramesUntil(() => !room.IsAllowBackButton);
            room.Header!.OnTapExit();
            Assert.False(Global.UIManager.HasMsgPopup);
        }
        Press("BtnYes");
        FramesUntil(() => Party.PartyInfo?.owner_character_uid == friend.Uid);
        // Longer than a party takes to set out.
        Frames(300);
        // The friend's room is for a dungeon, so this scene must stand here also for a player who
        // came out of a raid room.
        Assert.IsType<UIDungeonLobbyScene>(Global.UIManager.GetCurScene());
        Assert.Equal(2, Party.GetPartyUserCount());
        // The friend is the host now, and the player's client has to follow his start into Belfry,
        // even if its own room was for GreatBell.
        friend.Party.RequestReadyAsync();
        Assert.Equal(eSERVER_ERROR.SUCCESS, Await(friend.Party.RequestWaitingRoomGameStartAsync().AsTask()).ret__);
        FramesUntil(static () => Global.GameManager.IngameSetting.IngameID == Belfry && !Global.IsTransitionScene);
        AssertNothingWentWrong();
    }

    /// <summary>It would go on over the room and close it at its end, and no key would lead out of a world without his character.</summary>
    [Theory]
    [InlineData(ComeIn, 90)]
    [InlineData(Landlady, 90)]
    [InlineData(LastKiln, 12)]
    [InlineData(LastKiln, 90)]
    public void A_film_is_over_for_who_follows_a_friend_out_of_it(int film, int frames)
    {
        using var friend = ComeIntoTown();
        Invite(friend).LeaveRunning();
        Films.Begin(film);
        // LastKiln is left after 12 and after 90 frames, so both an early and a later moment of
        // the same film are covered.
        Frames(frames);
        Assert.True(CutSceneTimeline.IsInFilm);
        Press("BtnYes");
        FramesUntil(Party.IsInParty);
        // Longer than any film.
        Frames(1200);
        var room = Assert.IsType<UIDungeonLobbyScene>(Global.UIManager.GetCurScene());
        // No film is running, the HUD stays hidden behind the room, and the fade is fully clear. A
        // film that was broken off halfway could otherwise leave the screen dark.
        Assert.Equal((false, false, 0f), (CutSceneTimeline.IsInFilm, Global.UIManager.hud!.IsSeen, FadeInOut.current.alpha));
        // The room must also let him out again, back to a town where his character exists.
        room.OnGotoTownPage();
        Press("BtnRight");
        FramesUntil(static () => OwnPlayer.Current && OfflineLogin.IsInTown);
        AssertPlays();
    }

    /// <summary>The film closes the screen, and his character leaves its world for the room all the same.</summary>
    [Theory]
    [InlineData(false, ComeIn)]
    [InlineData(false, LastKiln)]
    [InlineData(true, ComeIn)]
    public void Who_opens_a_room_as_a_film_begins_finds_himself_there(bool isRaid, int film)
    {
        using var friend = ComeIntoTown();
        // The service is held before the room is asked for, so the film begins while the answer is
        // still outstanding. GoOn then lets it arrive in the middle of the film.
        Service.Hold();
        if (isRaid)
        {
            var raids = Global.UIManager.OpenUIScene<UIRaidMatchModeScene>()!;
            raids.SetDungeonInfo(GreatBell);
            raids.OnTapParty();
        }
        else Global.UIManager.OpenUIScene<UIDungeonLobbyScene>()!.SetTab(0);
        Films.Begin(film);
        Frames(5);
        Assert.True(CutSceneTimeline.IsInFilm);
        Service.GoOn();
        FramesUntil(Party.IsInParty);
        // Long enough for the film to reach its own end, which must not close the room that opened
        // meanwhile.
        Frames(1200);
        Assert.Equal(isRaid ? typeof(UIRaidLobbyScene) : typeof(UIDungeonLobbyScene), Global.UIManager.GetCurScene()?.GetType());
        Assert.Equal((false, false, 0f), (CutSceneTimeline.IsInFilm, Global.UIManager.hud!.IsSeen, FadeInOut.current.alpha));
        AssertNothingWentWrong();
    }

    [Fact]
    public void Who_invites_a_newcomer_reads_who_is_not_ready_for_it()
    {
        CharacterUid newcomer = 8;
        using var friend = ComeIntoTown(eWorldType.Raid, FullHour);
        // The friend's own invitation is sent for the character name in its answer, from which the
        // expected sentence is built below.
        var name = Await(friend.Party.MultiGameInviteAsync(newcomer, eInviteType.Guild).AsTask()).out_character_name;

        Assert.True(Await(Party.RequestCreatePartyAsync(eWorldType.Raid, eWaitingRoomMode.Invite, FullHour, 0)));
        Party.OpenLobby(eWorldType.Raid);
        FramesUntil(Party.IsMeLeader);
        Party.InviteParty(newcomer, eInviteType.Guild);
        FramesUntil(static () => Global.UIManager.HasMsgPopup);
        // Only the beginning is compared, so the reason that follows the name may be worded
        // freely.
        Assert.Contains(Scenes.FindComponents<TextGraphic>(), text => text.Text.StartsWith(name + " is not", StringComparison.Ordinal));
    }

    /// <summary>Whoever fights and walks by himself comes through gates all the time.</summary>
    [Fact]
    public void Who_is_invited_before_a_gate_can_answer_behind_it()
    {
        using var friend = ComeIntoTown();
        // The invitation is already on screen when the player leaves, and its task is kept to see
        // whether the change of world answers it.
        var answer = Invite(friend);

        Main.Instance.RequestJoinWorld(eWorldType.HuntingField, SaltFlats, 0, 0);
        // All four have to hold: the new world is set, the transition is over, the loading screen
        // is gone and the character is there. Before that the button might be pressed in the
        // middle of the change.
        FramesUntil(static () => Global.GameManager.IngameSetting.IngameID == SaltFlats && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress() && OwnPlayer.Current);
        Assert.False(answer.IsCompleted, "The friend reads that he has declined.");
        Press("BtnNo");
        Assert.Equal(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, Await(answer));
    }

    /// <summary>A friend gathers a party meanwhile.</summary>
    private TestClient ComeIntoTown(eWorldType world = eWorldType.Dungeon, int dungeon = Belfry)
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        // The friend comes only after the player is in town. The caller owns the client and
        // disposes it with using.
        var friend = Await(TestClient.Play(Service, "b"));
        // Making the channel only yields its proxy. The friend counts as being in the room after
        // he has entered it.
        Await(friend.Enter(Await(friend.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, world, dungeon, 0).AsTask()).out_channel_prx));
        return friend;
    }

    /// <summary>What the friend is told once the player has answered.</summary>
    private Task<eSERVER_ERROR> Invite(TestClient friend)
    {
        var answer = Ask();
        // Ends also when the answer is there without a message, as when the service turns the
        // invitation down. Waiting for the message alone would then run on for nothing.
        FramesUntil(() => Global.UIManager.GetUI<UIPartyInviteMessage>() || answer.IsCompleted);
        return answer;

        async Task<eSERVER_ERROR> Ask() => (await friend.Party.MultiGameInviteAsync(DB.RecordHost.Player.character_uid, eInviteType.Friend)).ret__;
    }
}
