/*
 * Checks how a party invitation is shown, kept and answered on the client alone, without a
 * service. The tests hand the invitation a callback and read from it whether and how the inviter
 * was answered, with null for no answer yet. One test sends it through the lobby callback that
 * PartyPushes hooks up, and the others open the message themselves. Each enters the meadow first,
 * so that the player has a character in a world.
 */
using Engine.UI;
using Game.Tests.World.Commanders;
using MultiGame;
using UIExtension;
using WaitingRoomChannel;

namespace Game.Tests.Features.Party;

/// <summary>What other players ask of one.</summary>
public sealed class InvitationTests : CharacterHost
{
    private const int FullHour = 207, Belfry = 201;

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
        // Called directly in place of a push from the service. HearLobby must have run before,
        // since it sets this callback.
        lobby.OnInviteWaitingRoom_Callback__!("1", new WaitingRoomChannelBase { world_type = eWorldType.Raid, tblIDX = FullHour, owner_character_name = "Ann" }, (_, reason) => answered = reason, default);
        // The two values are opposites: either the message stands and nobody was answered, or
        // there is no message and the inviter has his rejection.
        Assert.Equal((!isBlocked, isBlocked), (UIPartyInviteMessage.Find("1") is not null, answered == eInviteReason.Reject));
    }

    /// <summary>Whoever leaves the shop to answer finds the question, and the inviter hears nothing before.</summary>
    [Fact]
    public void An_invitation_waits_while_the_player_goes_from_page_to_page()
    {
        new Meadow().EnterOwn();
        Global.UIManager.OpenUIScene("UIPetScene");
        eInviteReason? answered = null;
        Global.UIManager.OpenUI<UIPartyInviteMessage>(false)!.SetInviteInfo("1", new WaitingRoomChannelBase { world_type = eWorldType.Raid, tblIDX = FullHour, owner_character_name = "Ann" }, (_, reason) => answered = reason);

        Global.UIManager.OpenUIScene("UIPetScene");
        Global.UIManager.MoveTopUI();
        Global.UIManager.OpenUIScene("UIPetScene");
        // Neither opening pages nor going back may count as an answer.
        Assert.Null(answered);
        // Taking down the whole UI ends the invitation for good, and now the inviter must be told,
        // or he would wait on.
        Global.UIManager.Destroy(false);
        Assert.Equal(eInviteReason.Reject, answered);
    }

    [Fact]
    public void An_invitation_can_be_answered_whatever_opens_after_it()
    {
        new Meadow().EnterOwn();
        var accept = Global.UIManager.OpenUI<UIPartyInviteMessage>(false)!.Transform.Find("Box/Buttons/BtnYes")!.GetComponent<Button>()!;
        Global.QuestManager.OpenConversationBox(100, null);
        // A conversation and the quick menu may open later but must not cover the button. A
        // message popup may, as the last check shows.
        Frames(2);
        Assert.True(accept.IsInReach);
        Global.UIManager.OpenUI<UIQuickMenuPage>(true);
        Frames(2);
        Assert.True(accept.IsInReach);
        Global.UIManager.OpenMsgPopup(1);
        Frames(2);
        Assert.False(accept.IsInReach);
    }

    /// <summary>The invitation lies over the page, and the line that says why he cannot go would stand below it.</summary>
    [Fact]
    public void Who_accepts_on_a_page_reads_there_why_he_cannot_go()
    {
        var own = new Meadow().EnterOwn();
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        // A hit of zero damage is enough to count as being in a fight, which is the reason he
        // cannot leave.
        own.Battle.LocalDamage(own, 0);
        Global.UIManager.OpenUIScene("UIPetScene");
        eInviteReason? answered = null;
        var invitation = Global.UIManager.OpenUI<UIPartyInviteMessage>(false)!;
        invitation.SetInviteInfo("1", new WaitingRoomChannelBase { world_type = eWorldType.Dungeon, tblIDX = Belfry, owner_character_name = "Ann" }, (_, reason) => answered = reason);
        invitation.OnClick_InviteConfirm();
        Frames(2);
        Assert.Equal(eInviteReason.Reject, answered);
        // Searched only within message popups, because the same words on the HUD would lie hidden
        // under the page and the invitation.
        Assert.Contains(Scenes.FindComponents<UIMsgPopupBase>().SelectMany(static popup => popup.Owner.GetComponentsInChildren<TextGraphic>()),
            static text => text.Text == TextExtension.GetMessageText(CharacterBattle.WasHit));
    }
}
