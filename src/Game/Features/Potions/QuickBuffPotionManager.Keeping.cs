/*
 * Keeps the places, their automatic switches, the open row and the cooling records in Preferences,
 * under keys that end in the character's uid, and reads them back. Saving rewrites the whole set
 * and then flushes it. Loading needs Now.Carried to be filled first, as RefreshBuffItem does,
 * since places are matched against it. It restores the cooling records before the places, because
 * a place whose potion is no longer carried survives only while it cools.
 */
using DB;
using System.Globalization;
using TBL.ItemBuff;
using TBL.ItemTable;
using static Game.CoolBuffItemData;

namespace Game;

// What is kept on this device. The braces of the names stay in the keys.
public static partial class QuickBuffPotionManager
{
    private const string QUICK_OPEN_KEY = "IsQuickOpen";
    private const string BUFF_ITEM_ID_KEY_FORM = "BuffItemId{0}";
    private const string BUFF_ITEM_AUTO_KEY_FORM = "BuffItemAuto{0}";
    private const string BUFF_ITEM_COOL_TIME_INDEX_KEY_FORM = "BuffItemCoolTimeIndex{0}";
    private const string BUFF_ITEM_COOL_TIME_ITEM_ID_KEY_FORM = "BuffItemCoolTimeItemId{0}";
    private const string BUFF_ITEM_COOL_TIME_ITEM_BUFF_GROUP_ID_KEY_FORM = "BuffItemCoolTimeItemBuffGroupId{0}";
    private const string BUFF_ITEM_COOL_TIME_ITEM_BUFF_STATE_KEY_FORM = "BuffItemCoolTimeItemBuffState{0}";
    private const string BUFF_ITEM_COOL_TIME_BUFF_DATE_KEY_FORM = "BuffItemCoolTimeBuffDate{0}";
    private const string BUFF_ITEM_COOL_TIME_END_DATE_KEY_FORM = "BuffItemCoolTimeEndDate{0}";

    /// <summary>The row of places is open.</summary>
    public static bool IsQuickOpen
    {
        get => Now.IsOpen;
        set
        {
            Now.IsOpen = value;
            SaveQuickBuffSetting();
        }
    }

    /// <summary>
    /// The number in a cooling key is the position in Now.Cooling, not the place, which
    /// coolSlotIndex holds. With three places and one record for place 2, that record goes under 0,
    /// while 1 and 2 get NoRecord.
    /// </summary>
    public static void SaveQuickBuffSetting()
    {
        Preferences.SetInt(GetUseKey(QUICK_OPEN_KEY), Now.IsOpen ? 1 : 0);
        for (var i = 0; i < PlaceCount; i++)
        {
            var place = Now.Places?.ElementAtOrDefault(i);
            Preferences.SetInt(GetUseKey(BUFF_ITEM_ID_KEY_FORM, i), place?.BuffItem.itemData.ID ?? 0);
            Preferences.SetInt(GetUseKey(BUFF_ITEM_AUTO_KEY_FORM, i), place is { IsAuto: true } ? 1 : 0);
            // What is over must not come back with the next start.
            Write(i, Now.Cooling.ElementAtOrDefault(i) ?? NoRecord);
        }
        Preferences.Flush();
    }

    /// <summary>
    /// A negative index is left out of the key. For uid 77, the name BuffItemId{0} with index 1
    /// gives BuffItemId{0}1_77; nothing is put into the braces.
    /// </summary>
    internal static string GetUseKey(string name, int index = -1) =>
        string.Create(CultureInfo.InvariantCulture, $"{name}{(index < 0 ? "" : index)}_{RecordHost.Player.character_uid}");

    private static void LoadQuickBuffSetting()
    {
        Now.IsOpen = Preferences.GetInt(GetUseKey(QUICK_OPEN_KEY), 0) > 0;
        Now.Places = new UseBuffItemData?[PlaceCount];
        Now.Cooling.Clear();
        for (var i = 0; i < PlaceCount; i++)
            if (Read(i) is { coolSlotIndex: >= 0 } record && IsStillCooling(record)) Now.Cooling.Add(record);
        for (var i = 0; i < PlaceCount; i++)
        {
            // A carried potion comes first. A used-up one is rebuilt from the tables only while
            // this place cools; otherwise the place stays empty.
            var id = Preferences.GetInt(GetUseKey(BUFF_ITEM_ID_KEY_FORM, i), 0);
            if ((FindCarried(id) ?? (IsCooling(i) ? FindUsedUp(id) : null)) is { } kind)
                Now.Places[i] = new UseBuffItemData(kind) { IsAuto = Preferences.GetInt(GetUseKey(BUFF_ITEM_AUTO_KEY_FORM, i), 0) > 0 };
        }
    }

