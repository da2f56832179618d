/*
 * Puts the player and a friend, a second client on the same test service, each into a room of his
 * own and lets one invite the other. In the first test the player accepts and must end up in the
 * friend's room and set out with it, also if his own party was just leaving. In the second he
 * invites a newcomer himself and must read who is not ready. Both sign in, enter town and only
 * then bring in the friend, who needs the player's character for his invitation.
 */
using Channel;
using Engine.UI;
using Game.Tests.Frame;
using MultiGame;
using Service.Tests;
using Shared;

namespace Game.Tests.Features.Party;

/// <summary>Two friends who both gather a party invite each other.</summary>
public sealed class CalledFromAnotherRoomTests() : ProgramHost("--level", "30")
{
    private const int Belfry = 201, GreatBell = 202, FullHour = 207;

    private static QXPartyManager Party => Global.PartyManager;

    [Theory]
    [InlineData(eWorldType.Dungeon, false)]
    [InlineData(eWorldType.Raid, false)]
    [InlineData(eWorldType.Dungeon, true)]
    public void Who_follows_a_friend_out_of_his_own_room_sets_out_with_him(eWorldType own, bool isOnHisWay)
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        using var friend = Await(TestClient.Play(Service, "b"));
        Await(friend.Enter(Await(friend.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, Belfry, 0).AsTask()).out_channel_prx));
        // The task stays open until BtnYes is pressed, so it is only kept here.
        var answer = friend.Party.MultiGameInviteAsync(DB.RecordHost.Player.character_uid, eInviteType.Friend).AsTask();
        // An answer that comes without a message ends the wait as well.
        FramesUntil(() => Global.UIManager.GetUI<UIPartyInviteMessage>() || answer.IsCompleted);

        // The player makes his own room while the invitation is open, with GreatBell for a raid
        // and Belfry otherwise. The message must outlast that.
        Assert.True(Await(Party.RequestCreatePartyAsync(own, eWaitingRoomMode.Invite, own == eWorldType.Raid ? GreatBell : Belfry, 0)));
        Party.OpenLobby(own);
        FramesUntil(Party.IsMeLeader);
        if (isOnHisWay)
        {
            Assert.True(Await(Party.RequestWaitingRoomGameStartAsync()));
            var room = (UIDungeonLobbyScene)Global.UIManager.GetCurScene()!;
            // Once the way back is locked the party is on its way, and the tap on the exit must
            // stay without a question.
            FramesUntil(() => !room.IsAllowBackButton);
            room.Header!.OnTapExit();
            Assert.False(Global.UIManager.HasMsgPopup);
        }
        Press("BtnYes");
        // The change of rooms is complete only when the friend shows up as the owner of the
        // player's party.
        FramesUntil(() => Party.PartyInfo?.owner_character_uid == friend.Uid);
        // Longer than a party takes to set out.
        Frames(300);
        // The friend gathers for a dungeon, so the raid room of the second case must have given
        // way to this scene.
        Assert.IsType<UIDungeonLobbyScene>(Global.UIManager.GetCurScene());
        Assert.Equal(2, Party.GetPartyUserCount());
        friend.Party.RequestReadyAsync();
        Assert.Equal(eSERVER_ERROR.SUCCESS, Await(friend.Party.RequestWaitingRoomGameStartAsync().AsTask()).ret__);
        // Belfry is the friend's goal. Arriving there shows that the player follows the new host
        // and not his own earlier start.
        FramesUntil(static () => Global.GameManager.IngameSetting.IngameID == Belfry && !Global.IsTransitionScene);
        AssertNothingWentWrong();
    }

    [Fact]
    public void Who_invites_a_newcomer_reads_who_is_not_ready_for_it()
    {
        CharacterUid newcomer = 8;
        WaitForSignIn();
        SignIn();
        EnterTown();
        using var friend = Await(TestClient.Play(Service, "b"));
        Await(friend.Enter(Await(friend.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Raid, FullHour, 0).AsTask()).out_channel_prx));
        // Gives the newcomer's name as the service knows it, for the sentence expected at the end.
        var name = Await(friend.Party.MultiGameInviteAsync(newcomer, eInviteType.Guild).AsTask()).out_character_name;

        Assert.True(Await(Party.RequestCreatePartyAsync(eWorldType.Raid, eWaitingRoomMode.Invite, FullHour, 0)));
        Party.OpenLobby(eWorldType.Raid);
        FramesUntil(Party.IsMeLeader);
        Party.InviteParty(newcomer, eInviteType.Guild);
        FramesUntil(static () => Global.UIManager.HasMsgPopup);
        Assert.Contains(Scenes.FindComponents<TextGraphic>(), text => text.Text.StartsWith(name + " is not", StringComparison.Ordinal));
    }
}
