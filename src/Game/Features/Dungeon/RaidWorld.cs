/*
 * Answers the questions a dungeon world is asked, with the fixed choices of the raid.
 */
using MultiGame;

namespace Game;

/// <summary>A dungeon that only a party's room leads to.</summary>
internal sealed class RaidWorld() : DungeonWorld(eWorldType.Raid)
{
    public override bool HasSign => true;

    public override bool AllowsGivingUp => false;

    public override bool AnnouncesFalls => false;

    public override bool IsRepeating => false;

    public override bool StopsGathering => false;

    public override int PartySize => eConstValue.MAX_RAID_WAITINGROOM_USERS.GetConstValue();

    /// <summary>
    /// A raid asks no server for a match: the answer comes straight from NoMatch, and the way in is
    /// the lobby that OpenRoom shows.
    /// </summary>
    public override Task<ServerPrx?> Request(BattleChoice choice) => ChannelRequests.NoMatch(Type);

    public override void OpenRoom() => Global.UIManager.OpenUIScene<UIRaidLobbyScene>(true);

    public override void AskToLeave(UIShortcutWidget menu) => menu.Ask(LeaveQuestion);
}