    private static BuffItemData? FindUsedUp(int itemId) =>
        Item.Map_.TryGetValue(itemId, out var item) && ItemBuff.Map_.TryGetValue(itemId, out var buff) ? new BuffItemData(item, buff) : null;

    /// <summary>Whoever left while the server was asked finds out now what came of it.</summary>
    private static bool IsStillCooling(CoolBuffItemData record)
    {
        // Drops a record whose place or kind the tables do not provide: with a PlaceCount of 3,
        // slot 3 is already out.
        if (record.coolSlotIndex >= PlaceCount || !Array.Exists(ItemBuff.Array_, row => row.ItemBuffGroup == record.coolItemBuffGroupId)) return false;
        // A record still waiting was saved before its outcome was noted. If its buff runs, Begin
        // gets that buff; if not, the rest counts from the expected end of the effect. Drunk at
        // 12:00 for 600 seconds, with 60 seconds of rest, it ends at 12:11.
        if (record.coolTimeState == State._WAIT && OwnPlayer.Current is { } player)
        {
            if (FindBuff(player, record.coolItemBuffGroupId) is { } buff) Begin(record, buff);
            else
            {
                record.coolTimeState = State._BUFF_TIME_OFF;
                record.coolEndCoolTime = record.coolBuffCoolTime + RestOf(record.coolItemBuffGroupId);
            }
        }
        // The year is compared because the text kept for DateTime.MaxValue has no fractions of a
        // second and so reads back slightly smaller. Such an end means that none is known, and
        // would otherwise count as cooling for ever.
        return record.coolEndCoolTime > NetworkDevice.Now && record.coolEndCoolTime.Year < DateTime.MaxValue.Year;
    }

    private static CoolBuffItemData NoRecord => new() { coolSlotIndex = -1, coolBuffCoolTime = DateTime.MaxValue, coolEndCoolTime = DateTime.MaxValue };

    private static CoolBuffItemData Read(int index) => new()
    {
        coolSlotIndex = Preferences.GetInt(GetUseKey(BUFF_ITEM_COOL_TIME_INDEX_KEY_FORM, index), -1),
        coolItemId = Preferences.GetInt(GetUseKey(BUFF_ITEM_COOL_TIME_ITEM_ID_KEY_FORM, index), 0),
        coolItemBuffGroupId = Preferences.GetInt(GetUseKey(BUFF_ITEM_COOL_TIME_ITEM_BUFF_GROUP_ID_KEY_FORM, index), 0),
        coolTimeState = (State)Preferences.GetInt(GetUseKey(BUFF_ITEM_COOL_TIME_ITEM_BUFF_STATE_KEY_FORM, index), 0),
        coolBuffCoolTime = ReadDate(GetUseKey(BUFF_ITEM_COOL_TIME_BUFF_DATE_KEY_FORM, index)),
        coolEndCoolTime = ReadDate(GetUseKey(BUFF_ITEM_COOL_TIME_END_DATE_KEY_FORM, index)),
    };

    private static void Write(int index, CoolBuffItemData record)
    {
        Preferences.SetInt(GetUseKey(BUFF_ITEM_COOL_TIME_INDEX_KEY_FORM, index), record.coolSlotIndex);
        Preferences.SetInt(GetUseKey(BUFF_ITEM_COOL_TIME_ITEM_ID_KEY_FORM, index), record.coolItemId);
        Preferences.SetInt(GetUseKey(BUFF_ITEM_COOL_TIME_ITEM_BUFF_GROUP_ID_KEY_FORM, index), record.coolItemBuffGroupId);
        Preferences.SetInt(GetUseKey(BUFF_ITEM_COOL_TIME_ITEM_BUFF_STATE_KEY_FORM, index), (int)record.coolTimeState);
        Preferences.SetString(GetUseKey(BUFF_ITEM_COOL_TIME_BUFF_DATE_KEY_FORM, index), record.coolBuffCoolTime.ToString(CultureInfo.InvariantCulture));
        Preferences.SetString(GetUseKey(BUFF_ITEM_COOL_TIME_END_DATE_KEY_FORM, index), record.coolEndCoolTime.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Text that cannot be parsed gives the same unknown end as NoRecord, which IsStillCooling
    /// turns down.
    /// </summary>
    private static DateTime ReadDate(string key) =>
        DateTime.TryParse(Preferences.GetString(key, ""), CultureInfo.InvariantCulture, out var date) ? date : DateTime.MaxValue;
}
