/*
 * Answers each question about dots with the result of Unbuilt.Answer(false), and passes both shop
 * changes to Unbuilt.Tell. No method here reads the records, the tables or its own arguments, or
 * calls another, so the answers do not depend on what the player has.
 */
namespace Game;

// Whether something new waits behind a door. Screens and buttons ask when they are drawn.
public static partial class GameNotificationManager
{
    /// <summary>A whole kind, such as new items in the bag.</summary>
    public static bool ShowNotification(GameNotificationType notiType_) => Unbuilt.Answer(false);

    /// <summary>One thing of a kind.</summary>
    public static bool ShowNotification(GameNotificationType notiType_, int value0_, long value1_) => Unbuilt.Answer(false);

    public static bool ShowSkillNotification() => Unbuilt.Answer(false);

    /// <summary>
    /// The flag is not read, so both of its values lead to the same call.
    /// </summary>
    public static bool ShowMissionNotification(bool includeRefresh) => Unbuilt.Answer(false);

    public static bool ShowBossDictionaryNotification() => Unbuilt.Answer(false);

    public static bool ShowItemDictionaryNotification() => Unbuilt.Answer(false);

    public static bool ShowCostumeNotification() => Unbuilt.Answer(false);

    public static bool ShowStyleNotification() => Unbuilt.Answer(false);

    public static bool ShowForgeNotification() => Unbuilt.Answer(false);

    public static bool ShowGuardianExplorationNotification() => Unbuilt.Answer(false);

    public static bool ShowShopNotification() => Unbuilt.Answer(false);

    /// <summary>
    /// Category, group and product make no difference; the call is the same as for the whole shop.
    /// </summary>
    public static bool ShowShopNotification(eCashShopCategoryType shopCategoryType, int groupId, int shopId) => Unbuilt.Answer(false);

    /// <summary>
    /// Adds nothing to a list and triggers no event itself, so a later ShowShopNotification is not
    /// affected by the product given.
    /// </summary>
    public static void AddShopNotification(eCashShopCategoryType categoryType, int shopSubGroupId, int shopdId) => Unbuilt.Tell();

    public static void RemoveShopNotification(eCashShopCategoryType categoryType, int shopSubGroupId, int shopdId) => Unbuilt.Tell();

    /// <summary>One item in the bag.</summary>
    public static bool ShowNewItemNotification(ItemUid itemUId_) => Unbuilt.Answer(false);

    /// <summary>
    /// The daily, weekly and repeat questions stand alone; ShowMissionNotification above does not
    /// combine them.
    /// </summary>
    public static bool ShowDailyMissionNotification() => Unbuilt.Answer(false);

    public static bool ShowWeeklyMissionNotification() => Unbuilt.Answer(false);

    public static bool ShowRepeatMissionNotification() => Unbuilt.Answer(false);

    /// <summary>
    /// Likewise, ShowBossDictionaryNotification does not ask the three kinds of boss.
    /// </summary>
    public static bool ShowNormalBossDictionaryNotification() => Unbuilt.Answer(false);

    public static bool ShowHardBossDictionaryNotification() => Unbuilt.Answer(false);

    public static bool ShowRaidBossDictionaryNotification() => Unbuilt.Answer(false);
}
