/*
 * Answers both reward look-ups by calling Unbuilt.Tell, which is handed none of their arguments.
 */
using TBL.CostTable;
using TBL.ExpTable;
using TBL.ItemTable;

namespace Game;

/// <summary>What the tables promise for a deed.</summary>
public static partial class GameDataExtentions
{
    public static void AddItemReward(int rewardID, List<Item> itemList, List<Cost> costList, List<Exp> expList) => Unbuilt.Tell();

    /// <summary>
    /// Neither list is cleared or filled, so rows from an earlier call stay.
    /// </summary>
    public static void GetDungeonDropReward(bool isDungeon_, int dungeonID_, int levelMode_, List<Item> normalDropItemList_, List<Item> classDropItemList_) =>
        Unbuilt.Tell();
}
