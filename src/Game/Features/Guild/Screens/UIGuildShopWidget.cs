/*
 * Shows the player's guild shop parcels and sends the requests to open, buy or exchange them.
 * Goods come from the player's record: ResetItems joins them with the tables and fills the slots,
 * whose taps come back to OnClick_ItemSlot and TryGuildShopBuyItem. Requests go through Ask, which
 * redraws from the record after a successful answer. Between opening and closing, the widget also
 * listens for a new date, which may bring free goods, and for changed guild info, which OnUpdate
 * turns into a redraw of balance and prices.
 */
using DB;
using DB.game;
using Engine.UI;
using MultiGame;
using TBL.GuildShop;
using TBL.ItemTable;
using UIExtension;
using ZozivuVIR;

namespace Game;

/// <summary>The shop of the guild, beside the bag. One opens a parcel to see what it is, and pays with one's own lampstone.</summary>
public sealed partial class UIGuildShopWidget : UIWidget
{
    private const int NewGoodsIn = 53000800, ChangesLeft = 53000820, BagFull = 101100, NoChangeLeft = 5000600, TooLittle = 5000610, TooLittleForChange = 5000620, Bought = 5000630, BuyIt = 917000902, ChangeThem = 917000904;

    [Authored] private TextGraphic txtRefreshRemainTime = null!;
    [Authored] private TextGraphic txtRefreshRemainCount = null!;
    [Authored] private TextGraphic txtPlayerGoodsValue = null!;
    [Authored] private TextGraphic txtRefreshCostValue = null!;
    [Authored] private UIGuildShopItemSlot[] itemSlotList = [];
    [Authored] private Button btnRefresh = null!;
    [Authored] private Button btnClose = null!;
    [Authored] private SceneObject objNeedItemAppraiseTip = null!;

    private readonly List<GuildShopItemData> itemDataList = [];
    private GuildShopInfo? tblGuildShopInfo;
    /// <summary>
    /// Stands until OnOpenComplete reads the table, and stays if the table has no row.
    /// </summary>
    private int maxRemainRefreshCount = 20;
    /// <summary>
    /// Raised by OnGuildInfoChange and lowered in OnUpdate, so several events between two updates
    /// cost one redraw.
    /// </summary>
    private bool updateGuildInfo;
    /// <summary>
    /// The second last written, so that the countdown builds its text when the second changes and
    /// not on every update.
    /// </summary>
    private long _toldSecond;

    /// <summary>
    /// Without a member entry the balance reads as 0, so the shop can draw itself for a player who
    /// has none.
    /// </summary>
    public static int OwnLampstone => GuildManager.GetGuildMemberInfo(RecordHost.Player.character_uid)?.character_mineral ?? 0;

    private static bool IsMember => GuildManager.HasGuild() && GuildManager.GetGuildMemberInfo(RecordHost.Player.character_uid) is not null;

    public void ResetItems()
    {
        itemDataList.Clear();
        // A product missing from either table is left out, so a position in itemDataList need not
        // match one in the record. Use InnerIndex to identify a parcel.
        foreach (var product in RecordHost.Player.guild_shop_product_list)
            if (Item.Map_.TryGetValue(product.GuildShopProductID, out var item) && GuildShopItem.Map_.TryGetValue(product.GuildShopProductID, out var row))
                itemDataList.Add(new GuildShopItemData { shopProduct = product, tblItem = item, tblGuildShopItem = row });
        // Slots are filled by position and spare ones hidden. Goods beyond the last slot are not
        // shown.
        for (var i = 0; i < itemSlotList.Length; i++)
        {
            var slot = itemSlotList[i];
            slot.Show(i < itemDataList.Count);
            if (i >= itemDataList.Count) continue;
            (slot.OnClickItemSlot, slot.OnClickBuyItemCallback) = (OnClick_ItemSlot, TryGuildShopBuyItem);
            slot.SetData(itemDataList[i]);
        }
    }

    /// <summary>Other goods are offered only to who has looked at these.</summary>
    public void UpdateState()
    {
        var isAnyOpen = itemDataList.Exists(static item => item.IsOpen);
        txtRefreshRemainCount.Show(isAnyOpen);
        btnRefresh.Show(isAnyOpen);
        objNeedItemAppraiseTip.SetActive(!isAnyOpen);
    }

