/*
 * Checks buying potions in the shop and the list row from which a potion is chosen. GiveGoldFor
 * fills the purse by the price in the shop table, Press works the buttons from the shop to the
 * purchase window, and Channel.Bought holds what was ordered. Frames run after a window opens,
 * before its own buttons are pressed.
 */
using DB;
using DB.game;
using Engine.UI;

namespace Game.Tests.Features.Potions;

public sealed class PotionShopTests : PotionHost
{
    /// <summary>
    /// Read from the first row that sells the broth, so the tests follow the table when the price
    /// changes.
    /// </summary>
    private static int Price => TBL.Shop.InstantPurchase.Array_.First(static row => row.GoodsItemID == Broth).CostValue;

    [Theory]
    [InlineData(5, 2)]
    [InlineData(0, 0)]
    public void One_buys_as_many_as_one_can_pay(int payable, int bought)
    {
        GiveGoldFor(payable);
        var shop = Global.UIManager.OpenUIScene<UIPotionShopWidget>(true)!;
        Frames(1);
        Press(shop, "Body/Content/Goods/Viewport/Content/Potion/BtnBuy");
        var popup = Global.UIManager.GetUI<UIShopPurchasePopup>()!;
        Frames(1);
        // With gold for five the count goes to 5, back to 1 and on to 2, which is bought. With
        // gold for none it stands at 1, and the purchase ends in a message instead of an order.
        Press(popup, "Box/Content/Count/BtnMax");
        Assert.Equal(Math.Max(1, payable), popup.GetComponentInChildren<UICountController>()!.count);
        Press(popup, "Box/Content/Count/BtnMin");
        if (payable > 1) Press(popup, "Box/Content/Count/BtnPlus");
        Press(popup, "Box/Foot/BtnBuy");
        Frames(3);
        Assert.Equal(bought, Channel.Bought.Sum(static purchase => purchase.Count));
        Assert.Equal(bought > 0, Global.UIManager.GetUI<UICommonRewardPopup>() != null);
        Assert.Equal(bought == 0, Scenes.FindComponents<UIMsgPopupBase>().Count > 0);
        shop.SetEventBackButton();
        FramesUntil(static () => Global.UIManager.GetCurScene() == null);
    }

    /// <summary>
    /// With gold for five, a typed 0 is raised to 1, 3 stands, and 9 is lowered to 5.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    [InlineData(9, 5)]
    public void The_number_can_be_typed_within_what_one_can_pay(int typed, int chosen)
    {
        GiveGoldFor(5);
        Press(Global.UIManager.OpenUIScene<UIPotionShopWidget>(true)!, "Body/Content/Goods/Viewport/Content/Potion/BtnBuy");
        var popup = Global.UIManager.GetUI<UIShopPurchasePopup>()!;
        Frames(1);
        Press(popup, "Box/Content/Count/BtnPad");
        var pad = Global.UIManager.GetUI<UINumberPadPopup>()!;
        Frames(1);
        pad.SetNumber(typed);
        pad.Owner.GetComponentsInChildren<Button>().Single(static button => button.Name == "BtnConfirm").OnClick.Invoke();
        Frames(2);
        Assert.Null(Global.UIManager.GetUI<UINumberPadPopup>());
        Assert.Equal(chosen, popup.GetComponentInChildren<UICountController>()!.count);
    }

    [Fact]
    public void Of_a_list_only_potions_that_one_carries_can_be_chosen()
    {
        var row = Put<PotionListItem>("Potions/PotionListItem");
        row.Init(Bitters);
        Assert.Equal((true, "1"), (row.Interactable, row.Transform.Find("Count")!.Owner.GetComponent<TextGraphic>()!.Text));
        Bag.Clear();
        // With no bitters left the row is locked and its count is blank, not 0.
        row.Refresh();
        Assert.Equal((false, ""), (row.Interactable, row.Transform.Find("Count")!.Owner.GetComponent<TextGraphic>()!.Text));
    }

    /// <summary>
    /// The extra coin keeps the purse from being empty when it is to pay for 0 potions.
    /// </summary>
    private static void GiveGoldFor(int potions) => RecordHost.Player.cost = [new t_cost { type = eCostType.Gold, value = potions * Price + 1 }];

    private static void Press(Component widget, string path) => widget.Transform.Find(path)!.Owner.GetComponent<Button>()!.OnClick.Invoke();
}
