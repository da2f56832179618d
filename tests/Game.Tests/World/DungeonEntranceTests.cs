/*
 * Feeds dungeon table rows, written as text and parsed by Rows.One, to QXOpenUIProp.IsOpen and
 * compares the answers for one recorded player.
 */
using DB;
using DB.game;
using Protocol.Tests.Tables;
using TBL.DungeonTable;

namespace Game.Tests.World;

public sealed class DungeonEntranceTests : GameHost
{
    /// <summary>
    /// The limits include their own value: a row asking for exactly 12, 5 and quest 7 opens, and
    /// one more on a single demand closes it.
    /// </summary>
    [Theory]
    [InlineData("DungeonID=1", true)]
    [InlineData("DungeonID=1 RequireLevel=-1|40 RequireItemLevel=0|9 ClearQuestID=-1|77", true)]
    [InlineData("DungeonID=1 RequireLevel=12 RequireItemLevel=5 ClearQuestID=7", true)]
    [InlineData("DungeonID=1 RequireLevel=13", false)]
    [InlineData("DungeonID=1 RequireItemLevel=6", false)]
    [InlineData("DungeonID=1 ClearQuestID=8", false)]
    public void Level_equipment_and_quest_open_a_dungeon(string row, bool isOpen)
    {
        RecordHost.Player.character.level = 12;
        RecordHost.Player.equipItemAvgLevel = 5;
        RecordHost.Player.quest_clear.Add(new t_quest_clear { quest_id = [7] });
        Assert.Equal(isOpen, QXOpenUIProp.IsOpen(Rows.One<DungeonInfo>(row)));
    }
}
