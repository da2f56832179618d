using DB.game;

namespace Game;

public static partial class GameNotificationManager
{
    public static void UpdateMissionRefreshInfo(bool value) => Unbuilt.Tell();

    public static void UpdateShopNotification() => Unbuilt.Tell();

    /// <summary>Begins with the records of a character.</summary>
    public static void Initialize() => Unbuilt.Tell();

    public static void UpdateTitleInfo(List<short>? prevIDList_) => Unbuilt.Tell();

    public static void UpdateInventoryInfo(
        List<ItemUid> prevItemUIDList_, List<ItemUid> prevEquipItemUIDList_, List<ItemUid> prevCostumeUIDList_, List<ItemUid> prevEquipCostumeUIDList_,
        Dictionary<ItemUid, int> consumeItemCountList_) => Unbuilt.Tell();

    public static void UpdateGuardianInfo(List<t_guardian> changeGuardianList) => Unbuilt.Tell();

    /// <summary>These titles have run out.</summary>
    public static void RemoveTitleInfo(List<Player.TitleInfo> removeTitleList_) => Unbuilt.Tell();

    /// <summary>A VIP reward waits.</summary>
    public static bool ShowVIPNotification() => Unbuilt.Answer(false);

    /// <summary>The tabs of the bag that have a dot of their own.</summary>
    public enum GameNotificationInvenTabType
    {
        EquipItem = 0,
        Costume = 1,
        Gem = 2,
        ConsumeItem = 3,
        None = 4,
    }

    /// <summary>When the player last looked at the events.</summary>
    public static DateTime LastEventCheckTime => Unbuilt.Answer(DateTime.MinValue);

    /// <summary>The player looks at the events.</summary>
    public static void UpdateEventNotiInfo() => Unbuilt.Tell();

    /// <summary>The player has seen an item.</summary>
    public static void RemoveNewItemInfo(GameNotificationInvenTabType invenTabType_, ItemUid itemUid_) => Unbuilt.Tell();

    /// <summary>The player has seen a whole tab of the bag.</summary>
    public static void RemoveInventoryInfo(GameNotificationInvenTabType invenTabType_) => Unbuilt.Tell();

    /// <summary>The player has seen all guardians.</summary>
    public static void RemoveGuardianInfo() => Unbuilt.Tell();

    public static void RemoveGuardianInfo(int guardianTableId) => Unbuilt.Tell();
}
