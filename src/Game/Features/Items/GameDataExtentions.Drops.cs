using DB;
using TBL.CostTable;
using TBL.Drop;
using TBL.DungeonTable;
using TBL.ExpTable;
using TBL.ItemTable;
using TBL.ReferenceMonsterTable;

namespace Game;

public static partial class GameDataExtentions
{
    /// <summary>Adds what a drop may give to the lists. Items and currencies are listed once, experience for every drop.</summary>
    public static void AddItemReward(int rewardID, List<Item> itemList, List<Cost> costList, List<Exp> expList)
    {
        if (!Drop.Map_.TryGetValue(rewardID, out var drop)) return;
        if (drop is { EXPMin: > 0, EXPMax: > 0 } && Exp.Array_ is [var experience, ..]) expList.Add(experience);
        AddMissing(costList, RowsOf(drop.CostType, Cost.Map_));
        AddMissing(itemList, NormalItems(drop).Concat(ItemsOfClass(drop)));
    }

    /// <summary>Fills the lists with what a dungeon or a raid may bring, the best first.</summary>
    public static void GetDungeonDropReward(bool isDungeon_, int dungeonID_, int levelMode_, List<Item> normalDropItemList_, List<Item> classDropItemList_)
    {
        normalDropItemList_.Clear();
        classDropItemList_.Clear();
        var worldType = isDungeon_ ? eWorldType.Dungeon : eWorldType.Raid;
        var monsters = Array.Find(ReferenceTable.Array_, row => row.WorldType == worldType && row.ZoneID == dungeonID_ && row.Level == levelMode_)?.MonsterID ?? [];
        // What the monsters of a battle leave comes at its end.
        var atTheEnd = DungeonLevelInfo.Map_.GetValueOrDefault(DungeonInfo.Map_.GetValueOrDefault(dungeonID_)?.LevelInfoID.ElementAtOrDefault(levelMode_) ?? 0)?.DropID ?? [];
        foreach (var drop in RowsOf(RowsOf(monsters, TBL.MonsterTable.Monster.Map_).Select(static monster => monster.Drop_ID).Concat(atTheEnd).Distinct(), Drop.Map_))
        {
            var items = NormalItems(drop).ToLookup(item => item.ItemGroupType == eItemGroupType.Equipment);
            AddMissing(normalDropItemList_, items[false]);
            AddMissing(classDropItemList_, items[true].Concat(ItemsOfClass(drop)));
        }
        normalDropItemList_.SortStably(BestFirst);
        classDropItemList_.SortStably(BestFirst);
    }

    private static int BestFirst(Item one, Item other) => other.Grade.CompareTo(one.Grade);

    private static IEnumerable<Item> NormalItems(Drop drop) => RowsOf(RowsOf(drop.NormalDropID, NormalDrop.Map_).SelectMany(row => row.ItemID), Item.Map_);

    private static IEnumerable<Item> ItemsOfClass(Drop drop) => RowsOf(
        RowsOf(drop.ClassDropID, ClassDrop.Map_).SelectMany(row => row.ClassItemGroupID).Select(group => ClassItems.Find(group, RecordHost.Player.class_type)),
        Item.Map_);

    /// <summary>The rows that there are. Unused places of a list hold 0, and tables may have a placeholder of that number.</summary>
    private static IEnumerable<TRow> RowsOf<TKey, TRow>(IEnumerable<TKey> keys, IReadOnlyDictionary<TKey, TRow> rows) where TKey : struct where TRow : class =>
        keys.Where(key => !key.Equals(default(TKey))).Select(key => rows.GetValueOrDefault(key)).OfType<TRow>();

    private static void AddMissing<T>(List<T> list, IEnumerable<T> found)
    {
        foreach (var row in found)
            if (!list.Contains(row)) list.Add(row);
    }
}
