using DB;
using DB.game;
using TBL.ItemBuff;

namespace Game;

/// <summary>
/// The quick places for buff potions: which potion stands where, which are drunk by themselves, and which still rest. Each character has
/// its own, also after the next start.
/// </summary>
public static partial class QuickBuffPotionManager
{
    private const int UsedUp = 5120130;

    public static IReadOnlyList<BuffItemData> BuffItemDataList => Now.Carried;

    public static IReadOnlyList<UseBuffItemData?> UseBuffItemDataArray => Now.Places ?? [];

    public static IReadOnlyList<CoolBuffItemData> CoolTimeBuffItemList => Now.Cooling;

    /// <summary>The potions, or the places, have changed.</summary>
    public static Action? OnRefreshBuffItem
    {
        get => Now.Refreshed;
        set => Now.Refreshed = value;
    }

    private static BuffPotionPlaces Now => InPlay.Of<BuffPotionPlaces>();

    private static int PlaceCount => BasicInfo.Array_.FirstOrDefault()?.MaxItemBuffGroupQuantity ?? 0;

    /// <summary>The page over the world begins to show the places.</summary>
    public static void Init()
    {
        Now.Awaited.Clear();
        RefreshBuffItem(isInit: true);
        (Now.IsShown, Now.IsWatching, Now.IsEditing) = (true, false, false);
    }

    public static void UnInit() => (Now.IsShown, Now.IsWatching, Now.IsEditing) = (false, false, false);

    /// <summary>Counts the potions in the bag anew.</summary>
    /// <param name="isInit">Also takes what was kept of the places.</param>
    public static void RefreshBuffItem(bool isInit)
    {
        if (RecordHost.Player?.consume_inventory is not { } bag) return;
        Now.Carried = GetBuffItemDataList(bag);
        if (isInit) LoadQuickBuffSetting();
        else FollowBag();
        (Now.ChosenPlace, Now.ChosenItem) = (-1, 0);
        Now.Refreshed?.Invoke();
    }

    /// <summary>The lowest place that holds a potion; -1 for none.</summary>
    public static UseBuffItemData? FindUseBuffItemData(int itemId, out int slotIndex)
    {
        slotIndex = Array.FindIndex(Now.Places ?? [], place => place?.BuffItem.itemData.ID == itemId);
        return slotIndex < 0 ? null : Now.Places![slotIndex];
    }

    public static bool IsQuickUse(int itemId) => FindUseBuffItemData(itemId, out _) is not null;

    /// <summary>Whether one can drink from the places now. The page over a town, for one, has none.</summary>
    public static bool ArePlacesShown => Now.IsWatching;

    /// <summary>Some place drinks by itself.</summary>
    public static bool IsAutoMode() => Array.Exists(Now.Places ?? [], static place => place is { IsAuto: true });

    /// <summary>Some place holds a potion of a kind. Two of one kind do not work together.</summary>
    public static bool CheckItemBuffGroup(int itemBuffGroup) => Array.Exists(Now.Places ?? [], place => place?.BuffItem.buffData.ItemBuffGroup == itemBuffGroup);

    /// <summary>Shows or hides the potions with the other controls, where the world allows them.</summary>
    public static void AppearHUDBuffItemWidget(bool isAppear) => FindRow()?.SetAppear(isAppear);

    /// <summary>Shows or hides the potions.</summary>
    public static void ActiveHUDBuffItemWidget(bool isActive) => FindRow()?.SetActive(isActive);

    private static UIBuffPotionSettingWidget? FindRow() => Global.UIManager.FindChildHUD<UIBuffPotionSettingWidget>(eHUDName.BuffPotionSetting);

    private static List<BuffItemData> GetBuffItemDataList(List<t_consume_item> bag)
    {
        var kinds = new SortedDictionary<int, BuffItemData>();
        foreach (var stack in bag)
        {
            if (stack.GetItemUseType() != eItemUseType.GroupBuff || stack.tbl_item is not { } item || !ItemBuff.Map_.TryGetValue(item.ID, out var buff)) continue;
            if (!kinds.TryGetValue(item.ID, out var kind)) kinds.Add(item.ID, kind = new BuffItemData(item, buff));
            kind.Count += stack.count;
        }
        return [.. kinds.Values];
    }

    /// <summary>Places whose potion is used up become empty once it has worked and rested: until then the player may find another one.</summary>
    private static void FollowBag()
    {
        if (Now.Places is not { } places) return;
        for (var i = 0; i < places.Length; i++)
        {
            if (places[i] is not { } place) continue;
            if (Now.Carried.Find(kind => kind.itemData.ID == place.BuffItem.itemData.ID) is { } kind) place.BuffItem = kind;
            else if (IsCooling(i)) place.BuffItem.Count = 0;
            else
            {
                places[i] = null;
                Global.UIManager.OpenMsgPopup(UsedUp);
            }
        }
    }

    private static bool IsCooling(int place) => Now.Cooling.Exists(record => record.coolSlotIndex == place);
}
