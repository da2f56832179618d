using Game.Tests.World.Commanders;
using MultiGame;
using WaitingRoomChannel;

namespace Game.Tests.Features.Party;

/// <summary>What somebody else asks of a player who has left his window alone.</summary>
public sealed class InvitationTests : CharacterHost
{
    private const int FullHour = 207;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_invitation_wakes_the_screen_unless_none_are_wanted(bool isBlocked)
    {
        new Meadow().EnterOwn();
        var lobby = new OutGame.ClientCallbackOverride_();
        new PartyPushes().HearLobby(lobby, on: true);
        if (isBlocked) UIPartyInviteMessage.InviteBlock();
        Global.UIManager.TogglePowerSavingMode(true);
        Frames(2);
        Assert.True(PowerSaving.PowerSavingMode);

        eInviteReason? answered = null;
        lobby.OnInviteWaitingRoom_Callback__!("1", new WaitingRoomChannelBase { world_type = eWorldType.Raid, tblIDX = FullHour, owner_character_name = "Ann" }, (_, reason) => answered = reason, default);
        Frames(2);
        Assert.Equal((isBlocked, isBlocked), (PowerSaving.PowerSavingMode, answered == eInviteReason.Reject));
        Global.UIManager.ClosePowerSaveMode();
    }
}
