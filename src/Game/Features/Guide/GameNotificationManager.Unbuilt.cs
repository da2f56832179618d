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
}
