using DB;
using MultiGame;
using TBL.ConstTable;
using WaitingRoomChannel;

namespace Game;

/// <summary>
/// The party and its room. There the party gathers before a dungeon; the room stays while its members play, so that they meet there again.
/// </summary>
public sealed partial class QXPartyManager : GlobalManager
{
    /// <summary>What the room is, who leads and where it goes; none outside a party.</summary>
    public WaitingRoomChannelBase? PartyInfo => State.Info;

    public IReadOnlyList<PartySlot> PartySlots => State.Slots;

    /// <summary>Those who have not answered yet.</summary>
    public List<CharacterUid> InviteWaitingList => State.Invited;

    private static PartyState State => InPlay.Of<PartyState>();

    private static CharacterUid Me => State.Me?.CharacterUID ?? RecordHost.Player.character_uid;

    private static UIBaseLobbyScene? Lobby => Global.UIManager.GetCurScene() as UIBaseLobbyScene;

    /// <summary>Whoever is back among people has left his party.</summary>
    public override void OnLevelStart()
    {
        State.IsSettingOut = false;
        if (State.Info is not null && Global.GameManager.IngameSetting.World.IsZone) RequestPartyLeave();
    }

    public override void OnLevelEnd() => UnRegisterCallback();

    public int GetLevel() => State.Info?.level ?? 0;

    public bool IsMeLeader() => State.Info is { } info && info.owner_character_uid == Me;

    public bool IsInParty() => State.Info is not null && Array.Exists(State.Slots, static slot => slot.character_uid == RecordHost.Player.character_uid);

    /// <summary>The members with hired help.</summary>
    public int GetPartyCount() => State.Slots.Count(static slot => slot.out_peers is not null);

    /// <summary>The members that are players.</summary>
    public int GetPartyUserCount() => State.Slots.Count(static slot => slot.out_peers is NetPlayer { is_bot: false });

    /// <summary>−1 when the room is full.</summary>
    public int GetEmptySlotIndex() => Array.FindIndex(State.Slots, static slot => slot is { out_peers: null, isWaiting: false });

    public void SetWaitingSlot(int idx, bool isOn)
    {
        if (idx >= 0 && idx < State.Slots.Length) State.Slots[idx].isWaiting = isOn;
    }

    /// <summary>Milliseconds that a member's last message took; 0 for who is no member.</summary>
    public ulong GetPingTime(CharacterUid uid) => (ulong)Math.Max(0, Array.Find(State.Slots, slot => slot.character_uid == uid)?.pingTime ?? 0);

    /// <summary>So many come into the room of a kind of world.</summary>
    public static int PlacesOf(eWorldType world) => WorldKinds.Of(world).PartySize;

    public void AddPlayerSlot(NetCharacter? networkObjects)
    {
        if (networkObjects is null || SlotOf(networkObjects.networkSceneID.Value) is not { } slot) return;
        (slot.out_peers, slot.isWaiting) = (networkObjects, false);
        if (networkObjects is NetPlayer player && player.CharacterUID == RecordHost.Player.character_uid) State.Me = player;
    }

    public void RemovePlayerSlot(int networkSceneID) => SlotOf(networkSceneID)?.Reset();

    private static PartySlot? SlotOf(int place) => State.Slots.ElementAtOrDefault(place);
}
