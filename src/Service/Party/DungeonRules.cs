using MultiGame;
using TBL.DungeonTable;

namespace Service;

/// <summary>Who may go into which dungeon.</summary>
internal static class DungeonRules
{
    /// <summary>The message that the leader has yet to win an easier fight.</summary>
    private const eSERVER_ERROR LeaderIsNew = (eSERVER_ERROR)2000210;

    /// <summary>What keeps a party from a dungeon, and whom it keeps, if it is one of them.</summary>
    public static (eSERVER_ERROR Code, string Member) FindHindrance(PartyRoom room, int dungeon, short difficulty)
    {
        if (Stage.OfDungeon(dungeon, difficulty) == null || DungeonInfo.Map_[dungeon] is var row && row.isDungeon != (room.Info.world_type == eWorldType.Dungeon)) return (eSERVER_ERROR.FAILURE, "");
        foreach (var player in room.Players)
        {
            var tables = player.Player.Character.Tables;
            var code = FindHindrance(tables.character.level, tables.equipment, row, difficulty);
            if (code != eSERVER_ERROR.SUCCESS) return (code, player.Member.name);
        }
        // The leader knows the way.
        return room.Leader is { } leader && !HasBeenThere(leader.Player.Character.Tables, row, difficulty) ? (LeaderIsNew, leader.Member.name) : (eSERVER_ERROR.SUCCESS, "");
    }

    /// <summary>What keeps a character from what the party is going to play. Until that is known, anybody may come.</summary>
    public static eSERVER_ERROR FindHindrance(PartyRoom room, DB.game.PCTables character) => FindHindrance(room, character.character.level, character.equipment);

    private static eSERVER_ERROR FindHindrance(PartyRoom room, short level, List<DB.game.t_equip_item> equipment) =>
        DungeonInfo.Map_.TryGetValue(room.Info.tblIDX, out var dungeon) ? FindHindrance(level, equipment, dungeon, room.Info.level) : eSERVER_ERROR.SUCCESS;

    private static eSERVER_ERROR FindHindrance(short level, List<DB.game.t_equip_item> equipment, DungeonInfo dungeon, short difficulty)
    {
        if (level < dungeon.RequireLevel.ElementAtOrDefault(difficulty)) return eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_REQUIRE_LEVEL;
        return SharedProcess.CalculateAvgEquipItemLevel(equipment) < dungeon.RequireItemLevel.ElementAtOrDefault(difficulty)
            ? eSERVER_ERROR.WAITINGROOM_CHANGE_INFO_FAILURE_REASON_REQUIRE_ITEM_LEVEL : eSERVER_ERROR.SUCCESS;
    }

    /// <summary>Whether hired help serves in what the party is going to play. Until that is known, anybody may come.</summary>
    public static bool GoesAlong(PartyRoom room, int mercenary) => !DungeonInfo.Map_.TryGetValue(room.Info.tblIDX, out var dungeon)
        || TBL.Mercenary.Mercenary.Map_[mercenary].GoesTo(dungeon, room.Info.level);

    /// <summary>The same person as he serves in what the party is going to play; none when he does not.</summary>
    public static TBL.Mercenary.Mercenary? FindPrepared(PartyRoom room, NetMercenary hired) =>
        Array.Find(TBL.Mercenary.Mercenary.Array_, row => row.Name == hired.name_index && GoesAlong(room, row.ID));

    /// <summary>Whether a member goes along who cannot say so himself. Players are asked.</summary>
    public static bool GoesAlong(PartyRoom room, NetCharacter member) => member switch
    {
        NetMercenary hired => GoesAlong(room, hired.tblID),
        NetPlayer { is_bot: true } absent => FindHindrance(room, absent.level, absent.equipment) == eSERVER_ERROR.SUCCESS,
        _ => true,
    };

    private static bool HasBeenThere(DB.game.PCTables character, DungeonInfo dungeon, short difficulty) =>
        dungeon.ClearDungeonID.ElementAtOrDefault(difficulty) <= 0 || character.dungeon.Exists(record => record.id == dungeon.DungeonID && record.is_clear >= 0);
}
