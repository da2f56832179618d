using DB.game;
using TBL.Guardian;
using TBL.ItemTable;

namespace Game;

/// <summary>What screens ask of a character's records before they ask a server for something.</summary>
public static partial class GameDataExtentions
{
    public static t_character? GetCharacter(this PCTables? self) => self?.character;

    public static t_guardian? FindEquipGuardian(this PCTables self) => self.guardianInfo.equip_guardian_uid is var worn && worn == 0
        ? null
        : self.guardianList.Find(guardian => guardian.guardian_uid == worn);

    /// <summary>The places in the bag that are taken. Clothes and what is worn take none.</summary>
    public static int GetInventoryItemCount(this PCTables instance) => instance.UsedRoom;

    public static bool CheckPlayerGoods(this PCTables instance, eCostType costType, int costValue) => instance.GetCostType(costType) >= costValue;

    /// <summary>Whether no place is left in the bag. A bag without a size is never full.</summary>
    public static bool CheckInventoryIsFull(this PCTables instance) =>
        instance.character.MaxInventoryCount is > 0 and var room && room <= instance.GetInventoryItemCount();

    /// <summary>Whether so many more places are too many.</summary>
    public static bool CheckInventoryIsFull(this PCTables instance, int addCount) =>
        instance.character.MaxInventoryCount is > 0 and var room && room < (long)instance.GetInventoryItemCount() + addCount;

    /// <summary>Whether these items, and so many places beside them, are too many.</summary>
    public static bool CheckInventoryIsFull(this PCTables instance, int[] consumeItemIds, int[] consumeItemCounts, int addSlotCount)
    {
        var added = new Dictionary<int, int>();
        foreach (var (id, count) in consumeItemIds.Zip(consumeItemCounts))
            if (id > 0 && count > 0) added[id] = added.GetValueOrDefault(id) + count;
        return instance.CheckInventoryIsFull(instance.CalculateAddItemSlotCount(added) + addSlotCount);
    }

    /// <summary>The new places that items need once the stacks that the player has are full.</summary>
    /// <param name="appendItemDict">How many of which item.</param>
    public static int CalculateAddItemSlotCount(this PCTables instance, Dictionary<int, int> appendItemDict) =>
        appendItemDict.Sum(added => Item.Map_.TryGetValue(added.Key, out var item) ? instance.NewStacks(item, added.Value) : 1);

    /// <summary>Whether so many of an item do not fit into the bag.</summary>
    public static bool CheckStorageIsFull(this PCTables instance, int appendItemId, int appendItemCount) =>
        !Item.Map_.TryGetValue(appendItemId, out var item) || instance.character.MaxInventoryCount is var room && (room == 0
            || room < instance.GetInventoryItemCount() + instance.NewStacks(item, appendItemCount));

    public static int GetItemCountByStorage(this PCTables instance, int itemID)
    {
        var count = 0;
        foreach (var stack in instance.consume_inventory)
            if (stack.item_id == itemID) count += stack.count;
        return count;
    }

    /// <summary>How many guardians the player can keep.</summary>
    public static int GetMaxGuardianInventoryCount(this PCTables instance) =>
        GuardianInventory.Map_.GetValueOrDefault(instance.guardianInfo.InventoryAddCount)?.InventoryCount ?? 0;

    public static bool CheckGuardianInventoryIsFull(this PCTables instance, int addCount) =>
        instance.GetMaxGuardianInventoryCount() < instance.guardianList.Count + addCount;
}
