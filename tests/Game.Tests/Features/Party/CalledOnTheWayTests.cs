/*
 * Lets a friend invite the player in town, sends the player through a gate into a hunting field
 * and checks that the question is still open there. The friend's task must stay unfinished through
 * the change of world and end with a rejection only when the player presses the button.
 */
using Channel;
using Game.Tests.Frame;
using MultiGame;
using Service.Tests;
using Shared;

namespace Game.Tests.Features.Party;

/// <summary>Whoever fights and walks by himself comes through gates all the time, also while a friend waits for his answer.</summary>
public sealed class CalledOnTheWayTests() : ProgramHost("--level", "8")
{
    private const int SaltFlats = 1101, Belfry = 201;

    [Fact]
    public void Who_is_invited_before_a_gate_can_answer_behind_it()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        using var friend = Await(TestClient.Play(Service, "b"));
        Await(friend.Enter(Await(friend.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, Belfry, 0).AsTask()).out_channel_prx));
        var answer = friend.Party.MultiGameInviteAsync(DB.RecordHost.Player.character_uid, eInviteType.Friend).AsTask();
        FramesUntil(() => Global.UIManager.GetUI<UIPartyInviteMessage>() || answer.IsCompleted);

        Main.Instance.RequestJoinWorld(eWorldType.HuntingField, SaltFlats, 0, 0);
        // Waits for the character and for the end of the loading as well, so the button is pressed
        // in a world that is ready.
        FramesUntil(static () => Global.GameManager.IngameSetting.IngameID == SaltFlats && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress() && OwnPlayer.Current);
        Assert.False(answer.IsCompleted, "The friend reads that he has declined.");
        Press("BtnNo");
        Assert.Equal(eSERVER_ERROR.GAME_INVITE_FAILURE_REASON_REJECT, Await(answer).ret__);
    }
}
