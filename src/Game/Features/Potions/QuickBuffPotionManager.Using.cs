using DB;
using DB.game;
using OutGame;
using TBL.ClientOnlyTable;
using TBL.ItemBuff;
using UIExtension;
using static Game.CoolBuffItemData;

namespace Game;

// Drinking, by a press or by itself.
public static partial class QuickBuffPotionManager
{
    private const int TooManyKinds = 5120120;

    /// <summary>Drinks the potion of a place. The player is asked before it takes the place of one that still works.</summary>
    public static void UseBuffPotion(int itemId, int index)
    {
        if (!ItemBuff.Map_.TryGetValue(itemId, out var potion) || OwnPlayer.Current is not { } player) return;
        if (player.Battle.GetBuffStatByItem(potion) is not { } running)
        {
            if (IsFull(player)) Global.UIManager.OpenMsgPopup(TooManyKinds);
            else ReqBuffItemUse(potion, index).LeaveRunning();
        }
        else if (ItemUseFunction.Map_.TryGetValue(eItemUseType.GroupBuff, out var use) && TBL.ItemTable.Item.Map_.TryGetValue(itemId, out var item))
        {
            Global.UIManager.OpenMsgPopup(
                use.UsingConfirmMessagePopup, null, () => ReqBuffItemUse(potion, index).LeaveRunning(), TextExtension.GetText(item.Name), running.buffName);
        }
    }

    /// <summary>Has a place drink by itself, or not any more.</summary>
    public static void OnAutoMode(int index, bool isOn)
    {
        if (Now.Places?.ElementAtOrDefault(index) is not { } place || place.IsAuto == isOn) return;
        place.IsAuto = isOn;
        if (isOn && OwnPlayer.Current is { } player && !IsFull(player) && IsDue(place, player)) ReqBuffItemUse(place.BuffItem.buffData, index).LeaveRunning();
        SaveQuickBuffSetting();
        Now.Refreshed?.Invoke();
    }

    /// <param name="args">Whose buffs have changed.</param>
    public static void OnUpdateAutoBuffItem(params object[] args)
    {
        if (args[0] is not Player player || player != OwnPlayer.Current) return;
        Now.Awaited.RemoveAll(id => HasArrived(id, player));
        RefreshBuffCoolTime(player);
        if (Now.Places is not { } places || IsFull(player)) return;
        // One at a time: its effect is the next change.
        var due = Array.FindIndex(places, place => place is not null && IsDue(place, player) && FindStack(place.BuffItem.itemData.ID) is not null);
        if (due >= 0) ReqBuffItemUse(places[due]!.BuffItem.buffData, due).LeaveRunning();
    }

    private static bool IsDue(UseBuffItemData place, Player player) => place.IsAuto
        && FindBuff(player, place.BuffItem.buffData.ItemBuffGroup) is null
        && !IsCooling(place.BuffItem.buffData);

    /// <summary>Asks for one potion of the smallest stack. Until its effect has arrived, nobody asks for it again.</summary>
    private static async Task ReqBuffItemUse(ItemBuff potion, int place)
    {
        if (!Now.IsWatching || place < 0 || OwnPlayer.Current is not { Battle.IsDeathState: false } || Now.Awaited.Contains(potion.ItemID) || IsCooling(place)) return;
        if (FindStack(potion.ItemID) is { } stack)
        {
            var places = Now;
            places.Awaited.Add(potion.ItemID);
            var record = Await(potion, place);
            var info = new ItemUIDInfo { item_uid = stack.item_uid, item_count = 1 };
            var isResting = false;
            // Only that too many kinds work is the player's business.
            var isDrunk = await Requests.Ask(server => server.ItemUse(info), quiet: true, refused: reply =>
            {
                isResting = reply.ret__ == eSERVER_ERROR.ITEM_BUFF_FAILURE_1_1;
                return reply.ret__ != eSERVER_ERROR.ITEM_BUFF_FAILURE_1_5;
            });
            // Meanwhile another character may have come into play.
            if (places != Now) return;
            if (!isDrunk)
            {
                places.Awaited.Remove(potion.ItemID);
                // One from the bag has worked until now.
                if (isResting) record?.Rest(NetworkDevice.Now + RestOf(potion.ItemBuffGroup));
                else if (record is not null) places.Cooling.Remove(record);
                SaveQuickBuffSetting();
            }
        }
        RefreshBuffItem(isInit: false);
    }

    /// <summary>Lets the place wait, unless potions of this kind can be drunk one upon the other.</summary>
    private static CoolBuffItemData? Await(ItemBuff potion, int place)
    {
        if (ItemBuffGroupAttribution.Map_.GetValueOrDefault(potion.ItemBuffGroup) is not { OverlapUse: false }) return null;
        var end = NetworkDevice.Now.AddSeconds(potion.Duration);
        var record = new CoolBuffItemData
        {
            coolSlotIndex = place,
            coolItemId = potion.ItemID,
            coolItemBuffGroupId = potion.ItemBuffGroup,
            coolTimeState = State._WAIT,
            coolBuffCoolTime = end,
            coolEndCoolTime = end + RestOf(potion.ItemBuffGroup),
        };
        Now.Cooling.Add(record);
        SaveQuickBuffSetting();
        return record;
    }

    private static t_consume_item? FindStack(int itemId) => RecordHost.Player.consume_inventory.Where(stack => stack.item_id == itemId).MinBy(static stack => stack.count);

    /// <summary>All buffs that the potion gives are at work.</summary>
    private static bool HasArrived(int itemId, Player player) => ItemBuff.Map_.TryGetValue(itemId, out var potion)
        && player.Battle.BuffList.Count(buff => buff.Key.buffGroupId == potion.BuffGroupID) >= TBL.Buff.BuffInfo.Array_.Count(row => row.GroupID == potion.BuffGroupID);

    /// <summary>No further kind of potion can work.</summary>
    private static bool IsFull(Player player) =>
        player.Battle.BuffList.Select(static buff => FindPotion(buff.Key)?.ItemBuffGroup).Where(static kind => kind is not null).Distinct().Count() >= PlaceCount;

    /// <summary>The buff that a potion of a kind gives the character now.</summary>
    private static BuffInfo? FindBuff(Player player, int itemBuffGroup)
    {
        foreach (var (buff, _) in player.Battle.BuffList)
            if (FindPotion(buff)?.ItemBuffGroup == itemBuffGroup) return buff;
        return null;
    }

    private static ItemBuff? FindPotion(BuffInfo buff) => Array.Find(ItemBuff.Array_, row => row.BuffGroupID == buff.buffGroupId);
}