    public void UpdateRefreshTime()
    {
        var left = Global.TimeManager.midnightDateTime - NetworkDevice.Now;
        // The cast drops fractions, and a midnight already past counts as 0 instead of giving a
        // negative time.
        var seconds = Math.Max(0, (long)left.TotalSeconds);
        if (seconds == _toldSecond) return;
        _toldSecond = seconds;
        // With 3725 seconds left, this gives 1 hour, 62 % 60 = 2 minutes and 5 seconds, written
        // 01:02:05.
        txtRefreshRemainTime.Text = TextExtension.GetText(NewGoodsIn, $"{seconds / 3600:D2}:{seconds / 60 % 60:D2}:{seconds % 60:D2}");
    }

    public void UpdateRefreshRemainCount()
    {
        // With a limit of 20, 3 used changes leave 17, while 25 used would leave 0 and not -5.
        var left = Math.Clamp(maxRemainRefreshCount - RecordHost.Player.guild_shop_refresh.GuildShopRefreshCount, 0, maxRemainRefreshCount);
        txtRefreshRemainCount.Text = TextExtension.GetText(ChangesLeft, left, maxRemainRefreshCount);
    }

    public void UpdatePlayerGoods() => txtPlayerGoodsValue.Text = GuildFacts.Write(OwnLampstone);

    public void ResetRefreshCostText()
    {
        // Without a table row the price is 0. TryGuildShopRefresh falls back in the same way, so
        // the text and the check agree.
        var price = tblGuildShopInfo?.RefreshUsePersonalMineralValue ?? 0;
        txtRefreshCostValue.Text = GuildFacts.Write(price);
        txtRefreshCostValue.Color = OwnLampstone < price ? Palette.Danger : Palette.Text;
    }

    public void OnClick_ItemSlot(UIGuildShopItemSlot slot, GuildShopItemData data)
    {
        if (!data.IsOpen) TryGuildShopItemOpen(data);
        else if (data.tblItem is { } item) Global.UIManager.OpenItemTooltip(slot.Transform.Position, item.ID);
    }

    public void TryGuildShopItemOpen(GuildShopItemData? data)
    {
        // The server is told the parcel's InnerIndex, and the same number finds the slot to shine
        // when the answer comes. UpdateState must follow ResetItems, because it looks for open
        // parcels in the rebuilt list.
        if (data is { IsOpen: false, shopProduct: { } product } && GuildManager.HasGuild()) Ask(server => server.ItemGuildShopOpenSlot(product.InnerIndex), () =>
        {
            SlotOf(product.InnerIndex)?.Shine();
            ResetItems();
            UpdateState();
            ResetRefreshCostText();
        }).LeaveRunning();
    }

    public void TryGuildShopBuyItem(GuildShopItemData? data)
    {
        // The pattern also guarantees product and row for the checks below and for the purchase
        // that may follow.
        if (!IsMember || data is not { shopProduct: { } product, tblGuildShopItem: { } row }) return;
        // The first check that fails chooses the message: with a full bag, a parcel already sold
        // still reports the bag. Nothing is sent until the player confirms the last popup.
        if (RecordHost.Player.CheckStorageIsFull(row.ID, row.SellCount)) Global.UIManager.OpenMsgPopup(BagFull);
        else if (data.IsPurchase) Global.UIManager.OpenMsgPopup(Bought);
        else if (OwnLampstone < row.UsePersonalMineralValue) Global.UIManager.OpenMsgPopup(TooLittle);
        else Global.UIManager.OpenMsgPopup(BuyIt, null, () => Buy(product).LeaveRunning(), TextExtension.GetText(data.tblItem!.Name), GuildFacts.Write(row.UsePersonalMineralValue));
    }

    public void TryGuildShopRefresh()
    {
        if (!IsMember) return;
        // The date of the goods is kept as it was when the question appeared. The popup may stay
        // open while the goods change, and the comparison on confirming keeps the player from
        // paying to replace goods that are already new.
        var (price, dealt) = (tblGuildShopInfo?.RefreshUsePersonalMineralValue ?? 0, RecordHost.Player.guild_shop_refresh.update_date);
        if (RecordHost.Player.guild_shop_refresh.GuildShopRefreshCount >= maxRemainRefreshCount) Global.UIManager.OpenMsgPopup(NoChangeLeft);
        else if (OwnLampstone < price) Global.UIManager.OpenMsgPopup(TooLittleForChange);
        else Global.UIManager.OpenMsgPopup(ChangeThem, null, () =>
        {
            // On a new day others have come by themselves, and nobody has seen them yet.
            if (RecordHost.Player.guild_shop_refresh.update_date == dealt) Ask(static server => server.ItemGuildShopRefresh(), ShowNewGoods).LeaveRunning();
        }, GuildFacts.Write(price));
    }

