/*
 * Checks what DungeonEntry demands of the player before he may enter, and how it counts entries
 * into a raid. The constructor sets two dungeons, each test puts a record on the player, and Of
 * builds the entry from the table row and a difficulty.
 */
using DB;
using DB.game;
using Protocol.Tests.Tables;
using TBL.DungeonTable;

namespace Game.Tests.Features.Dungeon;

public sealed class DungeonEntryTests : GameHost
{
    private const int Cellar = 1, Siege = 2;

    /// <summary>
    /// Values parted by a bar go by difficulty. Difficulty 0 of the first row wants level 5;
    /// difficulty 1 has -1 there and wants item level 3, so a player of level 1 may enter it after
    /// a victory.
    /// </summary>
    public DungeonEntryTests() => Rows.Set<DungeonInfo>(
        $"DungeonID={Cellar} LevelInfoID=11|12 RequireLevel=5|-1 RequireItemLevel=0|3 ClearQuestID=-1|-1 ClearDungeonID=-1|9 isDungeon=1",
        $"DungeonID={Siege} LevelInfoID=21 RequireLevel=-1 RequireItemLevel=0 ClearQuestID=-1 ClearDungeonID=-1");

    /// <summary>The harder one is for who has won before, at any difficulty.</summary>
    [Theory]
    [InlineData(4, 9, true, 0, false)]
    [InlineData(5, 0, false, 0, true)]
    [InlineData(1, 3, true, 1, true)]
    [InlineData(1, 2.9f, true, 1, false)]
    [InlineData(9, 9, false, 1, false)]
    public void A_dungeon_asks_for_levels_and_victories(int level, float itemLevel, bool hasWon, int difficulty, bool mayEnter)
    {
        var player = RecordHost.Player;
        (player.character.level, player.equipItemAvgLevel) = ((short)level, itemLevel);
        // There is a record in either case; is_clear alone tells a victory (0) from none (-1).
        player.dungeon.Add(new t_dungeon { id = Cellar, is_clear = (short)(hasWon ? 0 : -1) });
        Assert.Equal(mayEnter, Of(Cellar, difficulty).IsAllCondition(difficulty));
    }

    [Fact]
    public void A_raid_has_entries_that_come_back_the_next_day()
    {
        var record = new t_dungeon { id = Siege };
        (record.entry_count[0], record.reset_date[0]) = (2, NetworkDevice.Now.AddHours(1));
        RecordHost.Player.dungeon.Add(record);
        var raid = Of(Siege, 0);
        Assert.Equal((2, false), (raid.GetRaidJoinCount(0), raid.IsRaidEntryCountCondition(0)));
        // The same raid object is asked again without another Init, so the reset date has to be
        // compared at the time of asking: once it has passed, the 2 entries count as 0.
        record.reset_date[0] = NetworkDevice.Now.AddHours(-1);
        Assert.Equal(0, raid.GetRaidJoinCount(0));
        Assert.Equal(0, Of(Cellar, 0).GetRaidJoinCount(0));
    }

    private static DungeonEntry Of(int dungeon, int difficulty)
    {
        var entry = new DungeonEntry();
        entry.Init(DungeonInfo.Map_[dungeon], difficulty);
        return entry;
    }
}
