using Channel;
using Engine.UI;
using Game.Tests.Frame;
using MultiGame;
using Service.Tests;
using Shared;

namespace Game.Tests.Features.Party;

/// <summary>A friend invites into his party who is busy with something else.</summary>
public sealed class CalledByFriendTests() : ProgramHost("--level", "30")
{
    private const int SaltFlats = 1101, Belfry = 201, GreatBell = 202, FullHour = 207;

    private static QXPartyManager Party => Global.PartyManager;

    [Theory]
    [InlineData(eWorldType.Dungeon, false)]
    [InlineData(eWorldType.Raid, false)]
    [InlineData(eWorldType.Dungeon, true)]
    public void Who_follows_a_friend_out_of_his_own_room_sets_out_with_him(eWorldType own, bool isOnHisWay)
    {
        using var friend = ComeIntoTown();
        Invite(friend).LeaveRunning();

        Assert.True(Await(Party.RequestCreatePartyAsync(own, eWaitingRoomMode.Invite, own == eWorldType.Raid ? GreatBell : Belfry, 0)));
        Party.OpenLobby(own);
        FramesUntil(Party.IsMeLeader);
        if (isOnHisWay)
        {
            Assert.True(Await(Party.RequestWaitingRoomGameStartAsync()));
            var room = (UIDungeonLobbyScene)Global.UIManager.GetCurScene()!;
            FramesUntil(() => !room.IsAllowBackButton);
            room.Header!.OnTapExit();
            Assert.False(Global.UIManager.HasMsgPopup);
        }
        Press("BtnYes");
        FramesUntil(() => Party.PartyInfo?.owner_character_uid == friend.Uid);
        // Longer than a party takes to set out.
        Frames(300);
        Assert.IsType<UIDungeonLobbyScene>(Global.UIManager.GetCurScene());
        Assert.Equal(2, Party.GetPartyUserCount());
        friend.Party.RequestReadyAsync();
        Assert.Equal(eSERVER_ERROR.SUCCESS, Await(friend.Party.RequestWaitingRoomGameStartAsync().AsTask()).ret__);
        FramesUntil(static () => Global.GameManager.IngameSetting.IngameID == Belfry && !Global.IsTransitionScene);
        AssertNothingWentWrong();
    }

    [Fact]
    public void Who_invites_a_newcomer_reads_who_is_not_ready_for_it()
    {
        CharacterUid newcomer = 8;
        using var friend = ComeIntoTown(eWorldType.Raid, FullHour);
        var name = Await(friend.Party.MultiGameInviteAsync(newcomer, eInviteType.Guild).AsTask()).out_character_name;

        Assert.True(Await(Party.RequestCreatePartyAsync(eWorldType.Raid, eWaitingRoomMode.Invite, FullHour, 0)));
        Party.OpenLobby(eWorldType.Raid);
        FramesUntil(Party.IsMeLeader);
        Party.InviteParty(newcomer, eInviteType.Guild);
        FramesUntil(static () => Global.UIManager.HasMsgPopup);
        Assert.Contains(Scenes.FindComponents<TextGraphic>(), text => text.Text.StartsWith(name + " is not", StringComparison.Ordinal));
    }

    /// <summary>Whoever fights and walks by himself comes through gates all the time.</summary>
    [Fact]
    public void Who_is_invited_before_a_gate_can_answer_behind_it()
    {
        using var friend = ComeIntoTown();
        var answer = Invite(friend);

        Main.Instance.RequestJoinWorld(eWorldType.HuntingField, SaltFlats, 0, 0);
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
        var friend = Await(TestClient.Play(Service, "b"));
        Await(friend.Enter(Await(friend.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, world, dungeon, 0).AsTask()).out_channel_prx));
        return friend;
    }

    /// <summary>What the friend is told once the player has answered.</summary>
    private Task<eSERVER_ERROR> Invite(TestClient friend)
    {
        var answer = Ask();
        FramesUntil(() => Global.UIManager.GetUI<UIPartyInviteMessage>() || answer.IsCompleted);
        return answer;

        async Task<eSERVER_ERROR> Ask() => (await friend.Party.MultiGameInviteAsync(DB.RecordHost.Player.character_uid, eInviteType.Friend)).ret__;
    }
}
