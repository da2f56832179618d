using MultiGame;
using WaitingRoomChannel;

namespace Game;

/// <summary>The party of the character in play.</summary>
internal sealed class PartyState
{
    /// <summary>None outside a party.</summary>
    public WaitingRoomChannelBase? Info { get; set; }

    public QXPartyManager.PartySlot[] Slots { get; set; } = [];

    /// <summary>Those who have not answered yet.</summary>
    public List<CharacterUid> Invited { get; } = [];

    public NetPlayer? Me { get; set; }

    /// <summary>The party goes out to play; its room stays.</summary>
    public bool IsSettingOut { get; set; }

    /// <summary>The open question whether another dungeon is welcome, or −1.</summary>
    public int VoteMessage { get; set; } = -1;

    /// <summary>Invitations to others' parties that wait for the player's answer.</summary>
    public List<UIPartyInviteMessage> Invitations { get; } = [];
}
