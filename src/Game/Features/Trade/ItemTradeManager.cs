using DB;
using DB.trade;
using DB.trade.Summary;
using TBL.Trade;

namespace Game;

/// <summary>The market, where players sell to each other: its rules, what the character offers there, and what it traded.</summary>
public static partial class ItemTradeManager
{
    /// <summary>What the character offers: what was sold first, then the newest.</summary>
    public static List<ItemTradeInfo> TradeList => State.Listings;

    /// <summary>The newest first.</summary>
    public static List<ItemTradeLog> TradeLogList => State.Log;

    public static ItemArray SummaryConsumeItems => State.Consumables;

    public static ItemArray SummaryEquipmentItems => State.Equipment;

    public static GuardianArray SummaryGuardians => State.Guardians;

    private static TradeState State => InPlay.Of<TradeState>();

    private static BasicInfo? Rules => BasicInfo.Array_.FirstOrDefault();

    /// <summary>The currency of all prices.</summary>
    public static eCostType GetCostType() => Rules?.BuyCostType ?? eCostType.None;

    public static Sprite? GetCostSprite() => Global.UIManager.GetCostIconSprite(GetCostType());

    /// <summary>The lowest price that may be asked.</summary>
    public static int GetMinSaleValue() => Rules?.MinimumSum ?? 0;

    public static int GetMaxSaleValue() => Rules?.MaximumAmount ?? 0;

    /// <summary>When a list that was loaded now may be loaded again.</summary>
    public static DateTime GetNextRefresh() => NetworkDevice.Now.AddSeconds(Rules?.RefreshWaitTimeSecond ?? 0);

    /// <summary>What the market keeps of a price.</summary>
    public static int GetCommision(int value) => (int)MathF.Floor((RecordHost.Player.vipInfo.tblVipInfo?.TradeCommisionRatio ?? 0) * value);

    /// <summary>How many things the character may offer at the same time.</summary>
    public static int GetMaxRegistCount() => RecordHost.Player.vipInfo.tblVipInfo?.SellRegistrations ?? 0;

    /// <summary>Something was sold, or has run out.</summary>
    public static bool IsNeedNotification()
    {
        foreach (var listing in TradeList)
            if (listing.Status != eTradeStatus.Sale) return true;
        return false;
    }

    public static void UpdateMyTradeList(
        List<t_trade_character> outTradeCharacterList, List<t_trade_consume_item> outTradeConsumeItemList, List<t_trade_equip_item> outTradeEquipmentItemList,
        List<t_trade_guardian> outTradeGuardianList)
    {
        TradeList.Clear();
        TradeList.AddRange((outTradeConsumeItemList ?? []).Select(ItemTradeInfo.Of));
        TradeList.AddRange((outTradeEquipmentItemList ?? []).Select(ItemTradeInfo.Of));
        TradeList.AddRange((outTradeGuardianList ?? []).Select(ItemTradeInfo.Of));
        OnListingsChanged();
    }

    public static void AddTradeList(ItemTradeInfo listing)
    {
        TradeList.Add(listing);
        OnListingsChanged();
    }

    public static void RemoveTradeList(TradeUid uid)
    {
        if (FindListing(uid) is not { } listing) return;
        TradeList.Remove(listing);
        OnListingsChanged();
    }

    /// <summary>The listing keeps its place until the list changes.</summary>
    public static void UpdateTradeStatus(TradeUid uid, eTradeStatus status) => FindListing(uid)?.Status = status;

    private static ItemTradeInfo? FindListing(TradeUid uid) => TradeList.Find(listing => listing.TradeUid == uid);

    private static void OnListingsChanged()
    {
        TradeList.SortStably(static (one, other) =>
            (other.Status == eTradeStatus.SoldOut, other.RegistDate).CompareTo((one.Status == eTradeStatus.SoldOut, one.RegistDate)));
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateTradeList);
    }
}
