using Game.Tests.World.Commanders;
using MultiGame;
using WaitingRoomChannel;

namespace Game.Tests.Features.Party;

/// <summary>What other players ask of one.</summary>
public sealed class InvitationTests : CharacterHost
{
    private const int FullHour = 207;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_invitation_is_shown_unless_none_are_wanted(bool isBlocked)
    {
        new Meadow().EnterOwn();
        var lobby = new OutGame.ClientCallbackOverride_();
        new PartyPushes().HearLobby(lobby, on: true);
        if (isBlocked) UIPartyInviteMessage.InviteBlock();

        eInviteReason? answered = null;
        lobby.OnInviteWaitingRoom_Callback__!("1", new WaitingRoomChannelBase { world_type = eWorldType.Raid, tblIDX = FullHour, owner_character_name = "Ann" }, (_, reason) => answered = reason, default);
        Assert.Equal((!isBlocked, isBlocked), (UIPartyInviteMessage.Find("1") is not null, answered == eInviteReason.Reject));
    }
}
