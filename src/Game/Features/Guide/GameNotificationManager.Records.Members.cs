/*
 * Passes each report of changed records to Unbuilt.Tell without reading the lists it is given, so
 * no mark is set or removed here.
 */
using DB.game;

namespace Game;

// Marks what changed records brought.
public static partial class GameNotificationManager
{
    public static void UpdateTitleInfo(List<short>? prevIDList_) => Unbuilt.Tell();

    public static void UpdateInventoryInfo(
        List<ItemUid> prevItemUIDList_, List<ItemUid> prevEquipItemUIDList_, List<ItemUid> prevCostumeUIDList_, List<ItemUid> prevEquipCostumeUIDList_,
        Dictionary<ItemUid, int> consumeItemCountList_) => Unbuilt.Tell();

    public static void UpdateGuardianInfo(List<t_guardian> changeGuardianList) => Unbuilt.Tell();
}
