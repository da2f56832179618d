/*
 * Checks what DictionaryData and DictionaryItemData, the entries of the boss and item books, work
 * out from table rows and the player's records. The boss entry compares a kill count with the
 * steps of a difficulty; the item entry matches a list of things with flags stored by position.
 * Both read the player that RecordHost holds, whose class is set in the constructor before each
 * test.
 */
using DB;
using DB.game;
using Protocol.Tests.Tables;
using TBL.BossDictionary;
using TBL.ItemDictionary;
using TBL.ItemTable;

namespace Game.Tests.Features.Books;

/// <summary>What the books make of the records.</summary>
public sealed class BookEntryTests : GameHost
{
    private const int Boss = 9, Sword = 40, Belt = 41, Lost = 42;

    private static PCTables Player => RecordHost.Player;

    /// <summary>
    /// The class decides which item of a class group the book shows.
    /// </summary>
    public BookEntryTests() => Player.character.class_type = eCharacterClassType.Nimsa;

    /// <summary>
    /// The target is the step after the last paid one, and the last step once all are paid.
    /// Progress is kills by target, at most 1: with step 1 paid, 9 kills of 10 give 0.9. After the
    /// last payment nothing counts as reached any more, though 30 kills exceed 10.
    /// </summary>
    [Theory]
    // Kills, the last step that was paid; then beaten, reached, all paid, the target and how near it is.
    [InlineData(0, -1, false, false, false, 2, 0)]
    [InlineData(1, -1, true, false, false, 2, 0.5f)]
    [InlineData(2, -1, true, true, false, 2, 1)]
    [InlineData(9, 0, true, true, false, 5, 1)]
    [InlineData(9, 1, true, false, false, 10, 0.9f)]
    [InlineData(30, 2, true, false, true, 10, 1)]
    public void A_boss_pays_step_by_step(int kills, int paid, bool isBeaten, bool isReached, bool isAllPaid, int target, float progress)
    {
        Rows.Set<DungeonBoss>($"Monster_ID={Boss} NormalKillAmount=1 NormalKillReward=1 HardKillAmount=2|5|10 HardKillReward=1|2|3");
        // Position 0 of both lists is the normal difficulty and position 1 the hard one; the 7 and
        // the 0 in front would show up if the wrong one were read.
        Player.boss_dictionary.Add(new t_boss_dictionary { id = Boss, kill_amount = [7, kills], reward_level = [0, paid] });
        var data = new DictionaryData { tblDungeonBoss = DungeonBoss.Map_[Boss], difficultType = DictionaryData.BossDifficultyType.Hard };
        Assert.Equal((isBeaten, isReached, isAllPaid, target, progress), (data.IsCleard, data.IsGetReward, data.IsRecivedReward, data.Target, data.Progress));
    }

    [Fact]
    public void Things_keep_their_places_where_another_class_has_something()
    {
        Rows.Set<Costume>();
        Rows.Set<EquipItem>($"ID={Sword} ClassItemGroupID=7 EquipClassType=Nimsa", $"ID={Lost} ClassItemGroupID=8 EquipClassType=Kesso", $"ID={Belt}");
        // The first two entries are class groups and the third is an item itself. Group 8 has an
        // item for Kesso alone, so a Nimsa sees nothing there.
        Rows.Set<ItemDictionary>($"ID=1 IsCollectClassGroupItem=true|true|false CollectItemID=8|7|{Belt}");
        var data = new DictionaryItemData { itemDictionary = new t_item_dictionary { id = 1, item_clear = [false, true, true, false, false], item_reward = [false, false, true, false, false] } };
        data.SetData(ItemDictionary.Map_[1]);
        // The 0 keeps the empty place. Without it the sword would move to index 0 and read the
        // flags of another thing, since item_clear and item_reward go by position.
        Assert.Equal([0, Sword, Belt], data.itemIdList);
        Assert.Equal((1, true, false), (data.FindItemIndex(Sword), data.IsCleard(Sword), data.IsRecivedReward(Sword)));
        Assert.Equal((2, true, true), (data.FindItemIndex(Belt), data.IsCleard(Belt), data.IsRecivedReward(Belt)));
        // An item outside the list is simply not cleared, and the whole is not cleared either,
        // although the sword and the belt are.
        Assert.Equal((false, false), (data.IsCleard(Lost), data.IsAllCleard()));
    }
}
