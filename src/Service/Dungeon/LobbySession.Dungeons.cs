/*
 * Lets a player into a dungeon through its gate: a dungeon whose demands are not met is answered
 * with NEED_LEVEL_UP, otherwise Enter gets the stage and the factory for its match.
 */
using DB.game;
using TBL.DungeonTable;

namespace Service;

internal sealed partial class LobbySession
{
    /// <summary>Whoever walks through a dungeon's gate plays it alone, at its first difficulty.</summary>
    public override void CreateSingleDungeonChannel(int DungeonID, Delegate_CreateSingleDungeonChannel__out__ return_action__, Current current__)
    {
        if (DungeonInfo.Map_.TryGetValue(DungeonID, out var dungeon) && !IsOpen(dungeon, player.Character.Tables))
        {
            return_action__(eSERVER_ERROR.NEED_LEVEL_UP, 0, new MultiGame.ServerPrx());
            return;
        }
        Enter(Stage.OfDungeon(DungeonID, 0, isByGate: true), return_action__.Invoke, play: DungeonMatch.Of(DungeonID, 0));
    }

    /// <summary>
    /// Index 0 is the first difficulty. A quest id of 0 or less asks for no quest, so the level
    /// alone decides.
    /// </summary>
    private static bool IsOpen(DungeonInfo dungeon, PCTables tables) =>
        tables.character.level >= dungeon.RequireLevel[0] && (dungeon.ClearQuestID[0] <= 0 || tables.ClearQuest(dungeon.ClearQuestID[0]));
}
