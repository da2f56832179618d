/*
 * Draws one parcel of the guild's shop and reports taps through two callbacks that its owner fills
 * in. SetData stores the parcel, then lets RefreshState and RefreshPriceValueText draw from what
 * is stored. The buttons are wired in OnCreated and read callback and parcel only when tapped, so
 * a slot can be refilled without wiring it again.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A parcel of the guild's shop: closed, open, or sold.</summary>
public sealed partial class UIGuildShopItemSlot : UIComponent
{
    [Authored] private Image imgItemIcon = null!;
    [Authored] private TextGraphic txtItemName = null!;
    [Authored] private TextGraphic txtItemCount = null!;
    [Authored] private TextGraphic txtPriceValue = null!;
    [Authored] private Button btnBuy = null!;
    [Authored] private Button btnAppraiseItem = null!;
    [Authored] private Button btnUnknownItem = null!;
    [Authored] private SceneObject objItemAppraise = null!;
    [Authored] private SceneObject objUnknownState = null!;
    [Authored] private SceneObject objBuyItem = null!;

    /// <summary>Shines when the parcel is opened, and when it is bought.</summary>
    [Authored] private SceneObject objOpened = null!;

    public Action<UIGuildShopItemSlot, GuildShopItemData>? OnClickItemSlot { get; set; }

    public Action<GuildShopItemData>? OnClickBuyItemCallback { get; set; }

    public GuildShopItemData? guildShopItemData { get; private set; }

    public void SetData(GuildShopItemData data)
    {
        // A parcel without an item row is turned away before anything is stored, so the slot keeps
        // its former contents.
        if (data.tblItem is not { } item) return;
        guildShopItemData = data;
        imgItemIcon.Sprite = Global.UIManager.GetIconSprite(item.IconName, true);
        txtItemName.Text = TextExtension.GetText(item.Name);
        txtItemCount.Text = GuildFacts.Write(data.tblGuildShopItem?.SellCount ?? 0);
        RefreshState();
        RefreshPriceValueText();
    }

    public void RefreshPriceValueText()
    {
        // The widget calls this for its whole array, so a slot that was never filled must pass
        // quietly.
        if (guildShopItemData?.tblGuildShopItem is not { } row) return;
        txtPriceValue.Text = GuildFacts.Write(row.UsePersonalMineralValue);
        txtPriceValue.Color = UIGuildShopWidget.OwnLampstone >= row.UsePersonalMineralValue ? Palette.Ink : Palette.Debt;
    }

    public void RefreshState()
    {
        // Comparing with true makes a slot without data count as closed and unsold. An open, sold
        // parcel shows its item and the sold mark but no buy button.
        var (isOpen, isSold) = (guildShopItemData?.IsOpen == true, guildShopItemData?.IsPurchase == true);
        objItemAppraise.SetActive(isOpen);
        objUnknownState.SetActive(!isOpen);
        objBuyItem.SetActive(isSold);
        btnBuy.Show(isOpen && !isSold);
    }

    public void Shine()
    {
        // Switching off first makes the next call a real change, even if the object is still on
        // from an earlier shine.
        objOpened.SetActive(false);
        objOpened.SetActive(true);
    }

    protected override void OnCreated()
    {
        btnBuy.OnClick.Set(() => OnClickBuyItemCallback?.Invoke(guildShopItemData!));
        btnAppraiseItem.OnClick.Set(() => OnClickItemSlot?.Invoke(this, guildShopItemData!));
        btnUnknownItem.OnClick.Set(() => OnClickItemSlot?.Invoke(this, guildShopItemData!));
    }
}