    /// <summary>The first look at the shop on a new day finds new goods.</summary>
    public void TryGuildShopFreeRefresh()
    {
        // The guild is tested first, so a player without one does not reach the call that takes
        // the flag.
        if (GuildManager.HasGuild() && Global.TimeManager.RemoveFlagsWhenNeedToRefresh(ContentsRefreshFlag.FreeRefreshGuildShop))
            Ask(static server => server.ItemGuildShopFreeRefresh(), ShowNewGoods).LeaveRunning();
    }

    public void OnBackButton() => OnClose(false);

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        Owner.SetActive(!Global.UIManager.IsCoveredAtLeft(this));
        UpdateRefreshTime();
        // The work below is needed only after guild info has changed. The slots are included
        // because the colour of a price depends on the player's balance.
        if (!updateGuildInfo) return;
        updateGuildInfo = false;
        UpdatePlayerGoods();
        ResetRefreshCostText();
        foreach (var slot in itemSlotList) slot.RefreshPriceValueText();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        // Row and limit must be read before ShowNewGoods, which writes the refresh cost and the
        // remaining changes from them.
        tblGuildShopInfo = GuildShopInfo.Array_.FirstOrDefault();
        maxRemainRefreshCount = tblGuildShopInfo?.DailyRefreshCount ?? maxRemainRefreshCount;
        btnRefresh.OnClick.Set(TryGuildShopRefresh);
        btnClose.OnClick.Set(OnBackButton);
        ShowNewGoods();
        UpdateRefreshTime();
        UpdatePlayerGoods();
        TryGuildShopFreeRefresh();
        Listen(true);
        Global.UIManager.OpenUI<UIInventoryEquipPage>(false);
    }

    protected override void OnCloseComplete()
    {
        // Undoes the Listen(true) of OnOpenComplete; the two must stay paired, or events would
        // reach a closed shop.
        Listen(false);
        base.OnCloseComplete();
        Global.UIManager.CloseUI<UIInventoryEquipPage>(false);
    }

    /// <summary>The changed goods have arrived when the answer does.</summary>
    private async Task Ask<TReply>(Func<ServerPrx, ValueTask<TReply>> request, Action apply) where TReply : Reply<TReply, eSERVER_ERROR>, new()
    {
        // The widget is tested after the wait, since it may be gone when the answer arrives. A
        // failed request leaves the display as it was.
        if (await Requests.Ask(request) && this) apply();
    }

    /// <summary>
    /// Buying names the product by GuildShopProductID, whereas opening names it by InnerIndex. The
    /// balance text is not redrawn here but waits for OnGuildInfoChange.
    /// </summary>
    private Task Buy(t_guild_shop_product product) => Ask(server => server.ItemGuildShopBuyItem(product.GuildShopProductID), () =>
    {
        SlotOf(product.InnerIndex)?.Shine();
        ResetItems();
        (Global.UIManager.GetUI(nameof(UIInventoryEquipPage)) as UIInventoryEquipPage)?.RefreshInventory(true);
    });

    private void ShowNewGoods()
    {
        ResetItems();
        UpdateState();
        ResetRefreshCostText();
        UpdateRefreshRemainCount();
    }

    /// <summary>
    /// Searches what the slots hold now, not the record, and gives null if no slot has the parcel.
    /// </summary>
    private UIGuildShopItemSlot? SlotOf(int place) => Array.Find(itemSlotList, slot => slot.guildShopItemData?.shopProduct?.InnerIndex == place);

    private void Listen(bool on)
    {
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.DateChanged, OnDateChanged);
        Global.EventTriggerManager.Hear(on, QXEventTriggerType.GuildInfoChange, OnGuildInfoChange);
    }

    private void OnDateChanged(object[] args) => TryGuildShopFreeRefresh();

    private void OnGuildInfoChange(object[] args) => updateGuildInfo = true;
}
