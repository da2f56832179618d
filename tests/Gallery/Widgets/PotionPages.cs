/*
 * Shows potions on the battle page and in the popups and shop around it. PotionPages.Open builds
 * the field page, fills the player's potions and starts the quick slots, and every exhibit here
 * passes through it. The shop exhibits go through PotionShopPage.Prepare, which adds the shop
 * tables and a small purse.
 */
using DB;
using DB.game;
using Game;

namespace Gallery.Widgets;

[Exhibit("potions", "What one fights with when one has something to drink, and what was just picked up")]
internal static class PotionPage
{
    private const int Sword = 1010102;

    public static void Build(Stage stage)
    {
        var page = PotionPages.Open(stage);
        var drops = page.GetChildHUD<UIItemDropWidget>(eHUDName.ItemDrop)!;
        var find = new t_equip_item { item_id = Sword, item_uid = 9 };
        // The inventory and the drop widget get the same object, so uid 9 means one piece in both.
        RecordHost.Player.inventory.Add(find);
        drops.SetEquipItemData([find], 0);
        // The first stack repeats the id, uid and count of one that PotionPages.Open put in the
        // bag; the second is not in that bag.
        drops.SetConsumeItemData([new t_consume_item { item_id = 310002, item_uid = 2, count = 3 }, new t_consume_item { item_id = 360002, item_uid = 8, count = 1 }], 0);
    }
}

[Exhibit("tonics", "Choosing the places of tonics")]
internal static class TonicsPage
{
    public static void Build(Stage stage)
    {
        PotionPages.Open(stage);
        Global.UIManager.OpenUI<UIBuffPotionSettingPopup>(false);
    }
}

[Exhibit("health-potions", "Choosing what the potion button drinks")]
internal static class HealthPotionsPage
{
    public static void Build(Stage stage)
    {
        PotionPages.Open(stage);
        Global.UIManager.OpenUI<UIPotionSettingPopup>(false);
    }
}

internal static class PotionPages
{
    public static UIBaseBattlePage Open(Stage stage)
    {
        var page = WorldPages.Open<UIHuntFieldHUD>(stage, gameMode: 2);
        var controls = page.GetIngameControlWidget()!.Transform;
        // Each name must exist under the control widget, since the result of Find is used without
        // a null check.
        foreach (var button in (string[])["Attack", "Dodge", "Set"]) controls.Find(button)!.Owner.SetActive(true);
        var player = RecordHost.Player;
        (player.character.class_type, player.character.level) = (eCharacterClassType.Varnoth, 12);
        // Replaces the whole list, so the counts do not depend on what was there before.
        player.consume_inventory =
        [
            new t_consume_item { item_id = 310001, item_uid = 1, count = 24 }, new t_consume_item { item_id = 310002, item_uid = 2, count = 3 },
            new t_consume_item { item_id = 320001, item_uid = 3, count = 5 }, new t_consume_item { item_id = 320002, item_uid = 4, count = 2 },
        ];
        // The potion manager and the potion button are initialised only after the stacks above are
        // in the player's record.
        QuickBuffPotionManager.Init();
        page.GetIngameControlWidget()!.potionButtonInfo!.Initialize();
        // 320001 is the stack of five filled above. Use an id that is in the list when changing
        // it.
        QuickBuffPotionManager.UseBuffItemIndex(0, 320001);
        QuickBuffPotionManager.IsQuickOpen = true;
        // The slot group may still be inactive, so the search includes inactive objects before
        // Show is called.
        page.GetChildHUD<UIBuffPotionSettingWidget>(eHUDName.BuffPotionSetting)!.GetComponentInChildren<UIBuffPotionQuickSlotGroup>(includeInactive: true)!.Show(true);
        return page;
    }
}

[Exhibit("potion-shop", "What one can drink, and what it costs")]
internal static class PotionShopPage
{
    public static void Build(Stage stage)
    {
        Prepare(stage);
        Global.UIManager.OpenUIScene<UIPotionShopWidget>(true);
    }

    public static void Prepare(Stage stage)
    {
        PotionPages.Open(stage);
        Client.Read<TBL.Shop.Loader>();
        Client.Read<TBL.NPCShop.Loader>();
        Client.Read<TBL.ContentsTable.Loader>();
        // Leaves 100 gold as the only entry in the purse, whatever was set earlier.
        RecordHost.Player.cost = [new t_cost { type = eCostType.Gold, value = 100 }];
    }
}

[Exhibit("how-many-to-buy", "Buying some of a thing")]
internal static class PurchasePage
{
    public static void Build(Stage stage)
    {
        PotionShopPage.Prepare(stage);
        // Needs the shop tables from Prepare, but does not open the shop scene itself.
        ShopPurchaseManager.InstantPurchase(2, 1, null);
    }
}
